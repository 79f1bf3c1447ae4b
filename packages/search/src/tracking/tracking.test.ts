/*
 * Runs both product search providers and the filter hook against a simulated host and checks what
 * leaves the app: user actions through the host's tracker, and Algolia events through network
 * posts. The providers are added once for all tests, while `afterSearch` sets the shared store and
 * starts a host for a single one. A test then reports a product, lets time pass and reads the
 * host's calls.
 */
import { type HostRequest, startCore } from '@qv/core';
import { passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { RNTrackingAPI, startTracking, type TrackingProduct } from '@qv/integration';
import { renderHook } from '@testing-library/react-native';
import type { QueryParams } from '../query/query-data';
import { initAlgoliaTracking } from './algolia-tracking';
import { useTrackProductFilterChange } from './filter-changes';
import { initProductSearchTracking } from './sas-tracking';
import { dispatchTrackingProduct, type SearchTrackingMetadata, useProductSearchTrackingStore } from './tracking-store';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startTracking();
  initAlgoliaTracking();
  initProductSearchTracking();
});

/**
 * `product` knows no tile, as on its own page; `tile` is the same article pressed at place 3 of a
 * grid.
 */
const product = { productId: '2001', sku: '1' };
const tile: TrackingProduct = { ...product, metadata: { type: 'retailMedia', gridPosition: 3 } };

/**
 * The payload is the fourth argument and travels as JSON, so undefined fields are gone before
 * `toEqual` compares them.
 */
const actions = (host: SimulatedHost) =>
  host.calls('EventTracker', 'trackUserAction').map(([name, , , payload]) => [name, JSON.parse(String(payload))]);
/**
 * One post can carry several events, so the lists of all posts are joined into one.
 */
const sent = (host: SimulatedHost) =>
  host.calls('Network', 'POST').flatMap(([, request]) => JSON.parse((request as HostRequest).body).events);

/**
 * The store outlives a test, so tiles pressed earlier are dropped here. `setState` merges, which
 * keeps the store's functions.
 */
function afterSearch(metadata: SearchTrackingMetadata) {
  useProductSearchTrackingStore.setState({ metadata, products: undefined });
  return startHost({ consents: { 'ILbYohTj-': true } });
}

test('a tile that is bought counts as a conversion and a click of the last search', async () => {
  const search = { queryID: 'q1', index: 'de_product_new' };
  const host = afterSearch(search);
  RNTrackingAPI.trackAddToCart(tile);
  await passTime(50);
  // `toMatchObject` also compares the length of an array, so a third event would fail here.
  expect(sent(host)).toMatchObject([
    { ...search, eventType: 'conversion', eventName: 'Product Added to Cart', objectIDs: ['2001'] },
    { ...search, eventType: 'click', eventName: 'Product Added to Cart', positions: [3] },
  ]);
  // Of the tile's own metadata only the place is left, as `position`; the other fields come from
  // the search.
  expect(actions(host)).toEqual([['retailMedia.addedToCart', { ...product, ...search, position: 3 }]]);
});

// Each row holds a search, then the expected actions and clicks. A `searchQueryID` is enough for
// the action, but a click needs a `queryID`.
test.each([
  [{ queryID: 'q1' }, 1, 1],
  [{ searchQueryID: 'made-here' }, 1, 0],
  [{}, 0, 0],
])('after a search with %j a pressed tile makes %i action and %i click', async (search, actionCount, clickCount) => {
  const host = afterSearch(search);
  RNTrackingAPI.trackSearchResultClicked(tile);
  await passTime(50);
  expect([actions(host).length, sent(host).length]).toEqual([actionCount, clickCount]);
});

test('on its own page, a product is reported with the type of its tile only while that is the last one pressed', async () => {
  const host = afterSearch({ queryID: 'q1' });
  dispatchTrackingProduct(tile);
  RNTrackingAPI.trackAddToShoppingList(product);
  // Pressing article '2' clears the tile of article '1', so the next addition finds no type and
  // makes no action.
  dispatchTrackingProduct({ ...tile, sku: '2' });
  RNTrackingAPI.trackAddToShoppingList(product);
  await passTime(50);
  // The type comes from the store, but the place is read from the product itself, which has none:
  // hence the null.
  expect(actions(host)).toEqual([['retailMedia.addedToShoppingList', { ...product, queryID: 'q1', position: null }]]);
  // Conversions need no tile, so both additions make one; without a grid position neither makes a
  // click.
  expect(sent(host).map(({ eventType }) => eventType)).toEqual(['conversion', 'conversion']);
});

test('a set of filters is reported when it differs from the last one, and never without results', () => {
  const host = startHost();
  const facets = [{ key: 'brandName', translation: 'Marken', values: [] }];
  // `queryData` is a new object on each call, so the effect runs after every render and the hash
  // alone has to prevent repeats.
  const grid = (params: QueryParams, count = 5) => ({
    facets,
    count,
    queryData: { searchStrategy: '', baseUrlKey: '', 'allCategories.id': '01', ...params },
  });
  // The first 'a' is reported; no filter and 'a' again are not. 'b' with 0 results sends nothing
  // but is remembered, so 'b' with 5 results stays silent too. 'c' differs and is reported, with
  // the typed query in place of the category.
  const { rerender } = renderHook(useTrackProductFilterChange, { initialProps: grid({ brandName: ['a'] }) });
  rerender(grid({}));
  rerender(grid({ brandName: ['a'] }));
  rerender(grid({ brandName: ['b'] }, 0));
  rerender(grid({ brandName: ['b'] }));
  rerender(grid({ brandName: ['c'], query: 'tee' }));
  const report = (brand: string) => ({
    activeFilters: [{ filterName: 'brandName', filterValues: [brand] }],
    totalResults: 5,
  });
  expect(actions(host)).toEqual([
    ['productFilterChange', { ...report('a'), queryKey: '01' }],
    ['productFilterChange', { ...report('c'), searchQuery: 'tee' }],
  ]);
});
