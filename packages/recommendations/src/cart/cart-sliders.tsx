/*
 * Draws the recommendation slider below a filled cart and in an empty one. Both views spread the
 * products and the loading flag of useCartRecos into RecoSliderView, and differ in the wobs they
 * send, the businessType they report and the headline.
 */
import { theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { RECO_TRACKING_PAGE_TYPE_CART } from '../recommendation/recommendation';
import { RecoSliderView } from '../slider/reco-slider-view';
import { t } from '../texts/translations';
import { useCartRecos } from './cart-recos';

export function CartRecoSliderView({ wobs }: { wobs: readonly number[] }) {
  const recos = useCartRecos(wobs, { businessType: 'cart', pageType: RECO_TRACKING_PAGE_TYPE_CART });
  return <RecoSliderView {...recos} title={t('recoApp.cart.cartRecosSlider.headline')} />;
}

export function EmptyCartRecosSliderView() {
  const recos = useCartRecos([], { businessType: 'empty_cart', pageType: RECO_TRACKING_PAGE_TYPE_CART });
  return (
    <View style={styles.belowMessage}>
      <RecoSliderView {...recos} title={t('recoApp.cart.emptyCartRecosSlider.headline')} />
    </View>
  );
}

/**
 * The minimum height reserves room below the message even before the slider has content.
 */
const styles = StyleSheet.create({
  belowMessage: {
    flexGrow: 1,
    alignItems: 'stretch',
    minHeight: 100,
    marginTop: theme.dimension.spacing.spacingNext.m.value,
  },
});
