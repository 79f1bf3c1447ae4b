/*
 * Decides which orders the start page still shows. An order must not have ended in the store, must
 * be young enough for its state and must not have been seen already.
 */
import { daysFromNow, readDate } from '../order/dates';
import type { OrderInfo, OrderStatus } from '../order/order';

/** An order that has come to an end is shown until it has been seen once. */
export const temporarilyShownStates: readonly OrderStatus[] = ['DELIVERED', 'PART_RETURN', 'RETURN', 'CANCEL'];

const runningStates: readonly OrderStatus[] = ['SENT', 'IN_LVS', 'OPEN', 'IN_STORE', 'CANCEL_PENDING'];

const isWithCourier = ({ orderType, status }: OrderInfo) =>
  orderType === 'EXPRESS_DELIVERY' && (status === 'SENT' || status === 'SENT_STORE');

/** The customer was in the store, and knows. */
const hasEndedInStore = (order: OrderInfo) =>
  order.status === 'RETURN_STORE' || (order.status === 'SENT_STORE' && !isWithCourier(order));

/**
 * The first match wins. An express order in `SENT` gets 2 days, although `SENT` is also a running
 * state with 5.
 */
function getDaysShown(order: OrderInfo) {
  if (isWithCourier(order)) return 2;
  if (temporarilyShownStates.includes(order.status)) return 3;
  return runningStates.includes(order.status) ? 5 : undefined;
}

function isRecent(order: OrderInfo) {
  const days = getDaysShown(order);
  // A state in none of the lists has no age limit, and its date is not even read.
  if (days === undefined) return true;
  const placed = readDate(order.orderDate);
  // An order without a readable date is dropped once a limit applies.
  return placed !== undefined && placed > daysFromNow(-days);
}

export const keepCurrentOrders = (orders: readonly OrderInfo[], seenIds: readonly number[]) =>
  orders.filter(order => !hasEndedInStore(order) && isRecent(order) && !seenIds.includes(order.orderId));
