/*
 * Shows the start page slider with the coupons that aren't activated yet. `OpenCoupons` takes the
 * coupons from the store, chooses the slides, and reports swipes and seen slides. It draws nothing
 * without a coupon, but tells the start page so first. Activating starts from a tile and runs
 * through the store.
 */
import { Heading, Slider, theme } from '@qv/design-system';
import { useComposingAPIStore } from '@qv/integration';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Coupon } from '../coupon/coupon';
import { sortByRank } from '../coupon/sort-orders';
import { ErrorLogger } from '../logging/error-logger';
import { activateCoupon } from '../store/activation';
import { useCoupons } from '../store/use-coupons';
import { t } from '../texts/translations';
import { trackCouponPress, trackUserAction } from '../tracking/track';
import { useSeenSlides } from '../tracking/use-seen-slides';
import { StartPageSliderTile } from './start-page-slider-tile';

const MOST_SLIDES = 10;
const ORIGIN = 'startPageSlider';

/**
 * Filters before cutting, so activated coupons take no place: of 25 coupons with 5 activated, 20
 * are ranked and 10 shown. `filter` also makes the copy that `sort` may reorder; the list from the
 * store is read-only.
 */
const chooseCoupons = (coupons: readonly Coupon[]) =>
  coupons
    .filter(({ activation }) => !activation.activated)
    .sort(sortByRank)
    .slice(0, MOST_SLIDES);

/**
 * One press gives two events, a general one and one for this slider. The activation isn't waited
 * for; once a coupon is activated, `chooseCoupons` no longer picks it.
 */
function onPressActivateButton(coupon: Coupon) {
  trackCouponPress('activateButtonPressed', coupon, ORIGIN);
  trackCouponPress('startPageSlider_activateButtonPressed', coupon, ORIGIN);
  void activateCoupon(coupon.couponId);
}

/** The start page keeps the slider's place also while it is empty, but need leave no room below it. */
function useRoomBelow(isNeeded: boolean) {
  // Selects the function alone, so this component doesn't depend on the other signals in the
  // store.
  const update = useComposingAPIStore(signals => signals.update);
  // The signal says the opposite of the parameter: no room needed means hidden. A layout effect
  // runs before the screen is painted, which avoids a visible jump.
  useLayoutEffect(() => update('CouponSlider-hidden', !isNeeded), [update, isNeeded]);
}

function OpenCoupons() {
  const { coupons } = useCoupons();
  const shown = chooseCoupons(coupons);
  const { ref, reportSlide } = useSeenSlides(ORIGIN, shown);
  // A ref, as a change to it needs no redraw. It lasts as long as the component is mounted.
  const hasSwiped = useRef(false);
  const count = shown.length;
  // Must stay above the early return: hooks have to run in the same order on each render, and the
  // empty slider is the very case that has to be signalled.
  useRoomBelow(count > 0);
  if (count === 0) return null;

  function onSlideIndexChange(index: number) {
    // Only the first swipe is tracked as such, but `reportSlide` hears of every change.
    if (!hasSwiped.current) trackUserAction('startPageSlider_swipedSlider', { origin: ORIGIN });
    hasSwiped.current = true;
    reportSlide(index);
  }

  // Zero has already returned above, so the singular stands for exactly one coupon.
  const label = t(`start-page.accessibility.coupon-count-slider-${count > 1 ? 'plural' : 'singular'}`, { count });
  return (
    <>
      <View ref={ref} collapsable={false} testID="StartPageSliderView" style={styles.heading}>
        <Heading>{t('start-page.slider-headline')}</Heading>
      </View>
      <View accessibilityLabel={label}>
        <Slider
          testID="StartPageSliderElement"
          items={shown}
          keyExtractor={({ couponId }) => String(couponId)}
          slidesPerView={1.1}
          styles={{ innerContainerStyle: styles.row }}
          onSlideIndexChange={onSlideIndexChange}
          renderItem={(coupon, index) => (
            <StartPageSliderTile
              coupon={coupon}
              onPressActivateButton={onPressActivateButton}
              accessibilityContext={{ index: index + 1, couponCount: count }}
            />
          )}
        />
      </View>
    </>
  );
}

/** "Coupons für Dich": the best of the coupons that wait to be activated. */
export const StartPageSliderView = () => (
  <ErrorLogger scope="start-page-slider">
    <OpenCoupons />
  </ErrorLogger>
);

const { screenHorizontal, bottomH1, spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  heading: { paddingHorizontal: screenHorizontal.value, paddingBottom: bottomH1.value },
  // The slider cuts off what leaves it, so the cards' shadows need room below.
  row: { paddingHorizontal: screenHorizontal.value, gap: screenHorizontal.value, paddingBottom: spacingNext.xs.value },
});
