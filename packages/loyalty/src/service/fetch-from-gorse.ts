import {
  fetch,
  type HostResponse,
  HttpError,
  isOnline,
  type RequestOptions,
  rememberCustomer,
  UrlProvider,
} from '@qv/core';
import { isNotFoundError, NoNetworkError, PaybackError } from './errors';
import { GORSE_URL_KEY } from './url-key';

export const isConnected = () => isOnline();

/** One request to the loyalty service. Gives `null` where the service has nothing; fails with a `PaybackError`. */
export async function fetchFromGorse<T = unknown>(
  buildUrl: (base: string) => string,
  transform: (response: HostResponse) => T | Promise<T> = response => response.json() as Promise<T>,
  options?: RequestOptions,
): Promise<T | null> {
  const stillTheirs = rememberCustomer();
  if (!(await isConnected())) throw new NoNetworkError();
  // The host would send one customer's request with the token of the next.
  if (!stillTheirs()) throw new PaybackError();
  try {
    const response = await fetch(buildUrl(UrlProvider.readUrl(GORSE_URL_KEY)), options);
    // The host may complete a call that the service has turned down.
    if (response.status >= 400) throw new HttpError(response.status);
    return await transform(response);
  } catch (failure) {
    if (isNotFoundError(failure)) return null;
    throw new PaybackError(failure);
  }
}
