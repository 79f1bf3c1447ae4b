/*
 * Loads a single order and converts the service's answer into `OrderDetails`. `loadOrder` goes
 * straight to the service, while `fetchOrderDetails` hands the same load to `loadWithCopy`
 * together with a reader and a writer for the device's copy.
 */
import { loadJson } from '@qv/core';
import { convertToOrderDetails } from '../order/convert';
import type { OrderDocument } from '../order/documents';
import type { OrderDetails } from '../order/order';
import { getServiceUrl, toOrderSegment } from './address';
import { readCachedOrderDetailsById, writeCachedOrderDetails } from './cache';
import { loadWithCopy } from './connection';

const getUrl = () => getServiceUrl('/v8/order');

/** One order as it stands at the service. */
export const loadOrder = async (orderId: number | string) =>
  convertToOrderDetails((await loadJson(`${getUrl()}/${toOrderSegment(orderId)}`)) as OrderDocument);

/** One order, offline from the device. Fails with `OrderNoNetworkError` or `OrderNotAvailableError`. */
export async function fetchOrderDetails(key: string) {
  // The copy is looked up by number, so a segment that is not numeric becomes `NaN` here.
  const orderId = Number(toOrderSegment(key));
  // Reader and writer must share one address, or a stored order would not be found again.
  const url = getUrl();
  return loadWithCopy<OrderDetails>({
    load: () => loadOrder(key),
    readCopy: () => readCachedOrderDetailsById(orderId, url),
    writeCopy: order => writeCachedOrderDetails(order, url),
  });
}
