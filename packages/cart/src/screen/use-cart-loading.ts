import {
  EventTracker,
  getLoginState,
  getSessionKey,
  type HostLaunchProperties,
  TabBarBadge,
  useLifecycle,
  useOpenedScreen,
  useSessionKey,
} from '@qv/core';
import { useCallback, useEffect, useRef, useState } from 'react';
import { loadOnArrival } from '../checkout/go-to-checkout';
import { isOfflineError } from '../service/perform';
import { forgetCartAction } from '../store/actions';
import { useCartDispatch, useCartSelector } from '../store/provider';

export const CART_STEP = { type: 'checkoutProcess', keyword: 'Step 01: Warenkorb' };

export type CartScreenProps = Pick<HostLaunchProperties, 'isLoggedIn' | 'customerId'>;

/** Loads the cart whenever the screen needs it anew, and tells whether there is anything to show meanwhile. */
export function useCartLoading({ isLoggedIn, customerId }: CartScreenProps) {
  const dispatch = useCartDispatch();
  const { isVisible } = useOpenedScreen();
  const entryCount = useCartSelector(({ cart }) => cart.entries?.length);
  const isLoading = useCartSelector(state => state['cart/loading'].entryListLoading);
  const isTold = useCartSelector(({ cart }) => cart.completeUpTo !== undefined);
  // Without a network nothing was asked, and the page waits for it.
  const hasFailed = useCartSelector(({ 'cart/loading': { failure } }) => Boolean(failure) && !isOfflineError(failure));

  const session = useSessionKey();
  const [loadedSession, setLoadedSession] = useState(session);
  const isOutdated = loadedSession !== session;
  const load = useCallback(() => {
    setLoadedSession(getSessionKey());
    dispatch(loadOnArrival());
  }, [dispatch]);

  // Before the loads, so that the next customer never sees the former one's lines.
  const formerCustomerId = useRef(customerId);
  useEffect(() => {
    const former = formerCustomerId.current;
    formerCustomerId.current = customerId;
    if (former && customerId && former !== customerId) dispatch(forgetCartAction());
  }, [customerId, dispatch]);

  useLifecycle(() => {
    if (isLoggedIn) load();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has another cart
  useEffect(() => {
    if (!isLoggedIn) return;
    load();
    EventTracker.trackSystemActionWith(CART_STEP);
  }, [isLoggedIn, customerId, load]);

  // The host is asked because it can tell of a logout before the screen's properties follow.
  useEffect(() => {
    if (!isOutdated || !isVisible || !isLoggedIn) return;
    let isWanted = true;
    void getLoginState().then(isStillLoggedIn => isWanted && isStillLoggedIn && load());
    return () => {
      isWanted = false;
    };
  }, [isOutdated, isVisible, isLoggedIn, load]);

  // Lines that were added elsewhere are only a part of the cart.
  const partialCount = useCartSelector(({ cart }) => (cart.calculationState === 'INITIAL' ? cart.entries?.length : 0));
  useEffect(() => {
    if (isLoggedIn && partialCount) load();
  }, [isLoggedIn, partialCount, load]);

  useEffect(() => {
    if (!isLoading && entryCount === undefined) TabBarBadge.clearCartBadge();
  }, [isLoading, entryCount]);

  return {
    isLoading,
    isWaiting: (isLoading || isOutdated || !(isTold || hasFailed)) && !entryCount,
    isUnknown: hasFailed && !entryCount,
    load,
  };
}
