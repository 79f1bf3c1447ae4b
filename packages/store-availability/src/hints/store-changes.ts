import { createListeners } from '@qv/core';
import { useSyncExternalStore } from 'react';
import { resetPickupStore } from '../inputs/caches';

let storeChanges = 0;
const listeners = createListeners();
const getStoreChanges = () => storeChanges;

/** Every view loads again, for the store that is chosen now. */
export function forgetStore() {
  resetPickupStore();
  storeChanges += 1;
  listeners.tell();
}

/** Part of every cache key, so that a view which opens later never tells the former store's stock. */
export const useStoreChanges = () => useSyncExternalStore(listeners.add, getStoreChanges);
