import { fetch, HttpError, rememberCustomer } from '@qv/core';
import { OrderNoNetworkError, OrderNotAvailableError } from '../order/errors';
import { getServiceUrl } from './address';
import { connected } from './connection';

/** Ends well only when the service has taken the request. An error status fails like a refusal, with the status as `code`. */
export async function postToService(path: string, body: object): Promise<void> {
  const stillTheirs = rememberCustomer();
  if (!(await connected())) throw new OrderNoNetworkError();
  // The host would send one customer's request in the name of the next.
  if (!stillTheirs()) throw new OrderNotAvailableError();
  const response = await fetch(getServiceUrl(path), {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new HttpError(response.status);
}
