import { loadJson, UrlProvider } from '@qv/core';
import { CachedFunction } from './cached-function';
import { caches } from './caches';

interface Address {
  usage?: string;
  postalcode?: string;
}

export async function _fetchPostalCode() {
  const addresses = (await loadJson(`${UrlProvider.readUrl('vesk-customer')}/addresses`)) as Address[];
  return addresses.find(({ usage }) => usage === 'HAUPTADRESSE')?.postalcode;
}

/** Of the customer's main address. That there is none is kept for the day, too; a failure isn't. */
export const { call: fetchPostalCode } = new CachedFunction(_fetchPostalCode, { cacheMap: caches.postalCode });
