/*
 * Finds the store that can deliver to the logged-in customer: login check, postal code, then the
 * delivery status for that code. The customer may change during each wait, so the session is
 * remembered at the start and compared before the result is used.
 */
import { getGlobalConfig, rememberSession } from '@qv/core';
import { CachedFunction } from './cached-function';
import { caches } from './caches';
import type { ExpressDeliveryStatus } from './inputs';
import { checkLoginStatus } from './listeners';
import { fetchPostalCode } from './postal-code';
import { SOSClient } from './sos-client';

export async function fetchDeliveryStatus(
  postcode: string,
  articleCount = 1,
): Promise<ExpressDeliveryStatus | undefined> {
  const { data, error } = await SOSClient.getDeliveryStatus({
    country: getGlobalConfig().localeCountry,
    postcode,
    articleCount,
  });
  // Thrown, so that the cache treats it as a failure and soon forgets it.
  if (error) throw error;
  const { status, storeId, message, timeslot, messageParam } = data ?? {};
  // An answer without status, store or message counts as no delivery store.
  return status && storeId && message ? { status, storeId, message, timeslot, messageParam } : undefined;
}

export async function _getDeliveryStore(expressDeliveryActive?: boolean, articleCount?: number) {
  // Has to come before the first await, or it could remember the next customer.
  const stillTheirs = rememberSession();
  if (!expressDeliveryActive || !(await checkLoginStatus())) return undefined;
  const postalCode = await fetchPostalCode();
  if (!postalCode || !stillTheirs()) return undefined;
  const status = await fetchDeliveryStatus(postalCode, articleCount);
  return stillTheirs() ? status : undefined;
}

/** The store that would bring so many articles, or one, to the customer's main address. */
export const { call: getDeliveryStore } = new CachedFunction(_getDeliveryStore, {
  cacheMap: caches.deliveryStore,
  // The key names neither customer nor country, so the cache must be emptied when either changes.
  cacheKeyFn: (isActive?, articleCount?) => `${isActive}-${articleCount}`,
});
