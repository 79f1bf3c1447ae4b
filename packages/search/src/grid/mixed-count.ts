import { createStore, type StoreApi } from 'zustand';
import type { QueryData } from '../query/query-data';

/** The count with which the grid began. */
export const INITIAL = 'initial';
/** The latest count without a selected facet, sponsored products included. */
export const INITIAL_SPADS = 'initialSPAds';

/** How many products a grid has, with those that other features mix in. */
export interface MixedCount {
  count: number;
  /** What was counted. */
  queryData: QueryData;
  history: readonly { id: string; number: number }[];
  updateCount: (number: number, id: string) => void;
}

const stores = new Map<string, StoreApi<MixedCount>>();

export const getMixedCountStoreApi = (queryKey: string) => stores.get(queryKey);

export const forgetMixedCount = (queryKey: string) => stores.delete(queryKey);

interface GridCount {
  queryKey: string;
  queryData: QueryData;
  count: number;
}

export function createMixedCountStore({ count, queryKey, queryData }: GridCount) {
  const store = createStore<MixedCount>(set => ({
    count,
    queryData,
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

export function updateProductsCount({ hasFacets, ...grid }: GridCount & { hasFacets: boolean }) {
  const store = stores.get(grid.queryKey);
  if (!store) return createMixedCountStore(grid);
  if (hasFacets) return;
  store.setState({ queryData: grid.queryData });
  const { count, updateCount } = store.getState();
  if (grid.count !== count) updateCount(grid.count, INITIAL_SPADS);
}
