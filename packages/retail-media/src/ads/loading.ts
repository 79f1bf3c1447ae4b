/*
 * Fills a grid's store with ads and reports what came. `loadRetailMediaData` decides whether to
 * ask at all; `requestAds` then runs a loader whose result or failure ends in `settle`, which
 * writes the store before it reports. `requests` holds at most one loader per query key, so a
 * newer question stops the older one before it can write.
 */
import { createLoader, type Loader } from '@qv/core';
import { runQuietly, type TilesRequest } from '@qv/integration';
import { abTestKelt_5871_6151, getParticipationCallback, isPartOfAbTest } from '../ab-test';
import { trackSystemAction } from '../tracking/analytics';
import { type AdQuery, normalize, type RetailMediaAd, readAds } from './ad';
import { loadRetailMediaAds } from './ad-request';
import {
  createRetailMediaStore,
  deleteOldEntriesFromRetailMediaStore,
  deleteSpecificEntryFromRetailMediaStore,
  getRetailMediaStoreApi,
  openGrids,
} from './ad-stores';

const MAX_AGE = 60_000;
const SORTS_WITH_ADS = [undefined, 'relevance', 'editorial_relevance'];

/** The request that each grid is waiting for. */
const requests = new Map<string, Loader>();

const getState = (queryKey: string) => getRetailMediaStoreApi(queryKey)?.getState();

const storeAds = (queryKey: string, products: readonly RetailMediaAd[]) =>
  getState(queryKey)?.updateRetailMediaResponse({ data: { products }, timestamp: Date.now() });

function reportAds(ads: readonly RetailMediaAd[], { query, allCategoriesId }: AdQuery) {
  trackSystemAction('retailMediaSponsoredProductsReceived', {
    products: ads.map(({ gtin, position }) => ({ gtin, originalPosition: position })),
    count: ads.length,
    query,
    'allCategories.id': allCategoriesId,
  });
  runQuietly(getParticipationCallback(abTestKelt_5871_6151));
}

function dropRequest(queryKey: string) {
  requests.get(queryKey)?.stop();
  requests.delete(queryKey);
}

function requestAds(queryKey: string, asked: AdQuery) {
  function settle(ads?: readonly RetailMediaAd[]) {
    requests.delete(queryKey);
    // A failure stores an empty list, so the grid counts as answered and the same query isn't
    // asked again until that is too old.
    storeAds(queryKey, ads ?? []);
    if (ads) reportAds(ads, asked);
  }
  const request = createLoader({
    async load() {
      const { ads, error } = await loadRetailMediaAds(asked);
      return error ? undefined : readAds(ads, asked);
    },
    onResult: settle,
    onError: () => settle(),
  });
  // This must come before `set`, as it deletes whatever stands under the key.
  dropRequest(queryKey);
  requests.set(queryKey, request);
  request.start();
}

/** Asks for a grid's ads unless it has them. It doesn't wait for the answer: the grid's store tells of that. */
export async function loadRetailMediaData(request: Omit<TilesRequest, 'gridType'>) {
  const { queryKey, sort, allCategoriesId, currentPage, reset = false } = request;
  const query = normalize(request.query);
  const isFirstLoad = currentPage === undefined;
  // A further page leaves the ads as they are: no tile jumps under a finger.
  if (!isFirstLoad && !reset) return;
  // A grid that begins anew renews its old ads, and drops those of another customer or country.
  openGrids.delete(queryKey);
  if (!getState(queryKey)?.isStillTheirs()) deleteSpecificEntryFromRetailMediaStore(queryKey);
  deleteOldEntriesFromRetailMediaStore(MAX_AGE);
  // Added after the purge, which would otherwise spare this grid's own old ads.
  openGrids.add(queryKey);
  // Checked after the clean-up, so a former customer's ads leave even while no group is known.
  if (!isPartOfAbTest(abTestKelt_5871_6151)) return;

  const state = getState(queryKey);

  // Other sorts get ads only on the first load of a grid that has no store.
  if (!SORTS_WITH_ADS.includes(sort) && (state || !isFirstLoad)) {
    dropRequest(queryKey);
    if (state?.retailMediaResponse) deleteSpecificEntryFromRetailMediaStore(queryKey);
    return;
  }

  if (state) {
    if (state.retailMediaResponse && state.query === query) return;
    if (state.query !== query) state.updateQuery(query);
    // The empty list counts as an answer, so repeating this query leaves the running request
    // alone.
    if (reset) storeAds(queryKey, []);
  } else createRetailMediaStore({ queryKey, query });
  requestAds(queryKey, { query, allCategoriesId });
}
