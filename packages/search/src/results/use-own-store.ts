import { subscribeSession } from '@qv/core';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { ProductSearchStoreApi } from './search-stores';

/** Makes a store, now or later, and hands it to `show`. The answer ends all that it has begun. */
export type OpenStore = (show: (store: ProductSearchStoreApi) => void) => () => void;

const followNothing = () => () => {};

/**
 * Keeps a search for as long as its grid or slider is there; only the first `open` counts. Results, prices and the token
 * in the store's headers belong to one customer and country, so the search begins anew for the next.
 */
export function useOwnStore(open: OpenStore) {
  const [firstOpen] = useState(() => open);
  const [store, setStore] = useState<ProductSearchStoreApi>();
  const restart = useRef<() => void>(undefined);

  useEffect(() => {
    let close: (() => void) | undefined;
    const start = () => {
      close?.();
      setStore(undefined);
      close = firstOpen(setStore);
    };
    // Ahead of the store's loads, which would repeat themselves with the former customer's token.
    const endSubscription = subscribeSession(start);
    restart.current = start;
    start();
    return () => {
      endSubscription();
      close?.();
    };
  }, [firstOpen]);

  const response = useSyncExternalStore(
    store?.subscribe ?? followNothing,
    () => store?.getState().productSearchResponse,
  );
  return { ...response, retry: () => restart.current?.() };
}
