/*
 * Shows the customer's coupons that fit an article in a slider, or nothing if there are none. The
 * store's coupons are narrowed to one list, which feeds the slider, the spoken count and the
 * report of seen slides, so an index means the same coupon in each. A press on a tile's button
 * comes back here, is tracked and goes on to the store.
 */
import { Heading, Slider, theme } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Coupon } from '../coupon/coupon';
import { ExplanationLayer } from '../explanation/explanation-layer';
import { activateCoupon } from '../store/activation';
import { useCoupons } from '../store/use-coupons';
import { t } from '../texts/translations';
import { trackCouponPress } from '../tracking/track';
import { useSeenSlides } from '../tracking/use-seen-slides';
import { CouponSliderTile } from './coupon-slider-tile';
import { useFittingCoupons } from './use-fitting-coupons';

/**
 * Kept outside the component, so the tiles' comparison of props finds the same function each time.
 */
function onPressActivateButton(coupon: Coupon, showSnackbar = true) {
  // Tracked before the activation starts, so the event tells the coupon's state at the press.
  trackCouponPress('activateButtonPressed', coupon, 'couponSlider');
  void activateCoupon(coupon.couponId, { showSnackbar, animate: false });
}

/** "Coupons zum Produkt": the customer's coupons that count for the article, one at a time. */
export function CouponSliderView({ wob }: { wob: number }) {
  const { coupons } = useCoupons();
  const shown = useFittingCoupons(wob, coupons);
  const { ref, reportSlide } = useSeenSlides('couponSlider', shown);
  const [width, setWidth] = useState<number>();
  // Has to stay below the hooks, which must run in the same order on every drawing, with or
  // without coupons.
  if (shown.length === 0) return null;

  const count = shown.length;
  const label = t(`products-for-coupon.accessibility.coupon-count-slider-${count > 1 ? 'plural' : 'singular'}`, {
    count,
  });
  // `collapsable` keeps Android from flattening away the view that `ref` needs.
  return (
    <View ref={ref} collapsable={false} testID="CouponSliderView" style={styles.section}>
      <ExplanationLayer />
      <Heading style={styles.heading}>{t('product-details-page.slider-headline')}</Heading>
      <View accessibilityLabel={label} onLayout={event => setWidth(event.nativeEvent.layout.width)} style={styles.area}>
        <Slider
          testID="CouponSliderElement"
          width={width}
          items={shown}
          keyExtractor={({ couponId }) => String(couponId)}
          pagingEnabled
          onSlideIndexChange={reportSlide}
          renderItem={coupon => (
            <View style={styles.slide}>
              <CouponSliderTile coupon={coupon} onPressActivateButton={onPressActivateButton} />
            </View>
          )}
        />
      </View>
    </View>
  );
}

/**
 * In a section 346 wide the area grows to 360, and the padding of 7 on both sides brings the tile
 * back to 346. Neighbouring tiles are thus 14 apart.
 */
const HALF_GAP = 7;

const styles = StyleSheet.create({
  section: { overflow: 'hidden' },
  heading: { marginBottom: theme.dimension.spacing.bottomH1.value },
  // A tile is as wide as the section; the gap to its neighbour shows only while swiping.
  area: { marginHorizontal: -HALF_GAP },
  slide: { flexGrow: 1, paddingHorizontal: HALF_GAP, paddingBottom: theme.shadow.shadowRadius },
});
