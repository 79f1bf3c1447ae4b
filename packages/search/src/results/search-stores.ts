import { createStore, type StoreApi, useStore } from 'zustand';
import { BASE_URL_KEY_PRODUCT_SEARCH, PAGE_SIZE_ORGANIC_SEARCH, STRATEGY_PRODUCT_SEARCH } from '../query/query-data';
import { useQueryKey } from '../query/query-key';
import { createLoadFilterData, createSearch } from './loads';
import type { ProductSearchStore } from './search-state';

export interface ProductSearchStoreApi extends StoreApi<ProductSearchStore> {
  /** Ends its loads and frees its key. Its operations do nothing from then on, whoever still holds one. */
  close: () => void;
}

type StoreSetup = { queryKey: string } & Partial<
  Pick<ProductSearchStore, 'queryData' | 'initialQueryData' | 'headerConfig' | 'applyQueryData' | 'loadMore'>
>;

const doNothing = () => {};
const emptyQuery = { baseUrlKey: BASE_URL_KEY_PRODUCT_SEARCH, searchStrategy: STRATEGY_PRODUCT_SEARCH, query: '' };

const emptyState: ProductSearchStore = {
  initialQueryData: emptyQuery,
  queryData: emptyQuery,
  headerConfig: {},
  filterState: {
    facets: [],
    pagination: {
      totalResults: 0,
      defaultCurrentPage: 0,
      currentPage: 0,
      pageSize: PAGE_SIZE_ORGANIC_SEARCH,
      totalPages: 0,
    },
    isLoading: false,
  },
  updateQueryData: doNothing,
  search: doNothing,
  refresh: doNothing,
  isSearching: () => false,
  loadFilterData: doNothing,
  applyQueryData: doNothing,
  loadMore: doNothing,
};

/** Answers for every key without a store, so nobody may write to it. */
const emptyStore = { getState: () => emptyState, getInitialState: () => emptyState, subscribe: () => doNothing };

const stores = new Map<string, ProductSearchStoreApi>();

const deleteProductSearchStoreAPI = (queryKey: string) => stores.delete(queryKey);

/** Takes the key over from a former store, which goes on working for its owner. */
export function createProductSearchStore({
  queryKey,
  queryData = emptyQuery,
  initialQueryData = queryData,
  headerConfig = {},
  applyQueryData = doNothing,
  loadMore = doNothing,
}: StoreSetup): ProductSearchStoreApi {
  let isOpen = true;
  const whileOpen =
    <Arguments extends unknown[]>(operation: (...args: Arguments) => unknown) =>
    (...args: Arguments) =>
      isOpen ? operation(...args) : undefined;

  const access = {
    getState: () => store.getState(),
    setState: (fields: Partial<ProductSearchStore>) => store.setState(fields),
  };
  const searches = createSearch(access);
  const counts = createLoadFilterData(access);
  const store: ProductSearchStoreApi = {
    ...createStore<ProductSearchStore>(set => ({
      ...emptyState,
      initialQueryData,
      queryData,
      headerConfig,
      updateQueryData: whileOpen(next => set({ queryData: next })),
      search: whileOpen(searches.search),
      refresh: whileOpen(searches.refresh),
      isSearching: searches.isSearching,
      loadFilterData: whileOpen(counts.start),
      applyQueryData: whileOpen(applyQueryData),
      loadMore: whileOpen(loadMore),
    })),
    close() {
      isOpen = false;
      searches.stop();
      counts.stop();
      if (stores.get(queryKey) === store) deleteProductSearchStoreAPI(queryKey);
    },
  };
  stores.set(queryKey, store);
  return store;
}

export const getMapOfProductSearchStoreAPIs = (): ReadonlyMap<string, ProductSearchStoreApi> => stores;
export const getProductSearchStoreApi = (queryKey: string) => stores.get(queryKey);

/** The state as it is now: for handlers and late callbacks. */
export const getProductSearchStore = (queryKey: string) => (stores.get(queryKey) ?? emptyStore).getState();

export const subscribeProductSearchStore = ({
  queryKey,
  callback,
}: {
  queryKey: string;
  callback: (state: ProductSearchStore) => void;
}) => stores.get(queryKey)?.subscribe(callback) ?? doNothing;

/** Follows a part of the store of the grid around. `select` must not make a new record or list. */
export function useProductSearchStore<Part>(select: (state: ProductSearchStore) => Part): Part {
  return useStore(stores.get(useQueryKey()) ?? emptyStore, select);
}
