import {
  Error as AppError,
  ErrorCause,
  getFailureCode,
  isOnline as isNetworkAvailable,
  useGlobalConfig,
  useHasNetworkConnection,
  useSharedPages,
} from '@qv/core';
import { useLatest } from '@qv/design-system';
import { useCallback, useMemo } from 'react';
import type { Wob } from '../recommendation/recommendation';
import { listProducts } from './pages';
import { isRemoving, removeFromPages } from './removal';
import { getMyProducts } from './service';

export const MY_PRODUCTS_ERROR_GROUP = '60';

/** The host's codes for a request that never got to its service, with or without a network. */
const NOT_REACHED = ['-1', '903', '904'];

async function loadPage(page: number, localeCountry: string) {
  try {
    return await getMyProducts({ page, localeCountry });
  } catch (failure) {
    const isOffline = NOT_REACHED.includes(getFailureCode(failure) ?? '') && !(await isNetworkAvailable());
    throw isOffline ? new AppError(MY_PRODUCTS_ERROR_GROUP, ErrorCause.noNetwork) : failure;
  }
}

/** What the customer has bought, page by page; all views of it share the pages. */
export function useMyProducts({ customerId }: { customerId?: string }) {
  const localeCountry = useGlobalConfig()?.localeCountry ?? '';
  const key = { $brand: 'getMyProducts', localeCountry, customerId };
  const list = useSharedPages(localeCountry ? key : undefined, page => loadPage(page, localeCountry), {
    isLastPage: page => page.isLastPage,
    reloadOnReturn: true,
  });
  const { data: pages, error, isLoading, reload } = list;
  const [isConnected] = useHasNetworkConnection();

  // Rows keep the function of their first drawing.
  const latest = useLatest({ key, list });
  const removeProduct = useCallback(
    (wob: Wob) => removeFromPages(latest.current.key, wob, latest.current.list),
    [latest],
  );

  return {
    myProductsListItems: useMemo(() => listProducts(pages ?? []), [pages]),
    /** An empty list is an answer too, and stays when it can't be asked for again. */
    isKnown: pages !== undefined,
    isOnline: (error as { cause?: unknown } | undefined)?.cause !== ErrorCause.noNetwork,
    error,
    isLoading,
    isValidating: list.isFetching,
    reloadData: reload,
    async loadMoreData() {
      if (list.hasMore && !isRemoving()) await list.loadMore();
    },
    removeProduct,
    /** Finds a loss of the network that the host didn't report: the load that then fails brings it to the screen. */
    async offlineHandler() {
      if (isConnected && !(await isNetworkAvailable())) await reload();
    },
  };
}

export type MyProducts = ReturnType<typeof useMyProducts>;
