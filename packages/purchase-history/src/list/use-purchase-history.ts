import { isConnectionFailure, mayHeal, rememberSession, useAskAgain, useReloadOnReturn, useSessionKey } from '@qv/core';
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
  /** Something is missing or out of date, and may come when all pages are asked for again. */
  isIncomplete: boolean;
}

const nothingYet: ListState = {
  purchases: { purchaseHistoryItems: [], hasMoreElements: false },
  pageCount: 0,
  loading: true,
  isIncomplete: false,
};

/** Whether the error stands in the place of the list. */
export const hidesList = (error: PurchaseHistoryErrorKind): error is 'both' | 'noNetwork' =>
  error === 'both' || error === 'noNetwork';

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
    const error = findFailedSource(page);
    if (error === 'both') throw new Error('Neither source could be read');
    return {
      purchases: { purchaseHistoryItems, hasMoreElements, ebonSurveyLink, orderHistorySurveyLink },
      cursor: items.at(-1)?.dateTimePlaced ?? cursor,
      pageCount: pageCount + 1,
      loadedAt,
      error,
      loading: false,
      isIncomplete: held.isIncomplete || error !== undefined,
    };
  } catch (failure) {
    const error = isConnectionFailure(failure) ? 'noNetwork' : 'both';
    return { ...held, error, loading: false, isIncomplete: mayHeal(failure) };
  }
}

/** A list that lacks a source may still have news of the other. */
const holdsAllOf = (shown: ListState, next: ListState) => {
  const ids = new Set(next.purchases.purchaseHistoryItems.map(({ id }) => id));
  return shown.purchases.purchaseHistoryItems.every(({ id }) => ids.has(id));
};

function createList(backendUrl: string) {
  const store = createStore(() => nothingYet);
  /** Whose pages are being asked for again. */
  let outdated: ListState | undefined;

  async function loadPageAfter(held: ListState) {
    const waiting = { ...held, error: undefined, loading: true };
    store.setState(waiting, true);
    const next = await withNextPage(backendUrl, held);
    // A page belongs to the list that waits for it, and a reload has put another in its place.
    if (store.getState() === waiting) store.setState(next, true);
  }
  const reload = () => loadPageAfter(nothingYet);

  return {
    store,
    reload,
    /** Asks for all pages again behind what is shown, which only gives way to something better. */
    async refresh() {
      const shown = { ...store.getState() };
      if (shown.loading && shown.pageCount === 0) return reload();
      // Overtakes a page on its way, and brings it too.
      store.setState(shown, true);
      outdated = shown;
      const pageCount = shown.pageCount + Number(shown.loading || hidesList(shown.error));
      const stillTheirs = rememberSession();
      const isWanted = () => stillTheirs() && store.getState() === shown;
      let next = nothingYet;
      do next = await withNextPage(backendUrl, next);
      while (next.pageCount < pageCount && next.purchases.hasMoreElements && !hidesList(next.error) && isWanted());
      if (!isWanted()) return;
      const isBetter =
        !hidesList(next.error) && (hidesList(shown.error) || !next.isIncomplete || holdsAllOf(shown, next));
      // Where nobody waits for it, it isn't said that a source is missing.
      const error = hidesList(shown.error) ? next.error : undefined;
      const kept = { ...shown, loading: false, isIncomplete: next.isIncomplete };
      store.setState(isBetter ? { ...next, error } : kept, true);
    },
    async loadMore() {
      const held = store.getState();
      if (!held.purchases.hasMoreElements || held.loading) return;
      // The page overtakes the others, which are then still to come.
      await loadPageAfter(held === outdated ? { ...held, isIncomplete: true } : held);
    },
  };
}

/** The purchases of one open list. Another customer or country begins again with the first page. */
export function usePurchaseHistory() {
  const { backendUrl } = useTenantContext();
  const session = useSessionKey();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each session has a list of its own
  const list = useMemo(() => createList(backendUrl), [backendUrl, session]);
  const { store, reload, refresh, loadMore } = list;
  useEffect(() => void reload(), [reload]);
  const { purchases, error, loading, isIncomplete } = useStore(store);
  useAskAgain(isIncomplete && !loading, refresh, list);
  useReloadOnReturn(() => (isIncomplete ? undefined : store.getState().loadedAt), refresh);
  return { purchases, error, loading, reload, refresh, loadMore };
}
