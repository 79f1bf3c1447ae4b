import { rememberSession, subscribeSession, useLifecycle, useNetworkReturn } from '@qv/core';
import { useCallback, useEffect, useRef, useState } from 'react';
import { activateCoupon, type FeedbackOptions } from './activation';
import { doAnimation } from './animation';
import { useCouponStore } from './coupon-store';
import { type CouponLoadResult, hasNetworkConnection, loadCoupons, loadCouponsFromBackend } from './loading';
import { sayNoConnection, sayRefreshFailed } from './messages';

/** The customer's coupons for a view, which asks for them whenever it comes to the front. */
export function useCoupons() {
  const { coupons, loaded } = useCouponStore(state => state.couponData);
  const [fetching, setFetching] = useState(false);
  const [lastAnswer, setLastAnswer] = useState<Pick<CouponLoadResult, 'paybackError' | 'error'>>();
  /** While a refresh runs: whether it is still the customer's. */
  const refresh = useRef<() => boolean>(undefined);

  const load = useCallback(async () => {
    const stillTheirs = rememberSession();
    const result = await loadCoupons();
    if (!stillTheirs() || result.loggedIn === false) return;
    const isFromCache = result.paybackError === undefined;
    setLastAnswer(former => (isFromCache && former ? former : result));
  }, []);

  useLifecycle(() => void load());
  useNetworkReturn(() => void load());
  useEffect(
    () =>
      subscribeSession(() => {
        setLastAnswer(undefined);
        void load();
      }),
    [load],
  );

  const refetch = useCallback(async ({ animate = true, showSnackbar = true }: FeedbackOptions = {}) => {
    if (refresh.current?.()) return;
    const stillTheirs = rememberSession();
    refresh.current = stillTheirs;
    setFetching(true);
    try {
      const isOnline = await hasNetworkConnection();
      if (!stillTheirs()) return;
      if (!isOnline) return showSnackbar ? sayNoConnection() : undefined;

      const result = await loadCouponsFromBackend();
      if (!stillTheirs()) return;
      // Without a list, the page itself says what has failed.
      const hasList = useCouponStore.getState().couponData.loaded;
      if (result.error && showSnackbar && hasList) sayRefreshFailed(result.error);
      if (result.loggedIn) {
        if (animate) doAnimation();
        await useCouponStore.getState().setCoupons(result.coupons);
      }
      if (stillTheirs()) setLastAnswer(result);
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
    hasLoadEnded: lastAnswer !== undefined,
    /** Why the last load failed, if it did. */
    loadError: lastAnswer?.error,
    fetching,
    paybackError: lastAnswer?.paybackError,
    activateCoupon,
    refetch,
  };
}
