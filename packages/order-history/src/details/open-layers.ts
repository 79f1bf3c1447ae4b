import { createContext, use, useEffect } from 'react';

/** Is told +1 when a layer opens over the order, and -1 when it closes. */
export const OpenLayersContext = createContext<(change: 1 | -1) => void>(() => {});

/** A failed refresh replaces the order with a hint, but not while the customer is filling in a layer. */
export function useKeepOrderShown(isLayerOpen: boolean) {
  const count = use(OpenLayersContext);
  useEffect(() => {
    if (!isLayerOpen) return;
    count(1);
    return () => count(-1);
  }, [isLayerOpen, count]);
}
