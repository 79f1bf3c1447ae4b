/*
 * Builds the service's address for a country from the registered URL and the global config, both
 * read anew at each call; DE ends in /de.
 */
import { getGlobalConfig, UrlProvider } from '@qv/core';

export const URL_KEY = 'retail-media-service';

export interface RetailMediaConfig {
  retailMediaServiceUrl: string;
}

export const getConfig = () => getGlobalConfig();

export const getRetailMediaConfig = (): RetailMediaConfig => ({ retailMediaServiceUrl: UrlProvider.readUrl(URL_KEY) });

/** Where the service answers for the current country. */
export const getCountryUrl = () =>
  `${getRetailMediaConfig().retailMediaServiceUrl}/${getConfig().localeCountry.toLowerCase()}`;
