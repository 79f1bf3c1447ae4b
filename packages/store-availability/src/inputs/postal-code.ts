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

const postalCode = new CachedFunction(_fetchPostalCode, { cacheMap: caches.postalCode });

/** Of the customer's main address. Nothing without one, which is kept, and after a failure, which isn't. */
export const fetchPostalCode = () => postalCode.call().catch(() => undefined);
