/*
 * Asks the store data service whether a store allows express pickup. A store reference becomes a
 * query, the strategy for its type builds the address, and the same strategy picks the result out
 * of the answer.
 */
import { AuthorizationMode, HttpError, safeFetch, UrlProvider } from '@qv/core';
import { readRecord } from '../service/read-record';
import {
  EXPRESS_PICKUP_ALLOWED_QUERY,
  findStrategy,
  type StoreDataQuery,
  type StoreReference,
} from './fetch-strategies';

export const initExpressPickupAllowedQuery = ({ storeNumber, storeId }: StoreReference): StoreDataQuery => ({
  type: EXPRESS_PICKUP_ALLOWED_QUERY,
  storeNumber,
  storeId,
});

/** Fails with the code "404" for a store that is closed for good, whether the host refuses the call or completes it. */
export function getExpressPickupAllowed(store: StoreReference) {
  // Either of the two is enough, and an empty string counts as not given. This throws at once
  // instead of returning a rejected promise, as the function isn't async.
  if (!store.storeId && !store.storeNumber) throw new Error('No storeNumber or storeId given.');
  return loadExpressPickupAllowed({ queryConfig: initExpressPickupAllowedQuery(store) });
}

export async function loadExpressPickupAllowed({ queryConfig }: { queryConfig: StoreDataQuery }) {
  const strategy = findStrategy(queryConfig.type);
  if (!strategy) throw new Error(`Could not find fetch strategy for query-type ${queryConfig.type}`);
  const url = strategy.buildUrl({ queryConfig });
  if (!url) throw new Error('No url from strategy returned.');

  const response = await safeFetch(UrlProvider.readUrl('storedata') + url.path, {
    authorizationMode: AuthorizationMode.none,
    queryParams: url.queryParams,
  });
  // The error carries the response along, so a caller can look at more than the code.
  if (!response.ok) throw Object.assign(new HttpError(response.status), { response });
  return strategy.getResponseData(await readRecord(response));
}
