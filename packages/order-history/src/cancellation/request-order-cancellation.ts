import { getFailureCode } from '@qv/core';
import { OrderCancellationError, OrderError, OrderNotAvailableError } from '../order/errors';
import { toOrderSegment } from '../service/address';
import { postToService } from '../service/post';

/** Fails with `OrderNoNetworkError`, `OrderCancellationError` or `OrderNotAvailableError`. */
export async function requestOrderCancellation(orderId: number, reason: string): Promise<void> {
  try {
    await postToService(`/cancel/order/${toOrderSegment(orderId)}`, { reason, source: 'App' });
  } catch (failure) {
    if (failure instanceof OrderError) throw failure;
    throw getFailureCode(failure) === '409' ? new OrderCancellationError() : new OrderNotAvailableError();
  }
}
