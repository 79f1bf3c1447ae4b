import { ConnectionCover, useHasNetworkConnection, useOpenedScreen } from '@qv/core';
import { getTileProvidersFor, type ProductSearchGridProps, SearchType } from '@qv/integration';
import { useEffect, useState } from 'react';
import { getGridType } from '../query/grid-type';
import { getGridQueryKey, QueryKeyContext } from '../query/query-key';
import { toQueryParams } from '../query/query-params';
import { removeAllRelatedTags } from '../query/related-tags-store';
import { SearchErrorHint } from '../results/search-error-hint';
import { useOwnStore } from '../results/use-own-store';
import { openGrid } from './open-grid';
import { ProductGrid } from './product-grid';
import { tellProviders } from './tell-providers';

function Search({ searchType = SearchType.search, ...search }: ProductSearchGridProps & { queryKey: string }) {
  const { queryKey, query, queryParams, onNoResults } = search;
  const gridType = getGridType(searchType, { query, ...toQueryParams(queryParams) });
  const [modules, setModules] = useState(search.modules);
  const {
    data,
    error,
    isLoading = false,
    retry,
  } = useOwnStore(openGrid({ ...search, searchType, gridType, onModules: setModules }));
  // Asked beside the search, so that its answer needn't wait for the host once more.
  const connection = useHasNetworkConnection();

  useEffect(
    () => () => {
      removeAllRelatedTags(queryKey);
      tellProviders(getTileProvidersFor(gridType), provider => provider.onUnmountProductSearchGrid?.(queryKey));
    },
    [gridType, queryKey],
  );

  if (error) return <SearchErrorHint error={error} onPress={retry} />;
  if (!data) return null;
  return (
    <ConnectionCover connection={connection}>
      <QueryKeyContext value={queryKey}>
        <ProductGrid result={data} {...{ isLoading, searchType, gridType, modules, onNoResults }} />
      </QueryKeyContext>
    </ConnectionCover>
  );
}

/** Searches, and shows the products in a grid. */
export function ProductGridInitializer(search: ProductSearchGridProps) {
  // A link may write a barcode as a number.
  const query = search.query?.toString();
  const queryKey = getGridQueryKey(useOpenedScreen().tag, query, search.queryParams);
  return <Search key={queryKey} {...search} {...{ queryKey, query }} />;
}
