import { withTimeout } from '@qv/core';
import type { CustomerContext } from '@qv/integration';
import type { OrderInfo } from '../order/order';
import { getSeenOrderIds } from '../service/cache';
import { fetchOrderHistory } from '../service/fetch-order-history';
import { keepCurrentOrders } from './current-orders';

/** The whole start page waits for the orders, so not for long. */
const TIME_LIMIT = 2000;

const fetchFirstOrders = () => fetchOrderHistory(0, 5);

export async function fetchStartPage(
  _query: unknown,
  customerContext?: CustomerContext,
): Promise<{ orders: OrderInfo[] }> {
  if (!customerContext?.isLoggedIn) return { orders: [] };
  const { orders } = await withTimeout(
    fetchFirstOrders(),
    TIME_LIMIT,
    () => new Error('timeout calling fetchFirstOrders'),
  );
  return { orders: keepCurrentOrders(orders, await getSeenOrderIds()) };
}
