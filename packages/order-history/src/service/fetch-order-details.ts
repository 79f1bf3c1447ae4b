import { loadJson, rememberCustomer } from '@qv/core';
import { convertToOrderDetails } from '../order/convert';
import type { OrderDocument } from '../order/documents';
import { OrderNotAvailableError } from '../order/errors';
import type { OrderDetails } from '../order/order';
import { getServiceUrl, toOrderSegment } from './address';
import { readCachedOrderDetailsById, writeCachedOrderDetails } from './cache';
import { connected, standIn } from './connection';

/** One order, offline from the device. Fails with `OrderNoNetworkError` or `OrderNotAvailableError`. */
export async function fetchOrderDetails(key: string): Promise<OrderDetails> {
  const orderId = toOrderSegment(key);
  const stillTheirs = rememberCustomer();
  const url = getServiceUrl('/v8/order');
  if (!(await connected())) return standIn(await readCachedOrderDetailsById(Number(orderId), url));
  // The host would ask for one customer's order in the name of the next.
  if (!stillTheirs()) throw new OrderNotAvailableError();

  try {
    const order = convertToOrderDetails((await loadJson(`${url}/${orderId}`)) as OrderDocument);
    if (stillTheirs()) await writeCachedOrderDetails(order, url);
    return order;
  } catch {
    throw new OrderNotAvailableError();
  }
}
