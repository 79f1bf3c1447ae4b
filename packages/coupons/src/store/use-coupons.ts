import { isYoungerThan, mayHeal, rememberSession, useAskAgain, useLifecycle, useSessionKey } from '@qv/core';
import { useCallback, useRef, useState } from 'react';
import { activateCoupon, type FeedbackOptions } from './activation';
import { doAnimation } from './animation';
import { getCouponData, useCouponStore } from './coupon-store';
import { hasNetworkConnection, loadCoupons, refreshCoupons } from './loading';
import { sayNoConnection, sayRefreshFailed } from './messages';

/** The tiles of a grid appear one after the other, and each would ask a service that is down. */
const PAUSE_OF_TILES = 10_000;

/** Has the coupons loaded when the view comes to the front. What has failed is asked for again by all views as one. */
export function useCouponLoad(isNeeded = true, pauseAfterFailure = PAUSE_OF_TILES) {
  const error = useCouponStore(({ couponData }) => couponData.error);
  function load() {
    if (!isYoungerThan(pauseAfterFailure, getCouponData().failedAt)) void loadCoupons();
  }
  useLifecycle(isNeeded ? load : undefined, [useSessionKey(), isNeeded]);
  useAskAgain(isNeeded && mayHeal(error), () => refreshCoupons(), 'coupons');
}

/** The customer's coupons for a view. */
export function useCoupons() {
  const { lastUpdated, error, failedAt = 0, ...held } = useCouponStore(state => state.couponData);
  const [openedAt] = useState(Date.now);
  const [fetching, setFetching] = useState(false);
  /** While a refresh runs: whether it is still the customer's. */
  const refresh = useRef<() => boolean>(undefined);
  useCouponLoad(true, 0);

  const refetch = useCallback(async ({ animate = true, showSnackbar = true }: FeedbackOptions = {}) => {
    if (refresh.current?.()) return;
    const stillTheirs = rememberSession();
    refresh.current = stillTheirs;
    setFetching(true);
    try {
      const isOnline = await hasNetworkConnection();
      if (!stillTheirs()) return;
      if (!isOnline) return showSnackbar ? sayNoConnection() : undefined;

      const failure = (await refreshCoupons(animate ? doAnimation : undefined)).error;
      // Without a list, the page itself says what has failed.
      if (failure && showSnackbar && getCouponData().loaded) sayRefreshFailed(failure);
    } finally {
      // The next customer's refresh may have taken its place.
      if (refresh.current === stillTheirs) {
        refresh.current = undefined;
        setFetching(false);
      }
    }
  }, []);

  return {
    ...held,
    /** Since the view has appeared: what isn't among the coupons then isn't the customer's. */
    hasServiceAnswered: Date.parse(lastUpdated ?? '') >= openedAt,
    /** Why the last load failed, if it has since the view appeared. */
    loadError: failedAt >= openedAt ? error : undefined,
    fetching,
    activateCoupon,
    refetch,
  };
}
