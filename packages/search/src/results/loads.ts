/*
 * Runs the searches, refreshes and filter counts of a store and writes their outcome back into it.
 * A search passes from start through load and loadData to onResult, which tracks the answer and
 * stores it, behind the earlier products if a further page was asked for. A refresh loads the
 * pages one by one and stores them together. Both share the variables of createSearch, so start
 * must set the request before it starts the loader.
 */
import { createLoader, isOnline, isStillAwaited, mayHeal, rememberCustomer, untilOnline } from '@qv/core';
import { getUserTokenAsync } from '@qv/integration';
import type { QueryData } from '../query/query-data';
import { getFilterResponseData, getResponseData, type ProductSearchAnswer, toSearchLoadError } from './search-answer';
import { requestSearch } from './search-request';
import type { CountRequest, ProductSearchStore, SearchRequest } from './search-state';
import { findStrategy, ProductSearchStaticFetchStrategy } from './strategies';
import { type AnsweredSearch, trackAnswer, updateTrackingMetadata } from './track-answer';

interface Store {
  getState: () => ProductSearchStore;
  /**
   * Merges at the top level only, so productSearchResponse and filterState have to be handed over
   * whole.
   */
  setState: (fields: Partial<ProductSearchStore>) => void;
}

async function withPresentToken(request: SearchRequest): Promise<SearchRequest> {
  if (!findStrategy(request.queryData.searchStrategy).isPersonal) return request;
  // Works on a copy, so the caller's request keeps its old token. If there is no token now,
  // undefined takes the place of the old one.
  return { ...request, headerConfig: { ...request.headerConfig, userToken: (await getUserTokenAsync()) ?? undefined } };
}

async function loadData({ queryData, headerConfig }: SearchRequest): Promise<AnsweredSearch> {
  const strategy = findStrategy(queryData.searchStrategy);
  const { isPersonal } = strategy;
  const answer = (await requestSearch(strategy, queryData, headerConfig)) as ProductSearchAnswer;
  return { queryData, answer, isPersonal, result: getResponseData(queryData, answer, isPersonal) };
}

/** The searches of one store. Only the newest is shown and tracked, and it ends a refresh. */
export function createSearch({ getState, setState }: Store) {
  // Read when the loader loads and again in onResult, where concatProducts decides whether
  // products are appended.
  let request: SearchRequest;
  let isSearching = false;
  /** The newest load until it ends. */
  let underWay: Promise<unknown> | undefined;
  // Time of the latest call of load in milliseconds; during a refresh each page sets it anew.
  // refresh uses it to decide whether to join the load under way.
  let askedAt = 0;
  // A guest's store outlasts the login, but not its token.
  const isTokenValid = rememberCustomer();

  function follow<Answer>(answer: Promise<Answer>) {
    const end = () => {
      // An older load can end after a newer one has begun and must not clear the newer one's
      // entry.
      if (underWay === answer) underWay = undefined;
    };
    // Passing end for both outcomes keeps this side branch from raising an unhandled rejection;
    // the caller still gets the failure through the returned promise.
    answer.then(end, end);
    underWay = answer;
    return answer;
  }

  async function load(asked: SearchRequest) {
    askedAt = Date.now();
    return loadData(isTokenValid() ? asked : await withPresentToken(asked));
  }

  /** A page that is cut off with the network follows with it: the list that it belongs to stays. */
  async function loadNextPage(asked: SearchRequest): Promise<AnsweredSearch> {
    try {
      return await load(asked);
    } catch (failure) {
      // A failure while online is passed on to onError. Only without a network does the page wait
      // and ask again, as often as it takes.
      if (await isOnline()) throw failure;
      await untilOnline();
      return loadNextPage(asked);
    }
  }

  const loader = createLoader({
    load: () => follow((request.concatProducts ? loadNextPage : load)(request)),
    onResult(answered) {
      isSearching = false;
      trackAnswer(answered);
      const { result } = answered;
      const earlier = request.concatProducts ? getState().productSearchResponse : undefined;
      // Products add up while all other fields come from the newest page: 24 shown and 24 more
      // give 48, with the pagination of the second page. loadAllPages relies on that page number.
      const data = { ...result, products: [...(earlier?.data?.products ?? []), ...result.products] };
      const loadedAt = earlier?.loadedAt ?? Date.now();
      setState({ productSearchResponse: { data, isLoading: false, loadedAt } });
      // Zero means that a refresh was asked for while this further page was loading. It joined
      // that load, so the renewal of all pages starts now.
      if (loadedAt === 0) refresher.start();
    },
    onError(failure) {
      isSearching = false;
      // The first failure moves data to former. If another follows, data is absent and the former
      // already kept is carried on.
      const { data, former = data } = getState().productSearchResponse ?? {};
      setState({ productSearchResponse: { former, error: toSearchLoadError(failure), isLoading: false } });
    },
  });

  async function loadAllPages() {
    const { queryData, headerConfig, productSearchResponse } = getState();
    const lastPage = productSearchResponse?.data?.pagination.currentPage ?? 0;
    const pages: AnsweredSearch[] = [];
    // Pages count from 0, so with a last page of 2 the pages 0, 1 and 2 are loaded in turn. If one
    // fails, the whole refresh fails and none of them is stored.
    while (pages.length <= lastPage)
      pages.push(await load({ queryData: { ...queryData, currentPage: pages.length }, headerConfig }));
    return pages;
  }

  const refresher = createLoader({
    load: () => follow(loadAllPages()),
    onResult(pages) {
      const [last] = pages.slice(-1);
      if (!last) return;
      updateTrackingMetadata(last);
      const data = { ...last.result, products: pages.flatMap(({ result }) => result.products) };
      setState({ productSearchResponse: { data, isLoading: false, loadedAt: Date.now() } });
    },
    onError(failure) {
      // What is shown stays. After a refusal for good it counts for another hour.
      const { productSearchResponse } = getState();
      // After a failure that may heal, loadedAt stays 0 and the response remains marked for
      // renewal.
      if (productSearchResponse && !mayHeal(failure))
        setState({ productSearchResponse: { ...productSearchResponse, loadedAt: Date.now() } });
    },
  });

  function start(next: SearchRequest) {
    request = next;
    isSearching = true;
    // A refresh of the former query must not store its pages over the new search.
    refresher.stop();
    loader.start();
    if (next.shouldSetLoadingState)
      setState({ productSearchResponse: { ...getState().productSearchResponse, isLoading: true } });
  }

  return {
    search(next: SearchRequest) {
      const { former } = getState().productSearchResponse ?? {};
      if (former) setState({ productSearchResponse: { data: former, isLoading: false } });
      start(next);
    },
    refresh() {
      const { queryData, headerConfig, productSearchResponse } = getState();
      // Has to come before the check for a load under way: a further page that is joined finds the
      // 0 in onResult and starts the refresher.
      if (productSearchResponse) setState({ productSearchResponse: { ...productSearchResponse, loadedAt: 0 } });
      if (underWay && isStillAwaited(askedAt)) return underWay;
      if (productSearchResponse?.data) refresher.start();
      else start({ queryData: { ...queryData, currentPage: 0 }, headerConfig });
      return underWay;
    },
    stop() {
      loader.stop();
      refresher.stop();
    },
    isSearching: () => isSearching,
  };
}

/** Counts what a selection would find. Only the newest count is shown. */
export function createLoadFilterData({ getState, setState }: Store) {
  let selection: QueryData;
  let answer: Promise<unknown>;

  const loader = createLoader({
    async load() {
      // Counts use the static strategy whatever strategy the selection names.
      answer = requestSearch(ProductSearchStaticFetchStrategy, selection, getState().headerConfig);
      return getFilterResponseData((await answer) as ProductSearchAnswer);
    },
    onResult: counts => setState({ filterState: { ...counts, isLoading: false } }),
    onError: failure => setState({ filterState: { error: toSearchLoadError(failure), isLoading: false } }),
  });

  function start({ queryData, isQuiet = false }: CountRequest) {
    // The page is reset because a count concerns the whole selection, not the page that the grid
    // has reached.
    selection = { ...queryData, currentPage: 0 };
    loader.start();
    // Spreading the old state keeps the former counts visible during loading; the result then
    // replaces the state whole and so drops an old error.
    if (!isQuiet) setState({ filterState: { ...getState().filterState, isLoading: true } });
    return answer;
  }

  return { start, stop: loader.stop };
}
