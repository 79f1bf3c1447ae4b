/*
 * Decides between a spinner, the login hint and the screen for a logged-in customer. `Content` is
 * a component of its own, so its hooks run inside `Screen`.
 */
import { Screen, type ScreenProps, useGlobalConfig } from '@qv/core';
import { Loading } from '@qv/design-system';
import { useAccountUrl } from '../binding/use-account-url';
import { LoginHintScreen } from '../login-hint/login-hint-screen';
import { LoggedInPaybackScreen } from './logged-in-payback-screen';

function Content({ isLoggedIn, tenantId = '', customerId }: ScreenProps<'PaybackScreen'>) {
  const config = useGlobalConfig();
  const accountUrl = useAccountUrl();
  // Waits for the config and the account address before the login is looked at, so guests see the
  // spinner too.
  if (!config || !accountUrl) return <Loading />;
  if (!isLoggedIn || !customerId) return <LoginHintScreen />;
  return <LoggedInPaybackScreen tenantId={tenantId} customerId={customerId} />;
}

export const PaybackScreen = (props: ScreenProps<'PaybackScreen'>) => (
  <Screen>
    <Content {...props} />
  </Screen>
);
