import { isRefusalForGood, useAskAgain, useReloadOnReturn } from '@qv/core';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { withoutExpressDelivery } from '../delivery-options/options';
import type { QueryData } from '../query/query-data';
import { mayHealSearch } from './search-answer';
import type { SearchLoadError } from './search-result';
import type { ProductSearchStoreApi } from './search-stores';
import { onNewShopper } from './shopper';

/**
 * Makes a store, now or later, and hands it to `show`. The answer ends all that it has begun.
 * `keptQuery` is the query, with its filters, of a search that the new one goes on with.
 */
export type OpenStore = (show: (store: ProductSearchStoreApi) => void, keptQuery?: QueryData) => () => void;

/**
 * A guest who logs in is the same person, and keeps the list. A customer's results and token leave with them, and the
 * filters stay. In another country prices, stores and filters are others, so there everything begins anew.
 */
function keepSearch(open: OpenStore, show: (store?: ProductSearchStoreApi) => void) {
  let store: ProductSearchStoreApi | undefined;
  let keptQuery: QueryData | undefined;
  let close: (() => void) | undefined;

  function setStore(next?: ProductSearchStoreApi) {
    store = next;
    show(next);
  }

  function start(query?: QueryData) {
    keptQuery = query;
    close?.();
    setStore(undefined);
    close = open(setStore, keptQuery);
  }

  // Ahead of the store's loads, which would repeat themselves for a store that is about to close.
  const endSubscription = onNewShopper(isAnotherCountry => {
    const query = store?.getState().queryData ?? keptQuery;
    start(isAnotherCountry || !query ? undefined : withoutExpressDelivery(query));
  });
  start();

  return {
    /** With the customer's filters and order, unless it is them that the service refuses. */
    retry(error: SearchLoadError) {
      start(isRefusalForGood(error.status) ? undefined : store?.getState().queryData);
    },
    end() {
      endSubscription();
      close?.();
    },
  };
}

const followNothing = () => () => {};

/** Keeps a search for as long as its grid or slider is there; only the first `open` counts. */
export function useOwnStore(open: OpenStore) {
  const [firstOpen] = useState(() => open);
  const [store, setStore] = useState<ProductSearchStoreApi>();
  const search = useRef<ReturnType<typeof keepSearch>>(undefined);

  useEffect(() => {
    search.current = keepSearch(firstOpen, setStore);
    return search.current.end;
  }, [firstOpen]);

  const response = useSyncExternalStore(
    store?.subscribe ?? followNothing,
    () => store?.getState().productSearchResponse,
  );
  const { error, loadedAt } = response ?? {};

  const refresh = () => store?.getState().refresh();
  useReloadOnReturn(() => loadedAt || undefined, refresh);
  useAskAgain(mayHealSearch(error) || loadedAt === 0, refresh, store ?? '');

  return { ...response, retry: () => error && search.current?.retry(error) };
}
