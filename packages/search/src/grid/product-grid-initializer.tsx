/*
 * Turns the properties of a search into a grid on the screen. `ProductGridInitializer` derives the
 * query key, `Search` opens the store under that key and collects banners and connection, and
 * `Results` chooses between grid, error and nothing. The key also identifies the component, so
 * another query gets a new `Search` with its own store and state.
 */
import { ConnectionCover, useHasNetworkConnection, useOpenedScreen, useToggleState } from '@qv/core';
import { getTileProvidersFor, type ProductSearchGridProps, SearchType } from '@qv/integration';
import { type ComponentProps, useEffect, useRef } from 'react';
import { getGridType } from '../query/grid-type';
import { getGridQueryKey, QueryKeyContext } from '../query/query-key';
import { toQueryParams } from '../query/query-params';
import { removeAllRelatedTags } from '../query/related-tags-store';
import { SearchErrorHint } from '../results/search-error-hint';
import { useOwnStore } from '../results/use-own-store';
import { openGrid } from './open-grid';
import { ProductGrid } from './product-grid';
import { tellProviders } from './tell-providers';
import { useModules } from './use-modules';

type ResultsProps = ReturnType<typeof useOwnStore> &
  Omit<ComponentProps<typeof ProductGrid>, 'result' | 'isLoading' | 'filterLayer'> & {
    connection: ComponentProps<typeof ConnectionCover>['connection'];
  };

/** A failure takes the place of the results. It doesn't take open filters away: then it shows when these are closed. */
function Results({ data, former, error, retry, isLoading = false, connection, ...grid }: ResultsProps) {
  // The state lives here and not in the grid, because it decides whether the grid stays mounted
  // after a failure.
  const filterLayer = useToggleState(false);
  const [isFilterLayerOpen] = filterLayer;
  // Without data, the former results stand in only while the filters are open; closing them lets
  // the error through.
  const result = data ?? (isFilterLayerOpen ? former : undefined);
  if (!result) return error && <SearchErrorHint error={error} onPress={retry} />;
  return (
    <ConnectionCover connection={connection}>
      <ProductGrid {...grid} {...{ result, isLoading, filterLayer }} />
    </ConnectionCover>
  );
}

function Search({ searchType = SearchType.search, ...search }: ProductSearchGridProps & { queryKey: string }) {
  const { queryKey, query, queryParams, onNoResults } = search;
  const gridType = getGridType(searchType, { query, ...toQueryParams(queryParams) });
  // One ref is shared by the loading of banners and the grid; a change to it draws nothing anew.
  const isAtTop = useRef(true);
  const modules = useModules(search, isAtTop);
  const answer = useOwnStore(openGrid({ ...search, searchType, gridType }));
  // Asked beside the search, so that its answer needn't wait for the host once more.
  const connection = useHasNetworkConnection();

  // The effect only cleans up: when the grid goes, or when its type or key changes, but not at an
  // ordinary redraw.
  useEffect(
    () => () => {
      removeAllRelatedTags(queryKey);
      tellProviders(getTileProvidersFor(gridType), provider => provider.onUnmountProductSearchGrid?.(queryKey));
    },
    [gridType, queryKey],
  );

  if (!answer.data && !answer.error) return null;
  return (
    <QueryKeyContext value={queryKey}>
      <Results {...answer} {...{ connection, searchType, gridType, modules, isAtTop, onNoResults }} />
    </QueryKeyContext>
  );
}

/** Searches, and shows the products in a grid. */
export function ProductGridInitializer(search: ProductSearchGridProps) {
  // A link may write a barcode as a number.
  const query = search.query?.toString();
  const queryKey = getGridQueryKey(useOpenedScreen().tag, query, search.queryParams);
  // The later spread wins, so `Search` gets the query as text even if the link gave a number.
  return <Search key={queryKey} {...search} {...{ queryKey, query }} />;
}
