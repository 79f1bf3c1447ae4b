/*
 * Connects a coupon slider to the page's scroll events and to its own slide changes. Both ways end
 * in `reportSlide`, which remembers the ids it has reported, so it doesn't matter which comes
 * first. The caller attaches `ref` to the slider's view, since without it scrolling finds nothing
 * to measure.
 */
import { ScrollListenerRegistryContext } from '@qv/core';
import { use, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { Coupon } from '../coupon/coupon';
import { trackCouponSeen } from './track';
import { useOnSeen } from './use-on-seen';

/** Reports each coupon of a slider once: the first when the page scrolls `ref` into sight, any at `reportSlide`. */
export function useSeenSlides(slider: 'couponSlider' | 'startPageSlider', coupons: readonly Coupon[]) {
  const ref = useRef<View>(null);
  // Lives in a ref, so it outlasts renders without causing any. A slider that is mounted anew
  // starts with an empty set and reports its coupons again.
  const seenIds = useRef(new Set<number>());

  function reportSlide(index: number) {
    const coupon = coupons[index];
    // An index without a coupon, such as 0 while the list is empty, leaves no mark, so a later
    // call can still report the coupon that arrives there. Ids are compared, not positions, so a
    // reordered list causes no repeats.
    if (!coupon || seenIds.current.has(coupon.couponId)) return;
    seenIds.current.add(coupon.couponId);
    trackCouponSeen(`${slider}_coupon_seen`, coupon.couponCode, coupon.couponId);
  }

  const registry = use(ScrollListenerRegistryContext);
  const { onScroll } = useOnSeen(ref, () => reportSlide(0));
  // `onScroll` keeps its identity between renders, so the listener isn't registered anew each
  // time. It is removed by the slider's name alone, so that name must be unique within a registry.
  useEffect(() => {
    registry?.registerScrollListener({ id: slider, onScroll });
    return () => registry?.deregisterScrollListener(slider);
  }, [registry, slider, onScroll]);

  return { ref, reportSlide };
}
