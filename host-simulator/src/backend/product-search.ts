/*
 * Maps the product search routes to the functions that answer them, handing each the country and
 * the query through inCountry.
 */
import type { Routes, ServiceRequest } from './routes';
import { getNavigation } from './search/categories';
import { guide } from './search/guided-search';
import { search, searchPersonally } from './search/search';
import { getSorts } from './search/sorts';

/**
 * Turns a function of country and query into a request handler. A path without a country counts as
 * 'de'. The sorts routes take only the country and fix the default order themselves.
 */
const inCountry =
  (answer: (country: string, parameters: URLSearchParams) => unknown) =>
  ({ params: { country = 'de' }, query }: ServiceRequest) =>
    answer(country, query);

/** Searches, filters and sorts the sample assortment; search/README.md names the queries worth trying. */
export const productSearchService = (): Routes => ({
  'GET /product-search/:country/search': inCountry(searchPersonally),
  'GET /product-search/:country/search/static': inCountry(search),
  'GET /product-search/:country/sorts': inCountry(country => getSorts(country, 'relevance')),
  'GET /product-search/:country/sorts/editorial': inCountry(country => getSorts(country, 'editorial_relevance')),
  'GET /product-search/:country/guided-search': inCountry(guide),
  'GET /product-search/:country/navigationcategories': inCountry(getNavigation),
});
