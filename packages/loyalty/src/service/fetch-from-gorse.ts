import {
  fetchIfOnline,
  type HostResponse,
  isOnline,
  NoNetworkAvailableError,
  type RequestOptions,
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
  try {
    return await transform(await fetchIfOnline(buildUrl(UrlProvider.readUrl(GORSE_URL_KEY)), options));
  } catch (failure) {
    if (failure instanceof NoNetworkAvailableError) throw new NoNetworkError();
    if (isNotFoundError(failure)) return null;
    throw new PaybackError(failure);
  }
}
