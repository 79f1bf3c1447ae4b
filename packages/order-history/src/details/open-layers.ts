import { createContext, use, useEffect, useReducer, useState } from 'react';
import type { OrderDetails } from '../order/order';

/** Is told +1 when a layer opens over the order, and -1 when it closes. */
export const OpenLayersContext = createContext<(change: 1 | -1) => void>(() => {});

/** While a layer is open the order stays as it is: a refresh could take the layer's section away. */
export function useKeepOrderShown(isLayerOpen: boolean) {
  const count = use(OpenLayersContext);
  useEffect(() => {
    if (!isLayerOpen) return;
    count(1);
    return () => count(-1);
  }, [isLayerOpen, count]);
}

/** While a layer is open, `shown` is the order as it was when the layer opened. */
export function useOrderUnderLayers(order: OrderDetails | undefined) {
  const [openLayers, countLayer] = useReducer((count: number, change: 1 | -1) => count + change, 0);
  const [shown, setShown] = useState(order);
  if (openLayers === 0 && shown !== order) setShown(order);
  return { shown, countLayer };
}
