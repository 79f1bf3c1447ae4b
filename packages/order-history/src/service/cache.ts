import { createDeviceCopy, createLogger, type DeviceCopy } from '@qv/core';
import type { OrderDetails, OrderInfo } from '../order/order';

// Reads never fail, and a failed write is only logged: the copies serve nothing but a phone that is offline.
// Each write is for whoever is the customer now: after an `await`, ask `rememberCustomer` first.

interface StoredOrders<Order> {
  /** The address that they came from: copies of another environment or version of the service don't count. */
  url: string;
  orders: Order[];
}

const MOST_SEEN_ORDERS = 100;

const infos = createDeviceCopy<StoredOrders<OrderInfo>>('order-history-info-list');
const details = createDeviceCopy<StoredOrders<OrderDetails>>('order-history-details-list');
const seen = createDeviceCopy<number[]>('order-history-startpage-list');

const logFailure = (error: unknown) =>
  createLogger('nubo', '1023313345').warn('The copy of the orders could not be changed', 'orderhistory', {
    error: String(error),
  });

function ordersIn<Order>(stored: unknown, url: string): Order[] | undefined {
  const copy = stored as Partial<StoredOrders<Order>> | undefined;
  return copy?.url === url && Array.isArray(copy.orders) ? copy.orders : undefined;
}

async function readOrders<Order>(copy: DeviceCopy<StoredOrders<Order>>, url: string): Promise<Order[]> {
  const stored = await copy.open().read();
  const orders = ordersIn<Order>(stored, url);
  if (stored !== undefined && !orders) await copy.clear().catch(logFailure);
  return orders ?? [];
}

/** An order that is held already keeps its place. */
const merge = <Order extends OrderInfo>(held: readonly Order[], arrived: readonly Order[]) => [
  ...new Map([...held, ...arrived].map(order => [order.orderId, order])).values(),
];

const newestFirst = (orders: readonly OrderInfo[]) =>
  [...orders].sort((one, other) => Number(one.orderDate < other.orderDate) - Number(one.orderDate > other.orderDate));

export const readCachedOrderDetailsById = async (orderId: number, url: string) =>
  (await readOrders(details, url)).find(order => order.orderId === orderId);

export async function writeCachedOrderDetails(order: OrderDetails, url: string) {
  await details
    .open()
    .update(stored => ({ url, orders: merge(ordersIn<OrderDetails>(stored, url) ?? [], [order]) }))
    .catch(logFailure);
}

export const readCachedOrderInfos = async (url: string) => newestFirst(await readOrders(infos, url));

export async function writeCachedOrderInfos(orders: readonly OrderInfo[], url: string) {
  await infos
    .open()
    .update(stored => ({ url, orders: merge(newestFirst(ordersIn(stored, url) ?? []), orders) }))
    .catch(logFailure);
}

const idsIn = (stored: unknown): number[] => (Array.isArray(stored) ? stored : []);

export const getSeenOrderIds = async () => idsIn(await seen.open().read());

export async function storeSeenOrderId(orderId: number) {
  const copy = seen.open();
  if (idsIn(await copy.read()).includes(orderId)) return;
  await copy.update(stored => [...new Set([orderId, ...idsIn(stored)])].slice(0, MOST_SEEN_ORDERS)).catch(logFailure);
}

/** The next customer finds none of them. */
export function clearCacheWhenCustomerChanges() {
  for (const copy of [infos, details, seen]) copy.clearWhenCustomerChanges();
}
