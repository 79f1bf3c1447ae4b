import { getFailureCode, isAnswerLost, rememberCustomer, withTimeout } from '@qv/core';
import { OrderCancellationError, OrderError, OrderNoNetworkError, OrderNotAvailableError } from '../order/errors';
import { toOrderSegment } from '../service/address';
import { loadOrder } from '../service/fetch-order-details';
import { postToService } from '../service/post';

/** The host can forget a request, and the next one waits for its end. */
const untilAnswered = <Answer>(request: Promise<Answer>) =>
  withTimeout(request, 60_000, () => new Error('No answer came'));

async function isCancelled(orderId: number) {
  const { status } = await untilAnswered(loadOrder(orderId)).catch(failure => {
    throw new OrderNoNetworkError(failure);
  });
  return status === 'CANCEL_PENDING' || status === 'CANCEL';
}

/**
 * Ends well when the service has accepted it: where the answer is lost, the order tells. Fails with
 * `OrderNoNetworkError`, `OrderCancellationError` or `OrderNotAvailableError`.
 */
export async function requestOrderCancellation(orderId: number, reason: string): Promise<void> {
  const stillTheirs = rememberCustomer();
  try {
    await untilAnswered(postToService(`/cancel/order/${toOrderSegment(orderId)}`, { reason, source: 'App' }));
  } catch (failure) {
    if (failure instanceof OrderError) throw failure;
    if (isAnswerLost(failure) && stillTheirs() && (await isCancelled(orderId))) return;
    throw getFailureCode(failure) === '409' ? new OrderCancellationError(failure) : new OrderNotAvailableError(failure);
  }
}
