import type { SelectedStore } from '@qv/core';
import { hasText } from '../texts/translations';

export const getStoreAddress = (store?: SelectedStore) =>
  [store?.address?.street, store?.address?.city].filter(Boolean).join(', ');

export function getSwitchKey(isSelected: boolean, store?: SelectedStore) {
  if (!store) return 'store-availability-filter.not-selected.store.not-selected';
  return isSelected ? 'store-availability-filter.selected' : 'store-availability-filter.not-selected.store.selected';
}

/** Whatever else the search may give as its reason, the products aren't in this store. */
export function getFallbackKey(status: string) {
  const key = `store-availability-filter.fallback-status.${status}`;
  return hasText(key) ? key : 'store-availability-filter.fallback-status.NO_RESULTS_FOR_GIVEN_STORE';
}
