import type { SelectedStore } from '@qv/core';
import { canShowText } from '../texts/showable-key';

const FILTER = 'store-availability-filter';

export const getStoreAddress = (store?: SelectedStore) =>
  [store?.address?.street, store?.address?.city].filter(Boolean).join(', ');

/** A store without an address can't be named. */
export function getSwitchKey(isSelected: boolean, store?: SelectedStore) {
  if (!getStoreAddress(store)) return `${FILTER}.not-selected.store.not-selected`;
  return isSelected ? `${FILTER}.selected` : `${FILTER}.not-selected.store.selected`;
}

/** Whatever else the search may give as its reason, the products aren't in this store. */
export const getFallbackKey = (status: string, storeAddress: string) =>
  [
    `${FILTER}.fallback-status.${status}`,
    `${FILTER}.fallback-status.NO_RESULTS_FOR_GIVEN_STORE`,
    'basic.hints.storeAvailability.codes.STOCK_LEVEL_CHECK_FAILED',
  ].find(key => canShowText(key, { storeAddress })) ?? '';
