/*
 * Draws a search result as a list of tiles, with a filter button above it and the filter dialog
 * when that is open. The result comes in as a prop, while the current and the initial query data
 * are read from the search store; mixin turns the result into tiles and a count, and MixedTiles
 * draws them. The component keeps no products of its own: loading more, refreshing and fetching
 * filter data are all asked of the store under the same query key. Hooks on the side report
 * modules, empty results and render times.
 */
import { FilterBarButton, trackUserEvent, type useToggleState } from '@qv/core';
import { theme } from '@qv/design-system';
import {
  type ComposingModuleConfig,
  type GridType,
  type SearchType,
  STORE_AVAILABILITY_FILTER_KEY,
} from '@qv/integration';
import { type RefObject, useEffect, useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { ProductFilterScreen } from '../filters/product-filter-screen';
import { findsSameProducts, getAllSelectedFacetsKeys } from '../filters/selection';
import { withoutFilters } from '../filters/working-query';
import { isFullTextSearch } from '../query/grid-type';
import { useQueryKey } from '../query/query-key';
import type { ProductSearchResult } from '../results/search-result';
import { getProductSearchStore, useProductSearchStore } from '../results/search-stores';
import { getSorts, getSortsEditorial } from '../sorts/sorts';
import { t } from '../texts/results/translations';
import { TrackProductFilterChange } from '../tracking/filter-changes';
import { GridHeader } from './grid-header';
import { useModulesReport, useNoResultsReport, useReturnReport } from './grid-reports';
import { updateProductsCount } from './mixed-count';
import { MixedTiles } from './mixed-tiles';
import { mixin } from './mixin';
import { useRenderTimes } from './render-times';
import type { Row } from './rows';
import { useIsSustainabilitySelected } from './sustainability-hint';
import { useUpdateOnExternalStoreChange } from './use-provider-changes';

interface ProductGridProps {
  result: ProductSearchResult;
  isLoading: boolean;
  searchType: SearchType;
  gridType?: GridType;
  modules?: readonly ComposingModuleConfig[];
  /**
   * Held by the caller, as a tuple in this order: whether the dialog is open, how to show it, how
   * to hide it.
   */
  filterLayer: ReturnType<typeof useToggleState>;
  /** Told by the list. */
  isAtTop: RefObject<boolean>;
  onNoResults?: () => void;
}

/** The answer of a search as tiles, with the controls that narrow it. */
export function ProductGrid({
  result,
  isLoading,
  searchType,
  gridType,
  modules,
  filterLayer,
  isAtTop,
  onNoResults,
}: ProductGridProps) {
  const { products, facets, pagination } = result;
  const queryKey = useQueryKey();
  const queryData = useProductSearchStore(state => state.queryData);
  const initialQueryData = useProductSearchStore(state => state.initialQueryData);
  const list = useRef<FlatList<Row>>(null);
  const [isFilterDialogOpen, showFilters, hideFilters] = filterLayer;
  const isFullText = isFullTextSearch(searchType);
  // Needs the same ref that MixedTiles gets below, since the measuring ends with that list's
  // layout. Pages numbered 10 and above start no tracker.
  useRenderTimes(list, searchType, pagination.currentPage);

  // An answer without products may lack the facets too. Then all counts that the customer could take back when it came.
  const isFilterActive =
    products.length > 0
      ? getAllSelectedFacetsKeys({ queryData, facets }).length > 0
      : !findsSameProducts(result.queryData, withoutFilters({ working: result.queryData, initial: initialQueryData }));
  const isSustainabilitySelected = useIsSustainabilitySelected(queryData, facets);
  // The availability key is looked up separately and counts for mixin alone: the filter bar and
  // the header go by isFilterActive.
  const isAnyFilterSelected = isFilterActive || Boolean(queryData[STORE_AVAILABILITY_FILTER_KEY]);

  useUpdateOnExternalStoreChange(queryKey);
  // Not memoized, so a redraw that a tile provider asks for through the hook above is enough to
  // compute the tiles anew.
  const { tiles, count } = mixin({ result, gridType, queryKey, isAnyFilterSelected });
  // Waits until after the drawing, and runs again when one of the four values changes. What
  // updateProductsCount returns goes to React as the effect's cleanup, so it must be nothing or a
  // function.
  useEffect(
    () => updateProductsCount({ queryKey, queryData, count, hasFacets: isFilterActive }),
    [queryKey, queryData, count, isFilterActive],
  );

  useNoResultsReport(queryKey, result, onNoResults);
  useModulesReport(queryKey, modules);
  useReturnReport({ queryKey, gridType }, result);

  function openFilterDialog() {
    // Without this a second press would load the filter data and track the opening again while the
    // dialog is already shown.
    if (isFilterDialogOpen) return;
    getProductSearchStore(queryKey).loadFilterData({ queryData });
    showFilters();
    trackUserEvent('openFilterDialog', {});
  }

  function closeFilterDialog() {
    // Goes back to the top however the dialog was left, even if no filter has changed.
    list.current?.scrollToOffset({ offset: 0 });
    hideFilters();
  }

  function loadMore() {
    // The list may call before an answer that has just arrived is drawn.
    const state = getProductSearchStore(queryKey);
    // Taken from the store and not from the result prop, whose pagination could still be that of
    // the page before. Without an answer nothing is loaded.
    const shown = state.productSearchResponse?.data;
    if (shown) state.loadMore(shown.pagination);
  }

  // Applies the query data of this drawing once more, unchanged, so the filters and sorting in it
  // survive a refresh.
  const onRefresh = () => getProductSearchStore(queryKey).applyQueryData({ updatedQueryData: queryData });

  return (
    <View style={styles.page}>
      <TrackProductFilterChange {...{ facets, queryData }} count={pagination.totalResults} />
      {isFilterDialogOpen && (
        <ProductFilterScreen closeDialog={closeFilterDialog} getSorts={isFullText ? getSorts : getSortsEditorial} />
      )}
      {(products.length > 0 || isFilterActive) && (
        <FilterBarButton
          isActive={isFilterActive}
          accessibilityLabel={t(`ruvo.filter.filter-bar-state.${isFilterActive ? 'active' : 'not-active'}`)}
          onButtonClick={openFilterDialog}
          style={styles.filterBar}
        />
      )}
      <MixedTiles
        flatListRef={list}
        header={
          <GridHeader
            {...{ result, modules, isLoading, isFilterActive, isSustainabilitySelected }}
            isFullTextSearch={isFullText}
          />
        }
        {...{ tiles, isLoading, isAtTop, loadMore, onRefresh }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.palette.backgroundPage.hex },
  // The host's view has no height of its own.
  filterBar: { height: 44 },
});
