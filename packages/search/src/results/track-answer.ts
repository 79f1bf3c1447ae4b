import { EventTracker, trackSystemEvent } from '@qv/core';
import type { QueryData } from '../query/query-data';
import type { ProductSearchAnswer } from './search-answer';
import type { FoundProduct, ProductSearchResult } from './search-result';

export interface AnsweredSearch {
  queryData: QueryData;
  answer: ProductSearchAnswer;
  result: ProductSearchResult;
  isPersonal: boolean;
}

function trackAlgoliaAbTest({ abTestId, abTestVariantID }: ProductSearchAnswer) {
  if (!abTestId || !abTestVariantID) return;
  EventTracker.trackSystemAction('abTest', null, `ALGOLIA-${abTestId}_${abTestVariantID === 1 ? 'a' : 'b'}`);
}

function trackPersonalizedSearchProducts(products: readonly FoundProduct[]) {
  const personalized = products.filter(product => product.personalized === true).map(({ gtin }) => ({ gtin }));
  if (personalized.length > 0) trackSystemEvent('personalizedSearchProducts', personalized);
}

export function trackAnswer({ queryData, answer, result, isPersonal }: AnsweredSearch) {
  if (!isPersonal) return;
  trackAlgoliaAbTest(answer);
  if (result.relatedTags?.length)
    trackSystemEvent('relatedTagsReceived', { query: queryData.query, tags: result.relatedTags });
  trackPersonalizedSearchProducts(result.products);
}
