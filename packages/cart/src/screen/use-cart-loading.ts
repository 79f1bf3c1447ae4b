import {
  Error as AppError,
  ErrorCause,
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
import { forgetCartAction } from '../store/actions';
import { useCartDispatch, useCartSelector, useCartStoreUtils } from '../store/provider';
import { getCartThunk } from '../store/thunks';

export const CART_STEP = { type: 'checkoutProcess', keyword: 'Step 01: Warenkorb' };

export type CartScreenProps = Pick<HostLaunchProperties, 'isLoggedIn' | 'customerId'>;

/** Loads the cart whenever the screen needs it anew, and tells whether there is anything to show meanwhile. */
export function useCartLoading({ isLoggedIn, customerId }: CartScreenProps) {
  const dispatch = useCartDispatch();
  const { cartStore } = useCartStoreUtils();
  const { isVisible } = useOpenedScreen();
  const entryCount = useCartSelector(({ cart }) => cart.entries?.length);
  const isLoading = useCartSelector(state => state['cart/loading'].entryListLoading);

  const session = useSessionKey();
  const [loadedSession, setLoadedSession] = useState(session);
  const isOutdated = loadedSession !== session;
  const wasOffline = useRef(false);
  const load = useCallback(() => {
    setLoadedSession(getSessionKey());
    wasOffline.current = false;
    void dispatch(getCartThunk()).then(({ payload }) => {
      wasOffline.current = payload instanceof AppError && payload.cause === ErrorCause.noNetwork;
    });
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
  }, [isLoggedIn]);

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

  // Lines that were added elsewhere are only a part of the cart. A failed load leaves them so, and must not ask for ever.
  const triedCounts = useRef(new Set<number>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: every showing may try again
  useEffect(() => triedCounts.current.clear(), [isVisible, session]);
  useEffect(() => {
    if (!isLoading && entryCount === undefined) TabBarBadge.clearCartBadge();
    const isPartial = cartStore.getState().cart.calculationState === 'INITIAL';
    if (!isLoggedIn || !isPartial || !entryCount || triedCounts.current.has(entryCount)) return;
    triedCounts.current.add(entryCount);
    load();
  }, [entryCount, isLoading, isLoggedIn, cartStore, load]);

  // A cart that couldn't be loaded offline would pass for an empty one.
  const catchUp = () => {
    if (isLoggedIn && isVisible && wasOffline.current) load();
  };

  return { isLoading, isWaiting: (isLoading || isOutdated) && !entryCount, catchUp };
}
