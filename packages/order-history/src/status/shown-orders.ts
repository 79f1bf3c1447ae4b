import { useEffect } from 'react';
import type { ListedOrder } from '../order/order';

type ShownOrder = Pick<ListedOrder, 'orderId' | 'status'>;

/** What the start page and the purchase list say of the orders, until they are asked again. */
export const shownOrders = new Set<ShownOrder>();

/** For whatever stands for an order in a list. */
export function useShownOrder(order: ShownOrder) {
  useEffect(() => {
    shownOrders.add(order);
    return () => void shownOrders.delete(order);
  }, [order]);
}
