import { loadJson } from '@qv/core';
import { convertToOrderDetails } from '../order/convert';
import type { OrderDocument } from '../order/documents';
import type { OrderDetails } from '../order/order';
import { getServiceUrl, toOrderSegment } from './address';
import { readCachedOrderDetailsById, writeCachedOrderDetails } from './cache';
import { loadWithCopy } from './connection';

/** One order, offline from the device. Fails with `OrderNoNetworkError` or `OrderNotAvailableError`. */
export async function fetchOrderDetails(key: string): Promise<OrderDetails> {
  const orderId = toOrderSegment(key);
  const url = getServiceUrl('/v8/order');
  return loadWithCopy({
    load: async () => convertToOrderDetails((await loadJson(`${url}/${orderId}`)) as OrderDocument),
    readCopy: () => readCachedOrderDetailsById(Number(orderId), url),
    writeCopy: order => writeCachedOrderDetails(order, url),
  });
}
