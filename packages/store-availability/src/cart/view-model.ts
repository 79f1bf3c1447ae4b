import { getSessionKey, useShared } from '@qv/core';
import type { CartAvailabilityState, CartItem } from '@qv/integration';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { useStoreChanges } from '../hints/store-changes';
import { resetDeliveryStore } from '../inputs/caches';
import { isPartial } from '../inputs/gaps';
import { revalidateAddressChange } from '../inputs/listeners';
import { writeCartHints } from './hint-store';
import {
  type CartSummaryViewModel,
  canBeOrdered,
  getCacheKeyForItems,
  getCartSummaryViewModel,
  getFailedViewModel,
  withoutStore,
} from './load-summary';

interface Shown {
  session: string;
  itemsKey: string;
  store: number;
  summary: CartSummaryViewModel;
}

/** What is shown stays while a changed cart loads, and when asking again for the same cart fails, less a former store's lines. */
function useShownSummary(
  items: readonly CartItem[],
  store: number,
  loaded: CartSummaryViewModel | undefined,
  isLoading: boolean,
) {
  const session = getSessionKey();
  const itemsKey = getCacheKeyForItems(items);
  const latest = useRef<Shown>(undefined);
  const former = latest.current?.session === session ? latest.current : undefined;

  function choose(): Shown | undefined {
    if (loaded) return { session, itemsKey, store, summary: loaded };
    if (isLoading) return former;
    if (former?.itemsKey !== itemsKey)
      return { session, itemsKey, store, summary: getFailedViewModel(items, former?.summary) };
    return former.store === store ? former : { ...former, store, summary: withoutStore(former.summary) };
  }

  const shown = choose();
  useLayoutEffect(() => {
    latest.current = shown;
  });
  return shown?.summary;
}

/** The banners of the cart, nothing while the first load runs. It also tells the cart whether it can be ordered. */
export function useCartSummaryViewModel(
  items: readonly CartItem[],
  onAvailabilityStateChange?: (state: CartAvailabilityState) => void,
) {
  const store = useStoreChanges();
  const { data, isLoading, reload } = useShared(
    ['cartAvailabilities', getCacheKeyForItems(items), store],
    () => getCartSummaryViewModel(items),
    { freshFor: 0, isPartial },
  );
  useEffect(
    () =>
      // Also the one reload for a return to the app: only who is logged in sees a cart.
      revalidateAddressChange(() => {
        resetDeliveryStore();
        void reload();
      }),
    [reload],
  );

  const summary = useShownSummary(items, store, data, isLoading);
  // Written from here and not by the load, so that the entries always agree with the banners.
  useLayoutEffect(() => {
    if (summary) writeCartHints(summary.entryHints);
  }, [summary]);

  const isAggregateCheckOk = summary && canBeOrdered(summary);
  const quantitySelectionsByWob = summary?.quantitySelectionsByWob;
  useEffect(() => {
    if (isAggregateCheckOk !== undefined) onAvailabilityStateChange?.({ isAggregateCheckOk, quantitySelectionsByWob });
  }, [isAggregateCheckOk, quantitySelectionsByWob, onAvailabilityStateChange]);

  return summary;
}
