import { ErrorMessage, isOnline } from '@qv/core';
import { OrderNoNetworkError } from '../order/errors';

/** Every request of the orders asks this first. */
export const connected = () => isOnline();

/** What stands in for an answer while the phone is offline; the customer is told that it may be old. */
export function standIn<Copy>(copy: Copy | undefined): Copy {
  if (!copy) throw new OrderNoNetworkError();
  ErrorMessage.displayOfflineMessage('orderhistory');
  return copy;
}
