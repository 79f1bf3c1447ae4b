import {
  NoNetworkAvailableError,
  onNetworkAvailable,
  rememberSession,
  useReloadOnReturn,
  useSessionKey,
} from '@qv/core';
import { useTenantContext } from '@qv/order-history';
import { useEffect, useMemo } from 'react';
import { createStore, useStore } from 'zustand';
import {
  convertToSpecificModel,
  fetchPurchases,
  type PurchaseEntry,
  type PurchaseHistoryResponse,
  type SurveyLinks,
} from './purchases';

/** Which source failed; "both" is also every failure of the call itself. */
export type PurchaseHistoryErrorKind = 'both' | 'eBon' | 'orderHistory' | 'noNetwork' | undefined;

interface ListState {
  purchases: SurveyLinks & { purchaseHistoryItems: PurchaseEntry[]; hasMoreElements: boolean };
  /** When the oldest purchase so far was placed, as the service wrote it. */
  cursor?: string;
  pageCount: number;
  /** When the first page was asked for. */
  loadedAt?: number;
  error?: PurchaseHistoryErrorKind;
  loading: boolean;
}

const nothingYet: ListState = {
  purchases: { purchaseHistoryItems: [], hasMoreElements: false },
  pageCount: 0,
  loading: true,
};

function findFailedSource({ ebonFailed, orderHistoryFailed }: PurchaseHistoryResponse): PurchaseHistoryErrorKind {
  if (ebonFailed) return orderHistoryFailed ? 'both' : 'eBon';
  return orderHistoryFailed ? 'orderHistory' : undefined;
}

async function withNextPage(backendUrl: string, held: ListState): Promise<ListState> {
  const { purchases, cursor, pageCount, loadedAt = Date.now() } = held;
  try {
    const page = await fetchPurchases(backendUrl, cursor);
    const { purchaseHistoryItems: items, hasMoreElements, ebonSurveyLink, orderHistorySurveyLink } = page;
    const purchaseHistoryItems = [...purchases.purchaseHistoryItems, ...convertToSpecificModel(items)];
    return {
      purchases: { purchaseHistoryItems, hasMoreElements, ebonSurveyLink, orderHistorySurveyLink },
      cursor: items.at(-1)?.dateTimePlaced ?? cursor,
      pageCount: pageCount + 1,
      loadedAt,
      error: findFailedSource(page),
      loading: false,
    };
  } catch (failure) {
    const error = failure instanceof NoNetworkAvailableError ? 'noNetwork' : 'both';
    return { ...held, error, loading: false };
  }
}

function createList(backendUrl: string) {
  const store = createStore(() => nothingYet);

  async function loadPageAfter(held: ListState) {
    const waiting = { ...held, error: undefined, loading: true };
    store.setState(waiting, true);
    const next = await withNextPage(backendUrl, held);
    // A page belongs to the list that waits for it, and a reload has put another in its place.
    if (store.getState() === waiting) store.setState(next, true);
  }

  return {
    store,
    reload: () => loadPageAfter(nothingYet),
    retry: () => loadPageAfter(store.getState()),
    /** Asks for all pages again behind the list, which stays if one of them fails. */
    async refresh() {
      const shown = store.getState();
      const stillTheirs = rememberSession();
      const isWanted = () => stillTheirs() && store.getState() === shown;
      let next = nothingYet;
      while (next.pageCount < shown.pageCount && !next.error && isWanted()) next = await withNextPage(backendUrl, next);
      if (!next.error && isWanted()) store.setState(next, true);
    },
    async loadMore() {
      const held = store.getState();
      if (held.purchases.hasMoreElements && !held.loading) await loadPageAfter(held);
    },
  };
}

/** The purchases of one open list. Another customer or country begins again with the first page. */
export function usePurchaseHistory() {
  const { backendUrl } = useTenantContext();
  const session = useSessionKey();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each session has a list of its own
  const { store, reload, retry, refresh, loadMore } = useMemo(() => createList(backendUrl), [backendUrl, session]);
  useEffect(() => void reload(), [reload]);
  useReloadOnReturn(() => store.getState().loadedAt, refresh);
  const { purchases, error, loading } = useStore(store);
  const isOffline = error === 'noNetwork';
  useEffect(() => (isOffline ? onNetworkAvailable(retry) : undefined), [isOffline, retry]);
  return { purchases, error, loading, reload, loadMore };
}
