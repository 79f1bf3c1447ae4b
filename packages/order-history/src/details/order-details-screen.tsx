/*
 * Decides what the details screen shows: a loading sign until the shop's address is known, then
 * the order for a customer who is logged in, else the hint to log in. All of it lies inside
 * ForOneCustomer, which is given the customer and whether the screen is visible.
 */
import { HintScreenImage, LoginHintView, Screen, type ScreenProps } from '@qv/core';
import { Loading } from '@qv/design-system';
import { ForOneCustomer, useHasLoggedOut } from '../purchases/login';
import { useShopUrl } from '../service/address';
import { t } from '../texts/translations';
import { OrderHistoryDetailsLauncher } from './order-details-launcher';

const LoginHint = () => (
  <LoginHintView
    image={HintScreenImage.emptyOrder}
    title={t('loggedOut.title')}
    descriptionText=""
    benefits={[t('loggedOut.benefit1'), t('loggedOut.benefit2'), t('loggedOut.benefit3')]}
    buttonText={t('loggedOut.login')}
  />
);

function Content({ isLoggedIn, orderId }: ScreenProps<'OrderHistoryDetails'>) {
  // Stands above the early return because React needs the same hooks in the same order at each
  // drawing.
  const hasLoggedOut = useHasLoggedOut();
  // The order links to pages of the shop.
  if (!useShopUrl()) return <Loading />;
  return isLoggedIn && !hasLoggedOut ? <OrderHistoryDetailsLauncher orderId={orderId} /> : <LoginHint />;
}

export const OrderDetailsScreen = (props: ScreenProps<'OrderHistoryDetails'>) => (
  <Screen>
    <ForOneCustomer customerId={props.customerId} isVisible={props.isVisible}>
      <Content {...props} />
    </ForOneCustomer>
  </Screen>
);
