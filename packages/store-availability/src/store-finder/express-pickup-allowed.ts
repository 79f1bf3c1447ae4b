import { AuthorizationMode, getGlobalConfig, loadJson, UrlProvider } from '@qv/core';

/** A store by its id, or by its number in the current country. */
export interface StoreReference {
  storeId?: string;
  storeNumber?: string | number;
}

/** Fails with the code "404" for a store that is closed for good. */
export function getExpressPickupAllowed({ storeId, storeNumber }: StoreReference) {
  if (storeId) return loadExpressPickupAllowed([storeId]);
  if (storeNumber) return loadExpressPickupAllowed([getGlobalConfig().localeCountry, storeNumber]);
  throw new Error('No storeNumber or storeId given.');
}

async function loadExpressPickupAllowed(store: readonly (string | number)[]) {
  const path = `/orderservices/expresspickup/is-allowed/${store.map(encodeURIComponent).join('/')}`;
  const answer = await loadJson(UrlProvider.readUrl('storedata') + path, { authorizationMode: AuthorizationMode.none });
  const { expressPickupAllowed } = answer as { expressPickupAllowed?: boolean };
  return { expressPickupAllowed };
}
