import type { CustomerContext } from '@qv/integration';
import type { OrderInfo } from '../order/order';
import { getSeenOrderIds } from '../service/cache';
import { fetchOrderHistory } from '../service/fetch-order-history';
import { keepCurrentOrders } from './current-orders';

export async function fetchStartPage(
  _query: unknown,
  customerContext?: CustomerContext,
): Promise<{ orders: OrderInfo[] }> {
  if (!customerContext?.isLoggedIn) return { orders: [] };
  const { orders } = await fetchOrderHistory(0, 5);
  return { orders: keepCurrentOrders(orders, await getSeenOrderIds()) };
}
