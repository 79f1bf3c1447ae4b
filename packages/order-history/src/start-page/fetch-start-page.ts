/*
 * Supplies the start page with the orders worth showing: it fetches the history, then filters it
 * by state, age and what was already seen.
 */
import type { CustomerContext } from '@qv/integration';
import { OrderNoNetworkError } from '../order/errors';
import type { MaybeCopy, OrderInfo } from '../order/order';
import { getSeenOrderIds } from '../service/cache';
import { fetchOrderHistory } from '../service/fetch-order-history';
import { keepCurrentOrders } from './current-orders';

export interface StartPageOrders extends MaybeCopy {
  orders: OrderInfo[];
}

export async function fetchStartPage(_query: unknown, customerContext?: CustomerContext): Promise<StartPageOrders> {
  // Guests get an empty list before any request is made.
  if (!customerContext?.isLoggedIn) return { orders: [] };
  // The filter runs on these five alone, so fewer may remain; no second page is fetched.
  const { orders, isCopy } = await fetchOrderHistory(0, 5);
  const currentOrders = keepCurrentOrders(orders, await getSeenOrderIds());
  // Only a section that is shown asks for something newer than its copy.
  if (isCopy && currentOrders.length === 0) throw new OrderNoNetworkError();
  return { orders: currentOrders, isCopy };
}
