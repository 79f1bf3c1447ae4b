/*
 * Shows the programme's benefits with a single button, which hands over to the core's
 * `startLogin`.
 */
import { startLogin } from '@qv/core';
import { Benefits } from '../binding-page/benefits';
import { ActionPage } from '../screen/action-page';
import { t } from '../texts/translations';

export const LoginHintScreen = () => (
  <ActionPage
    heading={t('app.loginHintView.heading')}
    buttonText={t('app.loginHintView.loginButton')}
    onPress={startLogin}
  >
    <Benefits />
  </ActionPage>
);
