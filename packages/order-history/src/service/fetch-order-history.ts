/*
 * Fetches one page of the order list and pairs it with the list kept on the device. `loadWithCopy`
 * receives the three parts: the request, the reader and the writer.
 */
import { loadJson, withQuery } from '@qv/core';
import { convertToOrderList } from '../order/convert';
import type { OrderListEntry } from '../order/documents';
import type { MaybeCopy, OrderInfo } from '../order/order';
import { getServiceUrl } from './address';
import { readCachedOrderInfos, writeCachedOrderInfos } from './cache';
import { loadWithCopy } from './connection';

interface OrderListAnswer {
  orderListItems: { content: OrderListEntry[] };
  surveyLink?: string;
}

interface OrderPage extends MaybeCopy {
  orders: OrderInfo[];
  surveyLink?: string;
}

/** A page of the customer's orders; offline, all that the device holds. Fails as `fetchOrderDetails` does. */
export async function fetchOrderHistory(page: number, size = 20): Promise<OrderPage> {
  // The bare address, without `page` and `size`, is what the copy is read and written under.
  const url = getServiceUrl('/v8/orderhistory');
  return loadWithCopy<OrderPage>({
    async load() {
      const { orderListItems, surveyLink } = (await loadJson(withQuery(url, { page, size }))) as OrderListAnswer;
      return { orders: convertToOrderList(orderListItems.content), surveyLink };
    },
    async readCopy() {
      const orders = await readCachedOrderInfos(url);
      // An empty list counts as no copy at all, not as a customer without orders.
      return orders.length > 0 ? { orders } : undefined;
    },
    // Only the orders are stored, so a page read from the device has no `surveyLink`.
    writeCopy: ({ orders }) => writeCachedOrderInfos(orders, url),
  });
}
