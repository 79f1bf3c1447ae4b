import type { SearchType } from '@qv/integration';

export const BASE_URL_KEY_PRODUCT_SEARCH = 'product-search';

export const STRATEGY_PRODUCT_SEARCH = 'product-search';
export const STRATEGY_PRODUCT_SEARCH_STATIC = 'product-search-static';
export const STRATEGY_PRODUCT_SORTS = 'product-sorts';
export const STRATEGY_PRODUCT_SORTS_EDITORIAL = 'product-sorts-editorial';

export const PAGE_SIZE_ORGANIC_SEARCH = 24;
export const PAGE_SIZE_EDITORIAL_SEARCH = 24;

export type QueryValue = string | number | boolean | readonly string[];

/** Fields of a query that go to the service. Their keys can come from links: read own properties only. */
export type QueryParams = Readonly<Record<string, QueryValue | undefined>>;

/** One product search, with the selections under the keys of their facets. Every change makes a new record. */
export interface QueryData extends QueryParams {
  readonly searchStrategy: string;
  readonly baseUrlKey: string;
  readonly searchType?: SearchType;
  readonly query?: string;
  /** The size of a page. */
  readonly maxNumberOfProducts?: number;
  /** From 0. */
  readonly currentPage?: number;
  readonly sort?: string;
}

export interface HeaderConfig {
  userToken?: string;
  tags?: readonly string[];
}
