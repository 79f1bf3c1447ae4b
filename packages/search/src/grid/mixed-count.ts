import { createStore, type StoreApi } from 'zustand';

/** The count with which the grid began. */
export const INITIAL = 'initial';
/** The latest count without a selected facet, sponsored products included. */
export const INITIAL_SPADS = 'initialSPAds';

/** How many products a grid has, with those that other features mix in. */
export interface MixedCount {
  count: number;
  history: readonly { id: string; number: number }[];
  updateCount: (number: number, id: string) => void;
}

const stores = new Map<string, StoreApi<MixedCount>>();

export const getMixedCountStoreApi = (queryKey: string) => stores.get(queryKey);

export function createMixedCountStore({ count, queryKey }: { count: number; queryKey: string }) {
  const store = createStore<MixedCount>(set => ({
    count,
    history: [{ id: INITIAL, number: count }],
    updateCount: (number, id) =>
      set(({ history }) => ({
        count: number,
        history: history.some(entry => entry.id === id)
          ? history.map(entry => (entry.id === id ? { id, number } : entry))
          : [...history, { id, number }],
      })),
  }));
  stores.set(queryKey, store);
}

export function updateProductsCount({
  queryKey,
  count,
  hasFacets,
}: {
  queryKey: string;
  count: number;
  hasFacets: boolean;
}) {
  const known = stores.get(queryKey)?.getState();
  if (!known) createMixedCountStore({ count, queryKey });
  else if (!hasFacets && count !== known.count) known.updateCount(count, INITIAL_SPADS);
}
