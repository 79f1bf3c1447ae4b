import { type GlobalConfig, serviceAddresses, UrlProvider } from '@qv/core';

export const REVIEWS_URL_KEY = 'stars_bff';

/** Each country has its own reviews, so the address is registered anew when the country changes. */
export function registerReviewsAddress({ localeCountry }: GlobalConfig) {
  const { prodUrl, nonProdUrl } = serviceAddresses[REVIEWS_URL_KEY];
  const path = `/api/${localeCountry}`;
  UrlProvider.registerUrl(REVIEWS_URL_KEY, { prodUrl: prodUrl + path, nonProdUrl: nonProdUrl + path });
}
