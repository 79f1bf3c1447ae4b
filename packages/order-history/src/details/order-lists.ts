import { runQuietly } from '@qv/integration';
import { useEffect } from 'react';
import type { OrderDetails } from '../order/order';
import { useInvalidationStore } from '../purchases/invalidation-store';
import { reloadStartPageOrders } from '../start-page/module';
import { shownOrders } from '../status/shown-orders';

/** Has the start page and the purchase list asked again, behind what they show. */
export function reloadOrderLists() {
  shownOrders.clear();
  runQuietly(() => useInvalidationStore.getState().reload?.());
  runQuietly(reloadStartPageOrders);
}

/** The lists know the codes of other services: one that this app doesn't know is no news. */
const isNews = (order: OrderDetails) =>
  !order.isCopy &&
  order.status !== 'UNKNOWN' &&
  [...shownOrders].some(({ orderId, status }) => orderId === order.orderId && status !== order.status);

/** Keeps the lists from saying "on its way" of an order that has arrived. */
export function useNewsForLists(order: OrderDetails | undefined) {
  useEffect(() => {
    if (order && isNews(order)) reloadOrderLists();
  }, [order]);
}
