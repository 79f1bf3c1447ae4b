/*
 * Finds the entries for a query and turns them into a page of products with counts and filters.
 * find chooses by words alone; answer then checks the delivery wish, filters, sorts, cuts out the
 * page and counts the facets. Both exported searches go through these two, and the personal one
 * adds what the app says about the query itself.
 */
import { getCouponCodes } from '../coupons/offers';
import { getSearchProduct } from '../products/records';
import { checkDelivery } from './delivery';
import { type Entry, findEntries, simplify } from './entries';
import { applyFilters, countFacets } from './filters';
import { sortEntries } from './sorts';

/** What the shop offers in place of things it doesn't sell, and the key of the text that says so. */
const substitutes = new Map([
  ['parfum', { query: 'deo', message: 'user.message.not-listed' }],
  ['badeol', { query: 'badezusatz', message: 'user.message.delisted' }],
]);

/** Offered as further words wherever they narrow a result. */
const TAGS = ['fest', 'sensitiv', 'locken', 'volumen', 'kamille', 'hafer', 'aloe', 'minze', 'kinder', 'recycling'];

interface Found {
  entries: readonly Entry[];
  userData?: string[];
  modifiedQuery?: string;
}

/** A query without a hit loses words from its end until it has one. */
function find(country: string, query: string): Found {
  // The whole query must match, simplified: "Badeöl" becomes "badeol" and is replaced, but with a
  // second word it is searched as it stands.
  const substitute = substitutes.get(simplify(query));
  if (substitute)
    return { entries: findEntries(country, substitute.query), userData: ['user.hint.no-results', substitute.message] };
  // An empty query splits into one empty word, which every text contains, so it finds the whole
  // assortment.
  const words = query.split(/\s+/);
  // "shampoo xyz" finds nothing with two words, then hits with "shampoo" and marks "xyz" as
  // dropped. The first word is never skipped.
  for (let length = words.length; length > 0; length--) {
    const [kept, dropped] = [words.slice(0, length).join(' '), words.slice(length).join(' ')];
    const entries = findEntries(country, kept);
    if (entries.length > 0) return { entries, modifiedQuery: dropped ? `${kept} <em>${dropped}</em>` : undefined };
  }
  return { entries: [] };
}

/**
 * A tag that no entry has would find nothing, and one that all have would narrow nothing.
 */
export const findRelatedTags = (entries: readonly Entry[]) =>
  TAGS.filter(
    tag => entries.some(({ text }) => text.includes(tag)) && !entries.every(({ text }) => text.includes(tag)),
  );

function answer(found: readonly Entry[], country: string, parameters: URLSearchParams) {
  // The wish is tested on the filtered hits, but applied below to all that was found, because
  // countFacets needs the entries that a filter's own selection would hide.
  const { isWanted, ...delivery } = checkDelivery(applyFilters(found, parameters), parameters);
  const available = found.filter(isWanted);
  const hits = sortEntries(applyFilters(available, parameters), parameters.get('sort') ?? '');
  // Pages count from 0: page 1 of size 3 takes the hits at index 3 to 5.
  const currentPage = Number(parameters.get('currentPage')) || 0;
  const pageSize = Number(parameters.get('pageSize')) || 24;
  const articles = hits.slice(currentPage * pageSize, (currentPage + 1) * pageSize).map(({ article }) => article);
  return {
    products: articles.map(article => ({
      ...getSearchProduct(article, country.toUpperCase()),
      context: { couponing: { couponCodes: getCouponCodes(article) } },
    })),
    additionalData: { couponCodes: [...new Set(articles.flatMap(getCouponCodes))] },
    currentPage,
    pageSize,
    totalPages: Math.ceil(hits.length / pageSize),
    count: hits.length,
    facets: countFacets(available, parameters, country),
    ...delivery,
  };
}

const readQuery = (parameters: URLSearchParams) => parameters.get('query')?.trim() ?? '';

/** Finds what the personal search finds, so that the filters promise the right count. */
export const search = (country: string, parameters: URLSearchParams) =>
  answer(find(country, readQuery(parameters)).entries, country, parameters);

export function searchPersonally(country: string, parameters: URLSearchParams) {
  const query = readQuery(parameters);
  const { entries, userData, modifiedQuery } = find(country, query);
  return {
    ...answer(entries, country, parameters),
    userData,
    modifiedQuery,
    relatedTags: query && !userData && !modifiedQuery ? findRelatedTags(entries) : [],
    queryID: `search-${country}-${encodeURIComponent(query)}`,
  };
}
