/*
 * Invites a guest with the logged-out texts and five benefits; the button hands the customer over
 * to the login.
 */
import { startLogin } from '@qv/core';
import { Invitation } from './invitation';

export const LoginHintScreen = () => (
  <Invitation
    title="loggedOut.title"
    benefits={[
      'loggedOut.benefits.benefit1',
      'loggedOut.benefits.benefit2',
      'loggedOut.benefits.benefit3',
      'loggedOut.benefits.benefit4',
      'loggedOut.benefits.benefit5',
    ]}
    buttonText="loggedOut.buttonText"
    onPress={startLogin}
  />
);
