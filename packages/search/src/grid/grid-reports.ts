/*
 * Holds the hooks through which a grid reports empty results, displayed modules and the customer's
 * return. They read the query from the store at the moment of the report, so a changed query alone
 * triggers none of them. What triggers them is a new list of products, a new list of modules or a
 * lifecycle event.
 */
import { trackUserEvent, useLifecycle } from '@qv/core';
import { type ComposingModuleConfig, getTileProvidersFor } from '@qv/integration';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';
import { findsSameProducts } from '../filters/selection';
import type { ProductSearchResult } from '../results/search-result';
import { getProductSearchStore } from '../results/search-stores';
import { trackSearch } from '../tracking/events';
import { type Grid, tellProviders } from './tell-providers';

/** Once for each empty answer: until the next one arrives it stays on screen under a query that isn't its own. */
export function useNoResultsReport(queryKey: string, { products }: ProductSearchResult, onNoResults?: () => void) {
  // As an effect event it sees the latest `onNoResults` without making the effect depend on it; a
  // new callback causes no second report.
  const report = useEffectEvent(() => {
    const { queryData, initialQueryData, isSearching } = getProductSearchStore(queryKey);
    if (isSearching()) return;
    if (findsSameProducts(queryData, initialQueryData)) onNoResults?.();
    trackUserEvent('noProductsFound', { query: queryData.query, queryData });
  });
  // Compares the list by identity, so a second empty answer with its own array is reported again.
  useEffect(() => {
    if (products.length === 0) report();
  }, [products]);
}

const trackSearchResultPageModulesDisplayed = (term: string | undefined, modulesCount: number) =>
  trackUserEvent('searchResultPageModulesDisplayed', { term, modulesCount, source: 'guided-search-modules' });

export function useModulesReport(queryKey: string, modules?: readonly ComposingModuleConfig[]) {
  useEffect(() => {
    // Uses the text the grid began with, not the one the customer may have entered since.
    const { query } = getProductSearchStore(queryKey).initialQueryData;
    if (modules?.length) trackSearchResultPageModulesDisplayed(query, modules.length);
  }, [queryKey, modules]);
}

/** Tells when the customer has come back to the results; on Android the first showing counts as well. */
export function useReturnReport({ queryKey, gridType }: Grid, { pagination }: ProductSearchResult) {
  // Starts as true everywhere but on Android, so there the first event is reported and elsewhere
  // it only clears the flag.
  const skipsNext = useRef(Platform.OS !== 'android');
  useLifecycle(() => {
    if (!skipsNext.current) {
      trackSearch({ queryData: getProductSearchStore(queryKey).queryData, ...pagination, backClick: true });
      tellProviders(getTileProvidersFor(gridType), provider => provider.onProductSearchGridDidAppear?.());
    }
    skipsNext.current = false;
  });
}
