import { trackUserEvent } from '@qv/core';
import { trackSeen } from '@qv/integration';
import type { QueryData } from '../query/query-data';

interface Action {
  trackingID: string;
  payload?: unknown;
  useForPersonalization?: boolean;
}

/** An action that personalises the shop; all others go through the core's `trackUserEvent` and `trackSystemEvent`. */
export const trackUserAction = ({ trackingID, payload, useForPersonalization = true }: Action) =>
  trackUserEvent(trackingID, payload, { useForPersonalization });

export function shortenQueryDataByRemovingUnnecessaryForTracking(queryData: QueryData) {
  const { type, baseUrlKey, searchType, query, maxNumberOfProducts, currentPage, ...rest } = queryData;
  return rest;
}

interface Search {
  queryData: QueryData;
  currentPage: number;
  totalResults: number;
  /** Whether the customer has come back to results that were shown before. */
  backClick?: boolean;
}

/** Further pages are no new search, and aren't reported. */
export function trackSearch({ queryData, currentPage, totalResults, backClick = false }: Search) {
  if (currentPage !== 0) return;
  trackUserEvent('search', {
    term: queryData.query,
    queryData: shortenQueryDataByRemovingUnnecessaryForTracking(queryData),
    resultsDisplayed: totalResults,
    searchName: 'productSearch',
    searchType: queryData.searchType,
    backClick,
    version: '2.0',
  });
}

export const trackProductSeen = (gtins: readonly string[]) => trackSeen('productSeen', gtins);

interface Correction {
  originalQuery?: string;
  modifiedQuery?: string;
  correctionType?: string;
}

export const trackQueryCorrectionFeedback = ({ originalQuery, modifiedQuery, correctionType }: Correction) =>
  trackUserEvent('queryCorrectionFeedback', { searchType: 'product', originalQuery, modifiedQuery, correctionType });
