import { subscribeSession } from '@qv/core';
import { useLatest } from '@qv/design-system';
import { useEffect, useState } from 'react';
import type { Coupon } from '../../coupon/coupon';
import { ACTIVATED_TAB, NOT_ACTIVATED_TAB } from '../tabs/coupon-tabs';

function createSeenTracker(report: (coupon: Coupon) => void) {
  let currentTab = NOT_ACTIVATED_TAB;
  const reportedIds = new Set<number>();
  // Each list finds its rows viewable, whether or not its page is the one in sight.
  const viewableByTab = new Map<number, Coupon[]>();

  function onCouponSeen(tab: number, coupon: Coupon) {
    if (tab !== currentTab || reportedIds.has(coupon.couponId)) return;
    reportedIds.add(coupon.couponId);
    report(coupon);
  }

  const keepViewableOf = (tab: number) => (coupons: Coupon[]) => {
    viewableByTab.set(tab, coupons);
    return coupons;
  };

  return {
    handlers: {
      onCouponSeen,
      trackTabSwitch(tab: number) {
        currentTab = tab;
        for (const coupon of viewableByTab.get(tab) ?? []) onCouponSeen(tab, coupon);
      },
      updateNotActivatedViewableCoupons: keepViewableOf(NOT_ACTIVATED_TAB),
      updateActivatedViewableCoupons: keepViewableOf(ACTIVATED_TAB),
    },
    forgetCoupons() {
      reportedIds.clear();
      viewableByTab.clear();
    },
  };
}

export type CouponSeenTracking = ReturnType<typeof createSeenTracker>['handlers'];

/** Calls back once for each coupon that the customer sees on the chosen tab. It never draws the screen again. */
export function useCouponSeenTracking(onSeen: (coupon: Coupon) => void): CouponSeenTracking {
  const latestOnSeen = useLatest(onSeen);
  const [{ handlers, forgetCoupons }] = useState(() => createSeenTracker(coupon => latestOnSeen.current(coupon)));
  useEffect(() => subscribeSession(forgetCoupons), [forgetCoupons]);
  return handlers;
}
