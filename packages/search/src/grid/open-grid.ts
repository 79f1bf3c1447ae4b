/*
 * Opens the search behind a grid and returns the function that closes it again. Opening waits for
 * the user token, then creates the store, asks the providers for tiles, sends the first search,
 * subscribes the providers to the answers and only then shows the store. A query kept from a
 * former store lets the search go on with its filters instead of starting afresh.
 */
import { createLoader } from '@qv/core';
import { getTileProviders, getUserTokenAsync, type ProductSearchGridProps, type SearchType } from '@qv/integration';
import { initInitialQuery } from '../query/initial-query';
import { type QueryData, STRATEGY_PRODUCT_SEARCH_STATIC } from '../query/query-data';
import { removeAllRelatedTags } from '../query/related-tags-store';
import { addTags, getSearchTypeTag, TAG_PRESENTATION_GRID } from '../query/search-tags';
import {
  createProductSearchStore,
  type ProductSearchStoreApi,
  subscribeProductSearchStore,
} from '../results/search-stores';
import type { OpenStore } from '../results/use-own-store';
import { createGridInteractionMethods } from './grid-interactions';
import { forgetMixedCount } from './mixed-count';
import { type Grid, loadProviderTiles, tellProviders } from './tell-providers';

interface GridSetup extends Grid, ProductSearchGridProps {
  searchType: SearchType;
}

function startSearch(grid: GridSetup, userToken?: string, keptQuery?: QueryData): ProductSearchStoreApi {
  const { queryKey, query, queryParams, searchType, cached, tags: ownTags = [] } = grid;
  const searchStrategy = cached ? STRATEGY_PRODUCT_SEARCH_STATIC : undefined;
  const initial = initInitialQuery({ query, queryParams, searchType, userToken, searchStrategy });
  const initialQueryData = initial.queryData;
  // A kept query keeps filters and sort but begins at page 0, because the new store has no earlier
  // pages. The strategy is taken from the grid as it is opened now.
  const queryData = keptQuery
    ? { ...keptQuery, currentPage: 0, searchStrategy: initialQueryData.searchStrategy }
    : initialQueryData;
  const headerConfig = addTags({ ...initial, tags: [TAG_PRESENTATION_GRID, getSearchTypeTag(searchType), ...ownTags] });

  const store = createProductSearchStore({
    queryKey,
    queryData,
    initialQueryData,
    headerConfig,
    ...createGridInteractionMethods(grid),
  });
  // On a first opening the third argument is undefined; with a kept query the providers are told
  // to start over at page 0.
  loadProviderTiles(grid, queryData, keptQuery && { currentPage: 0, reset: true });
  store.getState().search({ queryData, headerConfig });
  return store;
}

/** Begins a grid's search as soon as the token that personalises it is there. */
export const openGrid =
  (grid: GridSetup): OpenStore =>
  (show, keptQuery) => {
    const { queryKey } = grid;
    let store: ProductSearchStoreApi | undefined;
    let stopTellingProviders: (() => void) | undefined;

    const token = createLoader({
      load: getUserTokenAsync,
      onResult(userToken) {
        store = startSearch(grid, userToken ?? undefined, keptQuery);
        // Before the grid follows the store: a provider knows an answer by the time that its tiles are asked for.
        stopTellingProviders = subscribeProductSearchStore({
          queryKey,
          callback: ({ productSearchResponse }) =>
            tellProviders(getTileProviders(), provider =>
              provider.onSearchResultChanged?.({ queryKey, searchResult: productSearchResponse?.data }),
            ),
        });
        show(store);
      },
    });

    // With a kept query it is still the same search, so its added words and its mixed count stay.
    if (!keptQuery) {
      removeAllRelatedTags(queryKey);
      forgetMixedCount(queryKey);
    }
    token.start();
    // A grid that closes before its token has come has neither store nor subscription yet, hence
    // the optional calls.
    return () => {
      token.stop();
      stopTellingProviders?.();
      store?.close();
    };
  };
