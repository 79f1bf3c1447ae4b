import { createStore, type StoreApi } from 'zustand';

/** For each kind of grid: where its first ad stands, its second and so on, counted from 1. */
export interface RetailMediaPositionConfig {
  search?: readonly number[];
  category?: readonly number[];
}

let store: StoreApi<RetailMediaPositionConfig> | undefined;

export function createRetailMediaPositionStore({ search, category }: RetailMediaPositionConfig) {
  store = createStore<RetailMediaPositionConfig>(() => ({ search, category }));
}

export const getRetailMediaPositionStoreAPI = () => store;

/** No hook: grids read it in a loop. */
export const useRetailMediaPositionStore = <Picked>(
  selector: (config: RetailMediaPositionConfig) => Picked,
): Picked | Record<string, never> => (store ? selector(store.getState()) : {});
