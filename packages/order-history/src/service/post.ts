import { fetchIfOnline, NoNetworkAvailableError } from '@qv/core';
import { OrderNoNetworkError } from '../order/errors';
import { getServiceUrl } from './address';

/**
 * Ends well only when the service has taken the request. Fails with `OrderNoNetworkError` when nothing was sent; an
 * error status fails like a refusal, with the status as `code`.
 */
export async function postToService(path: string, body: object): Promise<void> {
  await fetchIfOnline(getServiceUrl(path), {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(failure => {
    throw failure instanceof NoNetworkAvailableError ? new OrderNoNetworkError() : failure;
  });
}
