import { rememberSession } from '@qv/core';
import { createStore, type StoreApi } from 'zustand';
import type { RetailMediaAd } from './ad';

interface RetailMediaResponse {
  data: { products: readonly RetailMediaAd[] };
  timestamp: number;
}

/** The ads of one grid. */
export interface RetailMediaStore {
  retailMediaResponse?: RetailMediaResponse;
  updateRetailMediaResponse: (response: RetailMediaResponse) => void;
  /** The normalised query that was asked for last. */
  query: string;
  updateQuery: (query: string) => void;
  /** Whether the customer and the country are still those that the ads were chosen for. */
  isStillTheirs: () => boolean;
}

/** By query key, in the order of their creation. */
const stores = new Map<string, StoreApi<RetailMediaStore>>();

export const getMapOfRetailMediaStoreAPIs = () => stores;
export const getRetailMediaStoreApi = (queryKey: string) => stores.get(queryKey);

export function createRetailMediaStore({
  queryKey,
  ...values
}: Pick<RetailMediaStore, 'retailMediaResponse' | 'query'> & { queryKey: string }) {
  const store = createStore<RetailMediaStore>(set => ({
    ...values,
    isStillTheirs: rememberSession(),
    updateRetailMediaResponse: retailMediaResponse => set({ retailMediaResponse, isStillTheirs: rememberSession() }),
    updateQuery: query => set({ query }),
  }));
  stores.set(queryKey, store);
}

export function deleteSpecificEntryFromRetailMediaStore(queryKey: string) {
  stores.delete(queryKey);
}

/** The keys of the grids that are on a screen, in front or not. */
export const openGrids = new Set<string>();

/** Deletes from the oldest store on, up to the first with a fresh answer. Open grids keep theirs: their tiles would jump. */
export function deleteOldEntriesFromRetailMediaStore(maxAge: number) {
  const oldest = Date.now() - maxAge;
  for (const [queryKey, store] of [...stores]) {
    const response = store.getState().retailMediaResponse;
    if (response && response.timestamp >= oldest) return;
    if (!openGrids.has(queryKey)) stores.delete(queryKey);
  }
}

/** No hook: grids read it in a loop. */
export const useRetailMediaStore =
  (queryKey: string) =>
  <Picked>(selector: (state: RetailMediaStore) => Picked): Picked | Record<string, never> => {
    const store = stores.get(queryKey);
    return store ? selector(store.getState()) : {};
  };

export const subscribeRetailMediaStore = ({ queryKey, callback }: { queryKey: string; callback: () => void }) =>
  stores.get(queryKey)?.subscribe(callback);
