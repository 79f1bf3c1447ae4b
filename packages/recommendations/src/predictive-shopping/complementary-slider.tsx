/*
 * Shows the complementary articles as a titled slider, and takes up no room while there are none.
 * The page type follows the list above, so the same articles are tracked under the confirmation
 * page once the last row is gone.
 */
import { theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import {
  RECO_TRACKING_PAGE_TYPE_PREDICTIVE_SHOPPING,
  RECO_TRACKING_PAGE_TYPE_PREDICTIVE_SHOPPING_CONFIRMATION,
} from '../recommendation/recommendation';
import { RecoSliderView } from '../slider/reco-slider-view';
import { t } from '../texts/translations';
import { useComplementaryProduct } from './complementary-products';

/** `empty` says that the list above has no rows. */
export function PredictiveShoppingSliderView({ empty }: { empty: boolean }) {
  const { products, isLoading } = useComplementaryProduct({
    pageType: empty
      ? RECO_TRACKING_PAGE_TYPE_PREDICTIVE_SHOPPING_CONFIRMATION
      : RECO_TRACKING_PAGE_TYPE_PREDICTIVE_SHOPPING,
  });
  // Covers a missing answer as well as an empty one, so the first load draws nothing here and
  // `isLoading` reaches the slider only along with products.
  if (!products?.length) return null;
  return (
    <View style={styles.slider}>
      <RecoSliderView {...{ products, isLoading }} title={t('recoApp.predictiveShopping.inspireSlider.title')} />
    </View>
  );
}

const styles = StyleSheet.create({ slider: { marginVertical: theme.dimension.spacing.l.value } });
