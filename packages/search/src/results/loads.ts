import { createLoader, rememberCustomer } from '@qv/core';
import { getUserTokenAsync } from '@qv/integration';
import type { QueryData } from '../query/query-data';
import { getFilterResponseData, getResponseData, type ProductSearchAnswer, toSearchLoadError } from './search-answer';
import { requestSearch } from './search-request';
import type { ProductSearchStore, SearchRequest } from './search-state';
import { findStrategy, ProductSearchStaticFetchStrategy } from './strategies';
import { type AnsweredSearch, trackAnswer } from './track-answer';

interface Store {
  getState: () => ProductSearchStore;
  setState: (fields: Partial<ProductSearchStore>) => void;
}

async function withPresentToken(request: SearchRequest): Promise<SearchRequest> {
  if (!findStrategy(request.queryData.searchStrategy).isPersonal) return request;
  return { ...request, headerConfig: { ...request.headerConfig, userToken: (await getUserTokenAsync()) ?? undefined } };
}

async function loadData({ queryData, headerConfig }: SearchRequest): Promise<AnsweredSearch> {
  const strategy = findStrategy(queryData.searchStrategy);
  const { isPersonal } = strategy;
  const answer = (await requestSearch(strategy, queryData, headerConfig)) as ProductSearchAnswer;
  return { queryData, answer, isPersonal, result: getResponseData(answer, isPersonal) };
}

/** The searches of one store. Only the newest is shown and tracked. */
export function createSearch({ getState, setState }: Store) {
  let request: SearchRequest;
  let isSearching = false;
  const getShown = () => getState().productSearchResponse?.data;
  // A guest's store outlasts the login, but not its token.
  const isTokenValid = rememberCustomer();

  const loader = createLoader({
    load: async () => loadData(isTokenValid() ? request : await withPresentToken(request)),
    onResult(answered) {
      isSearching = false;
      trackAnswer(answered);
      const { result } = answered;
      const earlier = (request.concatProducts && getShown()?.products) || [];
      const data = { ...result, products: [...earlier, ...result.products] };
      setState({ productSearchResponse: { data, isLoading: false } });
    },
    onError(failure) {
      isSearching = false;
      setState({ productSearchResponse: { error: toSearchLoadError(failure), isLoading: false } });
    },
  });

  function start(next: SearchRequest) {
    request = next;
    isSearching = true;
    loader.start();
    if (next.shouldSetLoadingState)
      setState({ productSearchResponse: { ...getState().productSearchResponse, isLoading: true } });
  }

  return { start, stop: loader.stop, isSearching: () => isSearching };
}

/** Counts what a selection would find. Only the newest count is shown. */
export function createLoadFilterData({ getState, setState }: Store) {
  let selection: QueryData;

  const loader = createLoader({
    async load() {
      const answer = await requestSearch(ProductSearchStaticFetchStrategy, selection, getState().headerConfig);
      return getFilterResponseData(answer as ProductSearchAnswer);
    },
    onResult: counts => setState({ filterState: { ...counts, isLoading: false } }),
    onError: failure => setState({ filterState: { error: toSearchLoadError(failure), isLoading: false } }),
  });

  function start({ queryData }: { queryData: QueryData }) {
    selection = { ...queryData, currentPage: 0 };
    loader.start();
    setState({ filterState: { ...getState().filterState, isLoading: true } });
  }

  return { start, stop: loader.stop };
}
