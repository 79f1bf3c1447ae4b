/*
 * Supplies the two store methods that start a new search from the grid: applying a changed query
 * and loading the next page. Both build a full query and pass it to one function, which updates
 * the store, searches and then asks the tile providers for their tiles.
 */
import type { ProductSearchStore, SearchRequest } from '../results/search-state';
import { getProductSearchStoreApi } from '../results/search-stores';
import { type Grid, loadProviderTiles } from './tell-providers';

type Interaction = Omit<SearchRequest, 'headerConfig'> & { tags?: readonly string[] };

export function createGridInteractionMethods(grid: Grid): Pick<ProductSearchStore, 'applyQueryData' | 'loadMore'> {
  // Looked up at each call; if the grid has no store, both methods do nothing.
  const getState = () => getProductSearchStoreApi(grid.queryKey)?.getState();

  function executeGridInteraction({ tags = [], ...request }: Interaction) {
    const state = getState();
    if (!state) return;
    const { queryData, concatProducts } = request;
    const { headerConfig } = state;
    state.updateQueryData(queryData);
    state.search({ ...request, headerConfig: { ...headerConfig, tags: [...(headerConfig.tags ?? []), ...tags] } });
    loadProviderTiles(grid, queryData, { currentPage: queryData.currentPage, reset: !concatProducts });
  }

  return {
    // A changed query starts again at page 0, whatever page it carried.
    applyQueryData: ({ updatedQueryData, ...options }) =>
      executeGridInteraction({ ...options, queryData: { ...updatedQueryData, currentPage: 0 } }),

    // Pages count from 0: with 3 pages in total, page 2 is the last, since 2 + 1 reaches 3.
    loadMore({ currentPage, totalPages }) {
      const state = getState();
      // While another query is on its way, the pages that are shown have no next one.
      if (!state || state.isSearching() || currentPage + 1 >= totalPages) return;
      executeGridInteraction({
        queryData: { ...state.queryData, currentPage: currentPage + 1 },
        shouldSetLoadingState: true,
        concatProducts: true,
      });
    },
  };
}
