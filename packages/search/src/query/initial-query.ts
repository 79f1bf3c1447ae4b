/*
 * Builds the first query of a product search and, where one applies, the header configuration with
 * the user's token. Editorial searches go one way, with a random share made personal; the others
 * go another, where a text with keys is first taken apart. Both ways pass foreign parameters
 * through toQueryParams before they are merged.
 */
import { SearchType } from '@qv/integration';
import { readKeyedQuery } from './keyed-query';
import {
  BASE_URL_KEY_PRODUCT_SEARCH,
  type HeaderConfig,
  PAGE_SIZE_EDITORIAL_SEARCH,
  PAGE_SIZE_ORGANIC_SEARCH,
  type QueryData,
  type QueryParams,
  STRATEGY_PRODUCT_SEARCH,
  STRATEGY_PRODUCT_SEARCH_STATIC,
} from './query-data';
import { toQueryParams } from './query-params';

/** Of editorial searches; the others are answered from the service's cache. */
const PERSONAL_SHARE = 5 / 100;

interface QuerySource {
  query?: string;
  queryParams?: object;
  searchType?: SearchType;
  /** Counts for editorial searches only. */
  maxNumberOfProducts?: number;
  userToken?: string;
  /** Counts for all but editorial searches. */
  searchStrategy?: string;
}

interface InitialQuery {
  queryData: QueryData;
  headerConfig?: HeaderConfig;
}

/**
 * The order of the fields decides who wins: a query among the parameters replaces the plain one,
 * while page size, base URL key and search type come last and can't be replaced. The strategy may
 * stand before the parameters because toQueryParams drops that key.
 */
const initSearchQuery = ({ query, queryParams, searchType, userToken, searchStrategy }: QuerySource): InitialQuery => ({
  queryData: {
    searchStrategy: searchStrategy ?? STRATEGY_PRODUCT_SEARCH,
    query,
    ...toQueryParams(queryParams),
    maxNumberOfProducts: PAGE_SIZE_ORGANIC_SEARCH,
    baseUrlKey: BASE_URL_KEY_PRODUCT_SEARCH,
    searchType,
  },
  headerConfig: { userToken },
});

/**
 * With a token, about one draw in twenty falls below 0.05 and is personal. In the other case the
 * token is left out along with the whole header configuration.
 */
function initSearchConfigWithSampling(
  userToken: string | undefined,
  query: QueryParams & Pick<QueryData, 'baseUrlKey'>,
): InitialQuery {
  return userToken && Math.random() < PERSONAL_SHARE
    ? { queryData: { ...query, searchStrategy: STRATEGY_PRODUCT_SEARCH }, headerConfig: { userToken } }
    : { queryData: { ...query, searchStrategy: STRATEGY_PRODUCT_SEARCH_STATIC } };
}

function initEditorialQuery({
  query,
  queryParams,
  searchType,
  userToken,
  maxNumberOfProducts,
}: QuerySource): InitialQuery {
  const params = toQueryParams(queryParams);
  return initSearchConfigWithSampling(userToken, {
    query,
    ...params,
    maxNumberOfProducts: maxNumberOfProducts ?? PAGE_SIZE_EDITORIAL_SEARCH,
    sort: String(params.sort || 'editorial_relevance'),
    baseUrlKey: BASE_URL_KEY_PRODUCT_SEARCH,
    searchType,
  });
}

/** The query that a grid or slider begins with. A text with keys, as links have them, stands for the whole query. */
export function initInitialQuery(source: QuerySource): InitialQuery {
  // Returns before keys are read, so the text of an editorial search stays as it is.
  if (source.searchType === SearchType.editorial) return initEditorialQuery(source);
  const queryParams = readKeyedQuery(source.query);
  // The parsed parameters replace the given ones instead of joining them. The query is cleared so
  // that the raw text isn't searched for; a "queryTerms=" segment sets it again through the
  // parameters.
  return initSearchQuery(queryParams ? { ...source, query: undefined, queryParams } : source);
}
