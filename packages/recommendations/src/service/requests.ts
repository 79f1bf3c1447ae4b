import { AuthorizationMode, getGlobalConfig, type RequestOptions, UrlProvider } from '@qv/core';

/** What the recommendation services want of a request whose answer may be personal. */
export const recoRequestOptions = {
  authorizationMode: AuthorizationMode.conditional,
  headers: { Accept: 'application/vnd.recommendations+json' },
} satisfies RequestOptions;

export const getPredictiveShoppingUrl = (path: string, localeCountry = getGlobalConfig().localeCountry) =>
  `${UrlProvider.readUrl('predictive-shopping-service')}/public/v1/${localeCountry.toLowerCase()}${path}`;
