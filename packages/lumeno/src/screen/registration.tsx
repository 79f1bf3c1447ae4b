/*
 * Invites a logged-in customer who is not yet a member and opens the registration page with the
 * login on a press. It reads the address through the same hook as the entry screen.
 */
import { RaZavoDuridid } from '@qv/core';
import { Loading } from '@qv/design-system';
import { t } from '../texts/translations';
import { Invitation } from './invitation';
import { useRegistrationUrl } from './use-registration-url';

// Nothing to do when the page closes: the host tells of a new member by the launch properties.
const openRegistrationPage = (url: string) =>
  RaZavoDuridid.openAuthenticated(`${url}?target=registration`, t('registration.webViewTitle'), () => {});

export function Registration() {
  const registrationUrl = useRegistrationUrl();
  // The entry screen already waits for the address; the check here also lets the press handler
  // rely on a string.
  if (!registrationUrl) return <Loading />;
  return (
    <Invitation
      title="registration.title"
      benefits={[
        'registration.benefits.benefit1',
        'registration.benefits.benefit2',
        'registration.benefits.benefit3',
        'registration.benefits.benefit4',
      ]}
      buttonText="registration.buttonText"
      buttonTestID="lumeno-registration-button"
      onPress={() => openRegistrationPage(registrationUrl)}
    />
  );
}
