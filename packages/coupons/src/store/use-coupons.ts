import { subscribeSession, useLifecycle } from '@qv/core';
import { useCallback, useEffect, useRef, useState } from 'react';
import { activateCoupon, type FeedbackOptions } from './activation';
import { doAnimation } from './animation';
import { rememberOwner, useCouponStore } from './coupon-store';
import { hasNetworkConnection, loadCoupons, loadCouponsFromBackend, storeLoadedCoupons } from './loading';
import { getFetchErrorSuffix, sayNoConnection, sayRefreshFailed } from './messages';

/** The customer's coupons for a view, which loads them when it first shows. */
export function useCoupons() {
  const { coupons, loaded } = useCouponStore(state => state.couponData);
  const [fetching, setFetching] = useState(false);
  const [paybackError, setPaybackError] = useState<string | null>(null);
  const [hasLoadEnded, setHasLoadEnded] = useState(false);
  const hasFetched = useRef(false);
  /** While a refresh runs: whether it is still the customer's. */
  const refresh = useRef<() => boolean>(undefined);

  const load = useCallback(async () => {
    const stillTheirs = rememberOwner();
    const result = await loadCoupons();
    if (!stillTheirs()) return;
    if (result.paybackError !== undefined) setPaybackError(result.paybackError);
    if (result.loggedIn !== false) setHasLoadEnded(true);
  }, []);

  useLifecycle(() => {
    if (hasFetched.current) return;
    hasFetched.current = true;
    void load();
  });

  useEffect(
    () =>
      subscribeSession(() => {
        setPaybackError(null);
        setHasLoadEnded(false);
        void load();
      }),
    [load],
  );

  const refetch = useCallback(async ({ animate = true, showSnackbar = true }: FeedbackOptions = {}) => {
    if (refresh.current?.()) return;
    const stillTheirs = rememberOwner();
    refresh.current = stillTheirs;
    setFetching(true);
    try {
      const isOnline = await hasNetworkConnection();
      if (!stillTheirs()) return;
      if (!isOnline) return showSnackbar ? sayNoConnection() : undefined;

      const result = await loadCouponsFromBackend();
      if (!stillTheirs()) return;
      if (result.error && showSnackbar) sayRefreshFailed(`50-${getFetchErrorSuffix(result.error)}`);
      if (result.loggedIn) {
        await storeLoadedCoupons(result);
        if (animate) doAnimation();
      }
      if (stillTheirs()) setPaybackError(result.paybackError ?? null);
    } finally {
      // The next customer's refresh may have taken its place.
      if (refresh.current === stillTheirs) {
        refresh.current = undefined;
        setFetching(false);
      }
    }
  }, []);

  return {
    coupons,
    loaded,
    /** This customer's load is over, also when it failed: what isn't among the coupons now won't come by waiting. */
    hasLoadEnded,
    fetching,
    paybackError,
    activateCoupon,
    refetch,
  };
}
