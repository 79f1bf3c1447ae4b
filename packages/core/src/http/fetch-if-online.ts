import { isOnline } from '../connectivity/is-online';
import { rememberCustomer } from '../session/session';
import { NetworkError, NoNetworkAvailableError } from './failures';
import { fetch, type HostResponse, type RequestOptions, toHttpError } from './fetch';

/**
 * Asks for the network first, then calls. Gives a successful answer only; else fails with `NoNetworkAvailableError`,
 * `NetworkError` or `HttpError`. `json()` of an empty body fails: where that is an answer, `.json().catch(() => ({}))`.
 */
export async function fetchIfOnline(url: string, options?: RequestOptions): Promise<HostResponse> {
  const stillTheirs = rememberCustomer();
  if (!(await isOnline())) throw new NoNetworkAvailableError();
  // The host would send one customer's request with the token of the next.
  if (options?.authorizationMode !== 'none' && !stillTheirs()) throw new NetworkError();
  const response = await fetch(url, options).catch(refusal => {
    throw new NetworkError(refusal);
  });
  if (!response.ok) throw await toHttpError(response);
  return response;
}
