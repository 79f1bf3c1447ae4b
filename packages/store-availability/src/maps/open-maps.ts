import { type AvailabilityItem, createRepeatCheck, EventTracker, StoreAvailability, StoreFinder } from '@qv/core';
import { runQuietly } from '@qv/integration';

const isRepeat = createRepeatCheck(300);

// The host demands a completion; a store that is chosen on a map arrives as its event.
const ignoreAnswer = () => {};

export const trackLinkToBasicMap = (context: string) =>
  runQuietly(() =>
    EventTracker.trackUserActionWith({ type: 'store_availability_open_map', gtin: null, keyword: context }),
  );

/** The stores that have everything in a cart. */
export function openSummaryMap(items: readonly AvailabilityItem[]) {
  if (!isRepeat('cart')) StoreAvailability.openSummaryMap(items, ignoreAnswer);
}

/** The stores that have an article. */
export function openStoreAvailabilityMap(wob: number | string, context: string) {
  if (isRepeat(`article ${wob}`)) return;
  StoreAvailability.openStoreAvailability(String(wob), ignoreAnswer);
  trackLinkToBasicMap(context);
}

/** `callback` is called at once, not when the store finder closes. */
export function openStoreFinderMap(callback?: () => void) {
  if (isRepeat('stores')) return;
  StoreFinder.openStoreFinder(ignoreAnswer);
  callback?.();
}
