/*
 * Gives the screens that stand in for the list: for a guest, for a customer without purchases and
 * after a failure.
 */
import {
  createNoConnectionHintView,
  HintScreenImage,
  HintScreenView,
  LauncherParams,
  LoginHintView,
  Navigator,
} from '@qv/core';
import { t } from '../texts/translations';

export const PurchaseHistoryLoginHintScreen = () => (
  <LoginHintView
    image={HintScreenImage.eBon}
    title={t('hintView.title')}
    benefits={[t('hintView.benefits.benefit1'), t('hintView.benefits.benefit2'), t('hintView.benefits.benefit3')]}
    buttonText={t('hintView.buttonText')}
  />
);

export function EmptyPurchaseHistory() {
  // Used twice, so that the categories screen opens under the same words as the button that led
  // there.
  const buttonText = t('noPurchaseHistory.buttonText');
  return (
    <HintScreenView
      image={HintScreenImage.emptyCart}
      title={t('noPurchaseHistory.title')}
      descriptionText={t('noPurchaseHistory.descriptionText')}
      buttonText={buttonText}
      onButtonClick={() => Navigator.navigateTo('CategoriesScreen', new LauncherParams(buttonText))}
    />
  );
}

/**
 * The two errors offer different ways on. Without a network the view gets reload, to try again in
 * place; with "both" the button leaves the screen and reload goes unused.
 */
export function PurchaseHistoryErrorView({ error, reload }: { error: 'both' | 'noNetwork'; reload: () => void }) {
  if (error === 'noNetwork') return createNoConnectionHintView(reload);
  return (
    <HintScreenView
      image={HintScreenImage.eBon}
      title={t('errorView.title')}
      descriptionText={t('errorView.descriptionText')}
      buttonText={t('errorView.buttonText')}
      onButtonClick={() => Navigator.navigateBack()}
    />
  );
}
