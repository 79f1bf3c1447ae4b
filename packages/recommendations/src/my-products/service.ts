/*
 * Talks to the service that holds the customer's bought products: one call loads a page, the other
 * takes an article off. Page answers are turned into recommendation items that carry the tracking
 * details of this list.
 */
import { AuthorizationMode, getGlobalConfig, safeFetch, UrlProvider, withQuery } from '@qv/core';
import {
  mapJsonToRecommendations,
  RECO_TRACKING_PAGE_TYPE_MY_PRODUCTS,
  RecoBusinessTypes,
  type RecommendationItem,
  type RecommendedArticle,
  type Wob,
} from '../recommendation/recommendation';
import { loadRecommendations } from '../service/requests';

/**
 * Removals also cut the held pages by this size, so it has to be the size that pages are requested
 * with.
 */
export const PAGE_SIZE = 10;

export interface MyProductsPage {
  products: RecommendationItem[];
  isLastPage: boolean;
  totalResults: number;
}

interface PageAnswer {
  content?: RecommendedArticle[];
  lastPage?: boolean;
  totalResults?: number;
}

interface PageQuery {
  /** The first is 0. */
  page: number;
  localeCountry: string;
  size?: number;
}

/**
 * The country is lower-cased for the path: `DE` gives `/public/de`.
 */
const getAddress = (country: string, path: string) =>
  `${UrlProvider.readUrl('my-products-api')}/public/${encodeURIComponent(country.toLowerCase())}${path}`;

/** One page of what the customer has bought. */
export async function getMyProducts({ page, localeCountry, size = PAGE_SIZE }: PageQuery): Promise<MyProductsPage> {
  const url = withQuery(getAddress(localeCountry, '/recommendations/supplyreco'), { size, page });
  const answer = await loadRecommendations<PageAnswer>(url, { authorizationMode: AuthorizationMode.enforce });
  // A missing answer becomes an empty page. Its `lastPage` is undefined too, so it counts as the
  // last and loading ends there.
  const { content = [], lastPage, totalResults = 0 } = answer ?? {};
  const products = mapJsonToRecommendations(content, {
    businessType: RecoBusinessTypes.SUPPLY_RECOMMENDATION,
    pageType: RECO_TRACKING_PAGE_TYPE_MY_PRODUCTS,
  });
  // Without the flag the list would go on asking for empty pages.
  return { products, isLastPage: lastPage ?? products.length === 0, totalResults };
}

/** Takes an article off the list for good. */
export const ignoreProduct = (wob: Wob) =>
  safeFetch(getAddress(getGlobalConfig().localeCountry, '/ignore-legacy'), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ wob }),
  });
