/*
 * Chooses what LumenoScreen shows from the registration address, the login and the membership. The
 * order of the checks matters: loading goes before everything else, and the error is left for
 * those who were members from the start.
 */
import { Error as AppError, createErrorHintView, ErrorCause, type ScreenProps } from '@qv/core';
import { Loading } from '@qv/design-system';
import { LoginHintScreen } from './login-hint-screen';
import { Registration } from './registration';
import { useRegistrationUrl } from './use-registration-url';
import { useWayIn } from './use-way-in';

const LUMENO_ERROR_GROUP = '91';

export function LumenoEntryScreen({ isLoggedIn, hasLumeno }: ScreenProps<'LumenoScreen'>) {
  const registrationUrl = useRegistrationUrl();
  const isOnTheWayIn = useWayIn(Boolean(isLoggedIn && hasLumeno));
  // Without isOnTheWayIn, a customer who has just joined would fall through to the error below.
  if (!registrationUrl || isOnTheWayIn) return <Loading />;
  if (!isLoggedIn) return <LoginHintScreen />;
  if (!hasLumeno) return <Registration />;
  // The screen only leads into the programme: it has nothing for a member.
  return createErrorHintView(new AppError(LUMENO_ERROR_GROUP, ErrorCause.forbidden));
}
