/*
 * Drives `loadRetailMediaData` against a simulated host and reads the outcome as placed tiles,
 * network calls and tracked events. `load` lets 100 ms pass after asking, so an undelayed answer
 * is stored by then, while one of 1000 ms is still due. `place` maps positions to ad ids, and `{}`
 * means that no ad shows. Where a test sets no route, the host's own answers apply, such as Anna's
 * two ads.
 */
import {
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  type SimulatedHost,
  slowly,
} from '@qv/host-simulator/testing';
import { getTileProviders } from '@qv/integration';
import {
  getActions,
  getRequests,
  load,
  mix,
  place,
  SEARCH,
  setGroup,
  settle,
  startShop,
} from '../retail-media.test.setup';
import {
  createRetailMediaStore,
  deleteOldEntriesFromRetailMediaStore,
  getMapOfRetailMediaStoreAPIs,
} from './ad-stores';

// The fake clock also drives `Date.now()`, so ads age by the time that a test lets pass.
jest.useFakeTimers();

const ANNAS = { 3: 'care-922067', 8: 'care-847646' };
const getAdRequests = (host: SimulatedHost) => getRequests(host, /search|category/);
const getParticipations = (host: SimulatedHost) => host.calls('TrackingApi', 'trackAbTestParticipation');
const getReports = (host: SimulatedHost) => getActions(host, 'trackSystemAction');
/**
 * The one ad carries the query as its id, which tells whose answer is shown. "shampoo" takes 1000
 * ms and so outlasts a query asked after it.
 */
const echo = ({ query }: ServiceRequest) =>
  slowly(query.get('query') === 'shampoo' ? 1000 : 0, { ads: [{ id: query.get('query'), gtin: '1' }] });

// The query is trimmed, lower-cased, decoded and encoded again: `%20` turns into a blank and back,
// while `+` stays a plus and becomes `%2B`. "100% Baumwolle" can't be decoded and goes on as
// typed. An undefined query becomes empty and is left out of the address.
test.each([
  [{ query: ' Festes%20Shampoo+Öl ' }, '/de/search?query=festes%20shampoo%2B%C3%B6l'],
  [{ query: '100% Baumwolle' }, '/de/search?query=100%25%20baumwolle'],
  [{ query: undefined, allCategoriesId: ['01', '02'] }, '/de/category?allCategories.id=01&allCategories.id=02'],
  [{ query: 'tee', allCategoriesId: '' }, '/de/search?query=tee'],
])('the load of %j asks for %s', async (request, url) => {
  const host = await startShop();
  await load(request);
  expect(getAdRequests(host)).toMatchObject([{ url, authorizationMode: 'none' }]);
});

// A guest still sends the customer token header, but empty, and the session header as null.
test.each([
  [customers.anna, 'customer-100001', 'customer-100001'],
  [undefined, '', null],
])('a request says whom it is for: %#', async (customer, token, session) => {
  const host = await startShop({ customer });
  await load();
  expect(getAdRequests(host)[0]?.headers).toEqual({
    'x-qv-rm-customer-token': token,
    'x-qv-rm-session-id': session,
    'x-qv-retail-media-token': expect.stringMatching(/^\d+$/),
  });
});

// The gtin is reported as a number, so '0401' becomes 401, and `originalPosition` is the service's
// rank 7, not the place in the grid.
test('every answer is reported, an empty one too, and the participation once', async () => {
  const host = await startShop({ routes: { [SEARCH]: { ads: [{ id: 'x', gtin: '0401', position: 7 }] } } });
  await load();
  await load({ queryKey: 'another', query: '', allCategoriesId: '02' });
  expect(getReports(host)).toEqual([
    [
      'retailMediaSponsoredProductsReceived',
      { products: [{ gtin: 401, originalPosition: 7 }], count: 1, query: 'shampoo' },
    ],
    ['retailMediaSponsoredProductsReceived', { products: [], count: 0, query: '', 'allCategories.id': '02' }],
  ]);
  // Both answers ran the participation callback, yet one call gets through, for the test and not
  // per grid.
  expect(getParticipations(host)).toEqual([['KELT-6586', 'A']]);
});

// Group B passes the check before the request and fails the one in the mixin, so ads are fetched
// and not placed. Any other group ends before the request. The host's 'b' is tracked as 'B'
// because the table uses upper case.
test.each([
  ['b', 1, [['KELT-6586', 'B']]],
  ['c', 0, []],
])('group %s sees no ads', async (group, requests, participations) => {
  const host = await startShop({}, group);
  await load();
  expect([place(), getAdRequests(host).length, getParticipations(host)]).toEqual([{}, requests, participations]);
});

// Each of these ends in an empty stored list without a report. A single null spoils the whole
// list, since every entry must be an object, and an `error` outweighs the ads beside it.
test.each([
  ['refuses', refuse(500)],
  ['completes with an error', complete(500, { ads: [{ id: 'x' }] })],
  ['marks its answer as failed', { error: 'busy', ads: [{ id: 'x' }] }],
  ['answers nothing', null],
  ['answers no list', { ads: 'many' }],
  ['lists what is no ad', { ads: [{ id: 'x' }, null] }],
])('a service that %s costs the ads, and is not asked again by the next page', async (_, answer) => {
  const host = await startShop({ routes: { [SEARCH]: answer } });
  await load();
  await load({ currentPage: 1 });
  expect(place()).toEqual({});
  expect(getAdRequests(host)).toHaveLength(1);
  expect([...getReports(host), ...getParticipations(host)]).toHaveLength(0);
});

test('an ad without an id costs no other ad', async () => {
  await startShop({ routes: { [SEARCH]: { ads: [{ wob: 41 }, { id: 'y', wob: 42 }] } } });
  await load();
  expect(mix().filter(Boolean)).toMatchObject([{ wob: 41 }, { wob: 42 }]);
});

// The faulty number costs the ad its article, not its place: '1,2/..' becomes undefined, '42' the
// number 42. `filter` drops the gaps between the places.
test('an article number that is none never reaches the product service', async () => {
  const ads = [
    { id: 'x', wob: '1,2/..' },
    { id: 'y', wob: '42' },
  ];
  await startShop({ routes: { [SEARCH]: { ads } } });
  await load();
  expect(mix().filter(Boolean)).toMatchObject([{ wob: undefined }, { wob: 42 }]);
});

test('the same query keeps its ads for a minute; another drops them at once', async () => {
  const host = await startShop();
  await load();
  await load({ currentPage: 0, reset: true });
  expect([place(), getAdRequests(host).length]).toEqual([ANNAS, 1]);
  // The 100 ms of the second load come on top, so the ads are past the limit; at exactly 60,000
  // they would still count as fresh.
  await passTime(60_000);
  await load({ currentPage: 0, reset: true });
  expect([place(), getAdRequests(host).length]).toEqual([ANNAS, 2]);

  // The delay opens a gap in which the former ads could still show. They must be gone before the
  // new answer, and page 1 must not disturb the request under way.
  host.answer({ [SEARCH]: slowly(1000, { ads: [{ id: 'curls' }] }) });
  await load({ query: 'shampoo locken', currentPage: 0, reset: true });
  expect(place()).toEqual({});
  await load({ query: 'shampoo locken', currentPage: 1 });
  await passTime(1000);
  expect(place()).toEqual({ 3: 'curls' });
});

// After 70 seconds both grids' ads are over the age limit. Page 1 returns before the purge, and
// the third grid's load runs it but spares the open grids.
test('old ads stay in an open grid while others load theirs and further pages come, and go when it has closed', async () => {
  const host = await startShop({ routes: { [SEARCH]: slowly(1000, { ads: [{ id: 'first' }] }) } });
  await load();
  await load({ queryKey: 'another' });
  await passTime(70_000);
  host.answer({ [SEARCH]: { ads: [] } });
  await load({ currentPage: 1 });
  await load({ queryKey: 'a third' });
  expect([place(), place({ queryKey: 'another' })]).toEqual([{ 3: 'first' }, { 3: 'first' }]);

  for (const { onUnmountProductSearchGrid } of getTileProviders()) onUnmountProductSearchGrid?.('another');
  // The fourth grid's load purges once more; the grid that is still open keeps its old ads.
  await load({ queryKey: 'a fourth' });
  expect([place(), place({ queryKey: 'another' })]).toEqual([{ 3: 'first' }, {}]);
});

// Storing doesn't compare queries, so the first request has to be stopped: otherwise "shampoo"
// would overwrite "locken" after 1000 ms.
test("a former query's late answer is neither shown nor reported", async () => {
  const host = await startShop({ routes: { [SEARCH]: echo } });
  await load();
  await load({ query: 'locken', currentPage: 0, reset: true });
  await passTime(1000);
  expect(place()).toEqual({ 3: 'locken' });
  expect(getReports(host).map(([, { query }]) => query)).toEqual(['locken']);
});

test('sorted by price, a grid has ads from its first load alone, until it is sorted by relevance', async () => {
  const host = await startShop();
  await load({ sort: 'price_asc' });
  expect(place()).toEqual(ANNAS);
  for (const currentPage of [1, 2]) {
    await load({ sort: 'price_asc', currentPage });
    expect(place()).toEqual(ANNAS);
    await passTime(60_000);
  }
  // Page 0 with `reset` is no first load, so under this sort the ads go and none are asked for.
  await load({ sort: 'price_asc', currentPage: 0, reset: true });
  expect(place()).toEqual({});
  expect(getAdRequests(host)).toHaveLength(1);
  await load({ sort: 'relevance', currentPage: 0, reset: true });
  expect(place()).toEqual(ANNAS);
});

test("a guest who logs in keeps the ads; the next customer and another country don't", async () => {
  const host = await startShop({ customer: undefined });
  await load();
  host.logIn(customers.anna);
  await load({ currentPage: 1 });
  expect([place(), getAdRequests(host).length]).toEqual([ANNAS, 1]);

  // The ads are fresh and the query is the same, so only the change of customer can replace them.
  host.logIn(customers.bela);
  await load({ currentPage: 0, reset: true });
  expect(place()).toEqual({ 3: 'care-662475', 8: 'care-878122' });

  host.answer({ [SEARCH]: echo });
  host.setLocale('de-AT');
  await settle();
  // The echo for "shampoo" is still due after 100 ms, so the empty row shows that the former
  // country's ads are gone.
  await load();
  expect([place(), getAdRequests(host).at(-1)?.url]).toEqual([{}, '/at/search?query=shampoo']);
});

// The store must be emptied even without a group; otherwise the old ads would show again once
// group "a" is back.
test("a customer's ads leave with them, also while the host names no group", async () => {
  const host = await startShop();
  await load();
  host.logOut();
  await setGroup(host, '');
  await load({ currentPage: 0, reset: true });
  await setGroup(host, 'a');
  expect(place()).toEqual({});
});

// `stale` is too old and `waiting` has no answer, so both go. `fresh` is exactly 60,000 ms old,
// which still counts, and ends the purge before it reaches `behind`.
test('a purge ends at the first fresh answer', () => {
  const stores = getMapOfRetailMediaStoreAPIs();
  stores.clear();
  for (const [queryKey, age] of Object.entries({ stale: 70_000, waiting: 0, fresh: 60_000, behind: 90_000 })) {
    const retailMediaResponse = age ? { data: { products: [] }, timestamp: Date.now() - age } : undefined;
    createRetailMediaStore({ queryKey, query: '', retailMediaResponse });
  }
  deleteOldEntriesFromRetailMediaStore(60_000);
  expect([...stores.keys()]).toEqual(['fresh', 'behind']);
});
