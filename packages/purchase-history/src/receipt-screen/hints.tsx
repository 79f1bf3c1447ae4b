/*
 * Holds the hints that stand in the place of a receipt: one for guests, and one for each kind of
 * failure.
 */
import {
  createNoConnectionHintView,
  HintScreenImage,
  HintScreenView,
  isConnectionFailure,
  LoginHintView,
  Navigator,
} from '@qv/core';
import { NotFoundError } from '@qv/order-history';
import { t } from '../texts/ebon/translations';

export const EBonLoginHint = () => (
  <LoginHintView
    image={HintScreenImage.eBon}
    title={t('loggedOut.title')}
    benefits={[t('loggedOut.benefit1'), t('loggedOut.benefit2'), t('loggedOut.benefit3')]}
    buttonText={t('loggedOut.login')}
  />
);

const goBack = () => Navigator.navigateBack();

/**
 * Only a lost connection offers another try. The other two hints lead back, and anything that
 * isn't known to be a missing receipt gets the general text.
 */
export function EBonErrorView({ error, reload }: { error: unknown; reload: () => void }) {
  if (isConnectionFailure(error)) return createNoConnectionHintView(reload);
  // The check also narrows `error`, which makes its `id` available for the text.
  if (error instanceof NotFoundError)
    return (
      <HintScreenView
        image={HintScreenImage.error}
        title={t('error.notFound.heading')}
        descriptionText={t('error.notFound.text', { ebonId: error.id })}
        buttonText={t('error.notFound.buttonText')}
        onButtonClick={goBack}
      />
    );
  return (
    <HintScreenView
      image={HintScreenImage.eBon}
      title={t('error.general.heading')}
      descriptionText={t('error.general.text')}
      buttonText={t('error.general.buttonText')}
      onButtonClick={goBack}
    />
  );
}
