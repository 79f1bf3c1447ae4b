/*
 * Checks `keepCurrentOrders` with one order at a time, against a clock that stands still at noon
 * on 20 March 2024.
 */
import type { OrderInfo, OrderStatus, OrderType } from '../order/order';
import { keepCurrentOrders } from './current-orders';

jest.useFakeTimers({ now: new Date(2024, 2, 20, 12) });

// Age limits exclude the limit itself: a cancelled order placed exactly 3 days ago is gone. `PICK`
// has no limit, so 400 days do no harm.
test.each<[OrderType, OrderStatus, number, boolean]>([
  ['EXPRESS_DELIVERY', 'SENT_STORE', 1, true],
  ['EXPRESS_DELIVERY', 'SENT', 2, false],
  ['STORE_PICKUP', 'SENT_STORE', 0, false],
  ['EXPRESS_DELIVERY', 'RETURN_STORE', 0, false],
  ['DIRECT_DELIVERY', 'DELIVERED', 2, true],
  ['DIRECT_DELIVERY', 'CANCEL', 3, false],
  ['DIRECT_DELIVERY', 'SENT', 4, true],
  ['DIRECT_DELIVERY', 'OPEN', 5, false],
  ['DIRECT_DELIVERY', 'PICK', 400, true],
  ['DIRECT_DELIVERY', 'OPEN', Number.NaN, false],
])('%s in %s, placed %d days ago, is shown: %s', (orderType, status, days, isShown) => {
  // For `NaN` days `toJSON` gives null, where `toISOString` would throw.
  const order = { orderId: 7, orderType, status, orderDate: new Date(2024, 2, 20 - days, 12).toJSON() } as OrderInfo;
  expect(keepCurrentOrders([order], [])).toEqual(isShown ? [order] : []);
});
