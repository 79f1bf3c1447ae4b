/*
 * Sends requests to the search service. The query data becomes URL parameters, the strategy
 * contributes path, headers and test parameters, and askSearchService puts base address and
 * country in front.
 */
import { AuthorizationMode, getGlobalConfig, loadJson, type RequestOptions, UrlProvider } from '@qv/core';
import {
  BASE_URL_KEY_PRODUCT_SEARCH,
  type HeaderConfig,
  PAGE_SIZE_ORGANIC_SEARCH,
  type QueryData,
  type QueryParams,
} from '../query/query-data';
import type { FetchStrategy } from './strategies';

const defaultsValues = { maxNumberOfProducts: PAGE_SIZE_ORGANIC_SEARCH, sort: 'relevance' };

export const getCountryCode = () => getGlobalConfig().localeCountry.toLowerCase();

/**
 * The authorization mode stands after the caller's options, so they cannot replace it.
 */
export const askSearchService = (path: string, options?: RequestOptions, baseUrlKey = BASE_URL_KEY_PRODUCT_SEARCH) =>
  loadJson(`${UrlProvider.readUrl(baseUrlKey)}/${getCountryCode()}/${path}`, {
    ...options,
    authorizationMode: AuthorizationMode.none,
  });

function toParameters(queryData: QueryData): QueryParams {
  // Strategy, address key and search type are taken out here and so never become parameters; the
  // remaining selections pass unchanged. A field that is present but undefined replaces its
  // default and is then left out.
  const {
    currentPage = 0,
    query,
    sort,
    maxNumberOfProducts,
    searchStrategy,
    baseUrlKey,
    searchType,
    ...selections
  } = { ...defaultsValues, ...queryData };
  return {
    currentPage: String(currentPage),
    ...(query && { query }),
    ...(sort && { sort }),
    ...(maxNumberOfProducts && { pageSize: String(maxNumberOfProducts) }),
    ...selections,
  };
}

export function requestSearch(strategy: FetchStrategy, queryData: QueryData, headerConfig?: HeaderConfig) {
  // Parameters of the strategy come last and win over selections of the same name.
  const queryParams = { ...toParameters(queryData), ...strategy.spreadAbTestParameter?.() };
  return askSearchService(
    strategy.path,
    { queryParams, headers: strategy.getHeaders(headerConfig) },
    queryData.baseUrlKey,
  );
}
