/*
 * Reports an answered search. trackAnswer first renews the shared tracking metadata, then reports
 * the search with its pagination, and goes on to tests, related tags and personalized products for
 * a personal answer alone. The first call of updateTrackingMetadata also begins to follow the
 * shopper, which makes the store forget the last search when somebody else shops.
 */
import { EventTracker, once, trackSystemEvent } from '@qv/core';
import type { QueryData } from '../query/query-data';
import { trackSearch } from '../tracking/events';
import { forgetLastSearch, useProductSearchTrackingStore } from '../tracking/tracking-store';
import type { ProductSearchAnswer } from './search-answer';
import { getCountryCode } from './search-request';
import type { FoundProduct, ProductSearchResult } from './search-result';
import { onNewShopper } from './shopper';

export interface AnsweredSearch {
  queryData: QueryData;
  answer: ProductSearchAnswer;
  result: ProductSearchResult;
  isPersonal: boolean;
}

const randomBelow = (limit: number) => Math.floor(Math.random() * limit);

/** 32 hexadecimal digits; the 17th lies between 8 and b, as in a UUID. */
const generateSearchQueryID = () =>
  Array.from({ length: 32 }, (_, place) => (place === 16 ? 8 + randomBelow(4) : randomBelow(16)).toString(16)).join('');

/** What the next person buys, or somebody in another country, must not count for this search. */
const followShopper = once(() => onNewShopper(forgetLastSearch));

export function updateTrackingMetadata({ queryData, answer, isPersonal }: AnsweredSearch) {
  // Ahead of the write, so that no search is stored without a listener that can forget it.
  followShopper();
  // Country code 'de' without a sort gives the index 'de_product_relevance'; an empty sort counts
  // as none. Each call for an answer that isn't personal draws a new searchQueryID.
  useProductSearchTrackingStore.getState().updateMetadata({
    queryID: answer.queryID,
    query: queryData.query,
    index: `${getCountryCode()}_product_${queryData.sort || 'relevance'}`,
    allCategoriesId: queryData['allCategories.id'],
    searchType: queryData.searchType,
    searchQueryID: isPersonal ? undefined : generateSearchQueryID(),
  });
}

function trackAlgoliaAbTest({ abTestId, abTestVariantID }: ProductSearchAnswer) {
  // A missing or zero ID reports nothing. Test 7 with variant 1 becomes 'ALGOLIA-7_a'; another
  // variant ends in '_b'.
  if (!abTestId || !abTestVariantID) return;
  EventTracker.trackSystemAction('abTest', null, `ALGOLIA-${abTestId}_${abTestVariantID === 1 ? 'a' : 'b'}`);
}

function trackPersonalizedSearchProducts(products: readonly FoundProduct[]) {
  // Nothing but the gtin of each product goes into the event.
  const personalized = products.filter(product => product.personalized === true).map(({ gtin }) => ({ gtin }));
  if (personalized.length > 0) trackSystemEvent('personalizedSearchProducts', personalized);
}

export function trackAnswer(answered: AnsweredSearch) {
  const { queryData, answer, result, isPersonal } = answered;
  updateTrackingMetadata(answered);
  trackSearch({ queryData, ...result.pagination });
  if (!isPersonal) return;
  trackAlgoliaAbTest(answer);
  if (result.relatedTags?.length)
    trackSystemEvent('relatedTagsReceived', { query: queryData.query, tags: result.relatedTags });
  trackPersonalizedSearchProducts(result.products);
}
