/*
 * Tests the search stores together with their loads, request headers and tracking against a
 * simulated host. Each test sets the host's answers, acts through the store's operations and lets
 * time pass, then compares the store, the tracking metadata or the calls that the host received.
 * Core, strategies and service address are set up once, before any store exists.
 */
import { serviceAddresses, startCore, UrlProvider } from '@qv/core';
import { complete, passTime, refuse, type ServiceRequest, slowly, startHost } from '@qv/host-simulator/testing';
import type { QueryData } from '../query/query-data';
import { useProductSearchTrackingStore } from '../tracking/tracking-store';
import { initAbTests } from './ab-tests';
import { createProductSearchStore, getProductSearchStore } from './search-stores';
import { registerStrategies } from './strategies';

// Stands before startCore, so that timers set during the start are fake ones too.
jest.useFakeTimers();
startCore();
registerStrategies();
UrlProvider.registerUrl('product-search', serviceAddresses['product-search']);

/**
 * Method and path as the host knows them; "de" is the country that getCountryCode puts into the
 * path.
 */
const PERSONAL = 'GET /product-search/de/search';
const STATIC = 'GET /product-search/de/search/static';
const personal: QueryData = { searchStrategy: 'product-search', baseUrlKey: 'product-search', searchType: 'search' };
const cached: QueryData = { ...personal, searchStrategy: 'product-search-static' };
const found = { products: [{ gtin: 1 }], count: 1 };
/**
 * Only "old" is slow, so its answer comes after that of "new" although it was asked for first. Its
 * count of 9 would give it away in the store.
 */
const slowForOld = ({ query }: ServiceRequest) =>
  query.get('query') === 'old' ? slowly(500, { products: [], count: 9, queryID: 'old' }) : { ...found, queryID: 'new' };

const open = () => createProductSearchStore({ queryKey: 'grid', headerConfig: { userToken: 'T', tags: ['a'] } });

// Each case lists query, tags, test groups, expected headers and expected further parameters. In
// the second, the group "B" is read as "b", and KELT-5190, a static test, leaves no trace on a
// personal request. The static cases carry no user_token, and only a static test in group "b" adds
// testGroup.
test.each([
  [personal, ['search-type:search'], {}, { user_token: 'T', 'x-qv-product-search-tags': 'search-type:search' }, {}],
  [
    personal,
    ['search-type:search'],
    { 'KELT-5118': 'B', 'KELT-4804': 'b', 'KELT-2579': 'c', 'KELT-5190': 'b' },
    {
      user_token: 'T',
      'x-qv-product-search-tags':
        'search-type:search;abtest-variant:KELT-2579_C;abtest-variant:KELT-4804_B;abtest-variant:KELT-5118_B',
      'x-qv-product-search-test-group': 'relevance_b;relevance_b',
    },
    {},
  ],
  [
    personal,
    ['x'],
    { 'KELT-4804': 'b' },
    { user_token: 'T', 'x-qv-product-search-tags': 'x;abtest-variant:KELT-4804_B' },
    {},
  ],
  [personal, undefined, { 'KELT-4804': 'b' }, { user_token: 'T' }, {}],
  [cached, undefined, { 'KELT-4804': 'b', 'KELT-5189': 'a' }, { 'x-qv-product-search-tags': '' }, {}],
  [
    cached,
    ['x'],
    { 'KELT-2579': 'a', 'KELT-5191': 'b' },
    { 'x-qv-product-search-tags': 'x;abtest-variant:KELT-2579_A' },
    { testGroup: 'b' },
  ],
])(
  'request %#: the strategy, the tags and the groups decide its headers',
  async (query, tags, abTestGroups, headers, further) => {
    // The host has to stand before the groups are loaded, because it supplies them; the following
    // passTime lets them arrive before the search reads them.
    const host = startHost({ abTestGroups });
    initAbTests();
    await passTime(0);
    // The empty query must be missing from the parameters, while the list and the boolean have to
    // arrive with their types unchanged.
    const queryData = { ...query, query: '', brandName: ['nelva'], purchasable: true };
    open()
      .getState()
      .search({ queryData, headerConfig: { userToken: 'T', tags } });
    await passTime(0);
    expect(host.received.findLast(({ name }) => name === 'GET')?.args[1]).toEqual({
      authorizationMode: 'none',
      body: '',
      headers,
      queryParams: {
        currentPage: '0',
        sort: 'relevance',
        pageSize: '24',
        brandName: ['nelva'],
        purchasable: true,
        ...further,
      },
    });
  },
);

test('an overtaken search is neither shown nor tracked, and an overtaken count is not shown', async () => {
  const host = startHost({ routes: { [PERSONAL]: slowForOld, [STATIC]: slowForOld } });
  const store = open();
  // Both are sent without waiting in between, so the second search and the second count overtake
  // the first ones.
  for (const query of ['old', 'new']) {
    store.getState().search({ queryData: { ...personal, query } });
    store.getState().loadFilterData({ queryData: { ...personal, query } });
  }
  // Longer than the 500 ms of the slow answer, so the overtaken one has had its chance to do harm
  // before the checks.
  await passTime(1000);
  expect(store.getState()).toMatchObject({
    productSearchResponse: { data: { count: 1 } },
    filterState: { pagination: { totalResults: 1 }, isLoading: false },
  });
  expect(useProductSearchTrackingStore.getState().metadata).toMatchObject({
    queryID: 'new',
    index: 'de_product_relevance',
  });
  // A single action for two searches shows that the overtaken one was not tracked.
  expect(host.calls('EventTracker', 'trackUserAction')).toHaveLength(1);
});

// The 404 fails although it brings products. The 200 without a body fails only when its answer is
// read, so it has a message but no status.
test.each([
  [refuse(503), '503'],
  [complete(404, found), '404'],
  [complete(200), undefined],
])('a failed search and a failed count end their loading: %j', async (answer, status) => {
  startHost({ routes: { [STATIC]: answer } });
  const store = open();
  store.getState().search({ queryData: cached, shouldSetLoadingState: true });
  store.getState().loadFilterData({ queryData: cached });
  await passTime(0);
  const failed = { error: { status, message: expect.any(String) }, isLoading: false };
  // toEqual ignores undefined fields, so former may be present: it is undefined, as no search has
  // succeeded before. The initial facets and pagination must be gone from the filter state.
  expect([store.getState().productSearchResponse, store.getState().filterState]).toEqual([failed, failed]);
});

test('only a personal answer corrects the query and reports the tests and tags of the service', async () => {
  const products = [{ gtin: 1 }, { gtin: 2, personalized: true }];
  // Both routes give the same answer, so any difference in the outcome stems from the strategy.
  const answer = {
    products,
    currentPage: 2,
    pageSize: 24,
    abTestId: 7,
    abTestVariantID: 2,
    relatedTags: ['mild'],
    modifiedQuery: 'oil',
  };
  const host = startHost({ routes: { [PERSONAL]: answer, [STATIC]: answer } });
  const store = open();
  store.getState().search({ queryData: { ...cached, sort: 'new' } });
  await passTime(0);
  expect(store.getState().productSearchResponse?.data?.modifiedQuery).toBeUndefined();
  // The answer has no queryID, so the metadata must hold a generated one: 32 hexadecimal digits,
  // of which the 17th is 8, 9, a or b.
  expect(useProductSearchTrackingStore.getState().metadata).toMatchObject({
    index: 'de_product_new',
    searchQueryID: expect.stringMatching(/^[\da-f]{16}[89ab][\da-f]{15}$/),
  });

  store.getState().search({ queryData: { ...personal, query: 'oyl' } });
  await passTime(0);
  expect(store.getState().productSearchResponse?.data).toMatchObject({
    modifiedQuery: 'oil',
    products: [{ metadata: { originalPosition: 49 } }, { metadata: { id: '2', originalPosition: 50 } }],
  });
  // The comparison covers the whole list, so it also proves that the static search before reported
  // none of these. Variant 2 appears as "b", and only the product marked as personalized is
  // listed.
  expect(host.calls('EventTracker', 'trackSystemAction').map(([type, , keyword]) => [type, keyword])).toEqual([
    ['abTest', 'ALGOLIA-7_b'],
    ['relatedTagsReceived', '{"query":"oyl","tags":["mild"]}'],
    ['personalizedSearchProducts', '[{"gtin":2}]'],
  ]);
});

test('a late callback of a closed grid searches nothing and leaves nothing for other keys', async () => {
  const host = startHost();
  const store = open();
  store.close();
  // Covers both ways to a closed grid: the state that someone still holds, and the lookup by its
  // key, which now gives the shared empty state.
  for (const state of [store.getState(), getProductSearchStore('grid')]) {
    state.updateQueryData(cached);
    state.search({ queryData: cached });
    state.loadFilterData({ queryData: cached });
  }
  await passTime(0);
  expect(host.received.filter(({ name }) => name === 'GET')).toEqual([]);
  // The shared empty state must be untouched. Had updateQueryData written to it, the query would
  // be undefined here, because cached has none.
  expect(getProductSearchStore('other').queryData.query).toBe('');
});
