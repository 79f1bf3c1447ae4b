import { useCartStoreUtils } from '@qv/cart';
import { deepEqual, isAnswerLost, preloadShared, readShared, rememberSession, useShared, writeShared } from '@qv/core';
import { useLatest } from '@qv/design-system';
import { useCallback, useMemo } from 'react';
import type { Wob } from '../recommendation/recommendation';
import { useBackendTrackParticipation } from '../service/ab-tests';
import {
  EMPTY_NEXT_BASKET,
  getPredictiveProducts,
  NEXT_BASKET_PATH,
  type NextBasketResponse,
  postIgnorePredictiveProducts,
} from './next-basket';

const RELOAD_ON_FOCUS_AFTER = 30 * 60 * 1000;

const without = (basket: NextBasketResponse, wobs: readonly string[]): NextBasketResponse => ({
  ...basket,
  data: basket.data.filter(({ wob }) => !wobs.includes(String(wob))),
});

async function ignore(wob: Wob, reload: () => unknown) {
  const isStillTheirs = rememberSession();
  const { status } = await postIgnorePredictiveProducts(wob).catch(failure => {
    // The service may have done it all the same.
    if (isAnswerLost(failure) && isStillTheirs()) void reload();
    throw failure;
  });
  if (status !== 204) return false;
  // What is held by now: other rows may have gone meanwhile, or a newer answer may have come.
  const held = readShared<NextBasketResponse>(NEXT_BASKET_PATH);
  if (held && isStillTheirs()) writeShared(NEXT_BASKET_PATH, without(held, [String(wob)]));
  return true;
}

/** The next basket less what is in the cart. Teaser and screen share one answer; whichever asks decides its size. */
export function usePredictiveProducts(size: number, isLoggedIn?: boolean, customerId?: string) {
  // Without a key for a guest, or a login would hold the guest's empty answer as the customer's.
  const key = isLoggedIn || customerId ? NEXT_BASKET_PATH : undefined;
  const load = () => getPredictiveProducts(NEXT_BASKET_PATH, size, isLoggedIn, customerId);
  const { data: held, error, isLoading, reload } = useShared(key, load, { reloadOnFocus: RELOAD_ON_FOCUS_AFTER });
  useBackendTrackParticipation(held);

  const { useCartSelector } = useCartStoreUtils();
  const cartWobs = useCartSelector(
    ({ cart }) => cart.entries?.flatMap(({ productInfo }) => (productInfo ? String(productInfo.wob) : [])) ?? [],
    deepEqual,
  );
  const nextBasketData = useMemo(() => (held ? without(held, cartWobs) : EMPTY_NEXT_BASKET), [held, cartWobs]);
  const hasItems = nextBasketData.data.length > 0;

  const latest = useLatest({ hasItems, key, load, reload });
  return {
    nextBasketData,
    showSuccessBanner: Boolean(held?.data.length) && !hasItems,
    /** Why there is no answer to show. */
    error: held ? undefined : error,
    isLoading,
    refetch: reload,
    /** Like `refetch`, but content with a request that is on its way or was answered after that time. */
    refetchUnlessNewerThan: useCallback(
      async (timestamp: number) => {
        const { key, load } = latest.current;
        if (key) await preloadShared(key, load, { freshFor: Date.now() - timestamp });
      },
      [latest],
    ),
    ignorePredictiveProduct: useCallback(
      async (wob: Wob) => latest.current.hasItems && ignore(wob, latest.current.reload),
      [latest],
    ),
  };
}
