/*
 * Each screen fills the shared hint view with its own picture, two texts and one button, and
 * leaves the button's effect to the caller.
 */
import { t } from '../texts/translations';
import { CouponingHintViewScreen } from './couponing-hint-view-screen';
import { NoConnectionIllustration, NotLoggedInIllustration } from './gate-illustrations';

/**
 * The texts are looked up while drawing, so a new language shows with the next drawing.
 */
export const NotLoggedInScreen = ({ startLogin }: { startLogin: () => void }) => (
  <CouponingHintViewScreen
    image={<NotLoggedInIllustration />}
    message={t('couponcenter.notLoggedIn.title')}
    submessage={t('couponcenter.notLoggedIn.subtitle')}
    primaryButtonText={t('couponcenter.notLoggedIn.login')}
    primaryButtonAction={startLogin}
  />
);

/**
 * Doesn't watch the connection: it stays until the caller stops drawing it.
 */
export const NoConnectionScreen = ({ retry }: { retry: () => void }) => (
  <CouponingHintViewScreen
    image={<NoConnectionIllustration />}
    message={t('couponcenter.noConnection.title')}
    submessage={t('couponcenter.noConnection.subtitle')}
    primaryButtonText={t('couponcenter.noConnection.tryAgain')}
    primaryButtonAction={retry}
  />
);
