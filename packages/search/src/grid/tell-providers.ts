/*
 * Passes calls on to tile providers and logs their failures with the tile type. Nothing here waits
 * for a provider, so callers go on before any tiles have loaded.
 */
import { createLogger } from '@qv/core';
import { type GridType, getTileProvidersFor, type TileProvider, type TilesRequest } from '@qv/integration';
import { productSearchErrorContext } from '../error-context';
import type { QueryData } from '../query/query-data';

export const createSearchLogger = () =>
  createLogger(productSearchErrorContext.team, productSearchErrorContext['qv-costcenter']);

/** A provider that fails, at once or later, costs only its own tiles. */
export function tellProviders(providers: readonly TileProvider[], tell: (provider: TileProvider) => unknown) {
  for (const provider of providers) {
    // A throw inside the executor rejects the promise, and resolve adopts a promise that tell
    // returns, so one catch serves both kinds of failure.
    new Promise(resolve => {
      resolve(tell(provider));
    }).catch(error => createSearchLogger().error(String(error), 'tileProvider', { tileType: provider.type }));
  }
}

export interface Grid {
  queryKey: string;
  gridType?: GridType;
}

export function loadProviderTiles(
  { queryKey, gridType }: Grid,
  { query, sort, 'allCategories.id': categories }: QueryData,
  paging?: Pick<TilesRequest, 'currentPage' | 'reset'>,
) {
  if (!gridType) return;
  // Only a request without paging keeps a list: ['a', 'b'] then stays as it is, but becomes 'a,b'
  // with paging.
  const allCategoriesId = Array.isArray(categories) && !paging ? categories : categories?.toString();
  const request = { queryKey, query, allCategoriesId, sort, gridType, ...paging };
  tellProviders(getTileProvidersFor(gridType), provider => provider.loadTilesData(request));
}
