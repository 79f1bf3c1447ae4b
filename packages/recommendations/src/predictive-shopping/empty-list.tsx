/*
 * Chooses what stands in for the rows while the list has none: a spinner, the success banner, a
 * connection hint or a hint screen. The checks run in that order and the first match wins, so the
 * model at the end has to tell only an error from a plain empty basket.
 */
import { createNoConnectionHintView, HintScreenImage, HintScreenView, useHasNetworkConnection } from '@qv/core';
import { Banner, Loading, Text, theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { t } from '../texts/translations';

interface Outcome {
  error: unknown;
  refetch: () => unknown;
}

/**
 * The error case alone has a button, because only there can asking again help.
 */
export const getListEmptyViewModel = ({ error, refetch }: Outcome) =>
  error
    ? {
        title: t('recoApp.predictiveShopping.errorView.headline'),
        descriptionText: t('recoApp.predictiveShopping.errorView.text'),
        image: HintScreenImage.error,
        buttonText: t('recoApp.predictiveShopping.errorView.buttonText'),
        // `void` drops whatever `refetch` returns, so the press handler gives nothing back.
        onButtonClick: () => void refetch(),
      }
    : {
        title: t('recoApp.predictiveShopping.emptyView.headline'),
        descriptionText: t('recoApp.predictiveShopping.emptyView.text'),
        image: HintScreenImage.emptyCart,
      };

export const PredictiveShoppingSuccessBanner = () => (
  <Banner kind="positive" styles={{ container: styles.banner }}>
    <Text accessibilityLiveRegion="polite">{t('recoApp.predictiveShopping.notification.allAdded2Cart')}</Text>
  </Banner>
);

/** Says why there are no rows. */
export function EmptyList({
  isLoading,
  showSuccessBanner,
  ...outcome
}: Outcome & { isLoading: boolean; showSuccessBanner: boolean }) {
  const [isConnected] = useHasNetworkConnection();
  // Loading comes first, so an error or banner that is still set does not show during a reload.
  if (isLoading) return <Loading />;
  if (showSuccessBanner) return <PredictiveShoppingSuccessBanner />;
  // Compared with false on purpose: a state that is not known yet falls through to the general
  // error hint.
  if (outcome.error && isConnected === false) return createNoConnectionHintView(outcome.refetch);
  return <HintScreenView {...getListEmptyViewModel(outcome)} style={styles.hint} />;
}

const { screenHorizontal, screenVertical } = theme.dimension.spacing;
const styles = StyleSheet.create({
  banner: {
    marginHorizontal: screenHorizontal.value,
    marginTop: screenVertical.value,
    marginBottom: screenVertical.value,
  },
  hint: { flex: 1, minHeight: 400 },
});
