import { loadJson, rememberCustomer, withQuery } from '@qv/core';
import { convertToOrderList } from '../order/convert';
import type { OrderListEntry } from '../order/documents';
import { OrderNotAvailableError } from '../order/errors';
import type { OrderInfo } from '../order/order';
import { getServiceUrl } from './address';
import { readCachedOrderInfos, writeCachedOrderInfos } from './cache';
import { connected, standIn } from './connection';

interface OrderListAnswer {
  orderListItems: { content: OrderListEntry[] };
  surveyLink?: string;
}

/** A page of the customer's orders; offline, all that the device holds. Fails as `fetchOrderDetails` does. */
export async function fetchOrderHistory(
  page: number,
  size = 20,
): Promise<{ orders: OrderInfo[]; surveyLink?: string }> {
  const stillTheirs = rememberCustomer();
  const url = getServiceUrl('/v8/orderhistory');
  if (!(await connected())) {
    const orders = await readCachedOrderInfos(url);
    return standIn(orders.length > 0 ? { orders } : undefined);
  }
  // The host would ask in the name of the next customer.
  if (!stillTheirs()) throw new OrderNotAvailableError();

  try {
    const { orderListItems, surveyLink } = (await loadJson(withQuery(url, { page, size }))) as OrderListAnswer;
    const orders = convertToOrderList(orderListItems.content);
    if (stillTheirs()) await writeCachedOrderInfos(orders, url);
    return { orders, surveyLink };
  } catch {
    throw new OrderNotAvailableError();
  }
}
