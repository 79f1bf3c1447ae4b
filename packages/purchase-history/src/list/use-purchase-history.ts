import { NoNetworkAvailableError, useSessionKey } from '@qv/core';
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
  error?: PurchaseHistoryErrorKind;
  loading: boolean;
}

const nothingYet: ListState = { purchases: { purchaseHistoryItems: [], hasMoreElements: false }, loading: true };

function findFailedSource({ ebonFailed, orderHistoryFailed }: PurchaseHistoryResponse): PurchaseHistoryErrorKind {
  if (ebonFailed) return orderHistoryFailed ? 'both' : 'eBon';
  return orderHistoryFailed ? 'orderHistory' : undefined;
}

async function withNextPage(backendUrl: string, { purchases, cursor }: ListState): Promise<ListState> {
  try {
    const page = await fetchPurchases(backendUrl, cursor);
    const { purchaseHistoryItems: items, hasMoreElements, ebonSurveyLink, orderHistorySurveyLink } = page;
    const purchaseHistoryItems = [...purchases.purchaseHistoryItems, ...convertToSpecificModel(items)];
    return {
      purchases: { purchaseHistoryItems, hasMoreElements, ebonSurveyLink, orderHistorySurveyLink },
      cursor: items.at(-1)?.dateTimePlaced ?? cursor,
      error: findFailedSource(page),
      loading: false,
    };
  } catch (failure) {
    const error = failure instanceof NoNetworkAvailableError ? 'noNetwork' : 'both';
    return { purchases, cursor, error, loading: false };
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
  const { store, reload, loadMore } = useMemo(() => createList(backendUrl), [backendUrl, session]);
  useEffect(() => void reload(), [reload]);
  const { purchases, error, loading } = useStore(store);
  return { purchases, error, loading, reload, loadMore };
}
