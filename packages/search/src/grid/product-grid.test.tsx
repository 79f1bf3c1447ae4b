/*
 * Runs the product grid on a simulated host and checks what is shown, what the service is asked
 * and what is tracked. `open` starts a host, shows the grid and lets the first answer arrive;
 * `happen` performs an event and lets time pass after it; `shown`, `requests` and `tracked` read
 * the outcome. `host` and `drawn` are shared by the tests: `open` replaces the host, and a test
 * empties `drawn` just before the step whose drawing it measures. To change the service midway, a
 * test calls `host.answer` after `open`.
 */
import { HttpError, registerComponent, startCore, unlistedScreen } from '@qv/core';
import {
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  type SimulatedHost,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import {
  followQvLink,
  type MixedInTile,
  navigateToBrandSearch,
  type PlacementRequest,
  type ProductSearchGridProps,
  registerComposingModule,
  registerSearchTile,
  registerStoreAvailabilityFilter,
  registerTileProvider,
  resetTileProviders,
  type SearchTileProps,
  startTracking,
} from '@qv/integration';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { Switch, Text } from 'react-native';
import type { QueryParams } from '../query/query-data';
import { addRelatedTag, getRelatedTags } from '../query/related-tags-store';
import { getMapOfProductSearchStoreAPIs } from '../results/search-stores';
import { registerLoadGuidedSearchData } from '../search-screen/registries';
import { initProductSearch } from '../start-product-search';
import { useProductSearchTrackingStore } from '../tracking/tracking-store';
import { ProductGridInitializer } from './product-grid-initializer';

// Comes before the core starts, so that timers set from here on follow the test's clock.
jest.useFakeTimers();
startCore();
startTracking();
initProductSearch();

const onNoResults = jest.fn();
const GRID = unlistedScreen('Grid');
registerComponent(GRID, (grid: ProductSearchGridProps) => (
  <ProductGridInitializer {...grid} onNoResults={onNoResults} />
));
registerStoreAvailabilityFilter(({ isSelected, onValueChange }) => (
  <Switch
    value={isSelected}
    onValueChange={isFilterSelected =>
      onValueChange({ filterKey: 'storeIdsWithAvailability', filterValue: '7', isFilterSelected })
    }
  />
));

registerComposingModule({
  id: 'Banner',
  // The query is put there by `ModuleList`, which adds `data` even to a module that came without
  // any.
  renderComponent: ({ moduleData }) => <Text>Mehr zu {moduleData.data.query}</Text>,
});

let drawn: string[] = [];
// Like the real tile, it keeps its first properties for as long as it shows the same.
const Tile = memo(
  ({ product, onPress }: SearchTileProps) => <Text onPress={() => onPress?.(product)}>{product.name}</Text>,
  (before, now) => before.product.wob === now.product.wob && before.product.name === now.product.name,
);
// `drawn` grows whenever the grid renders a tile, even if the memoised `Tile` inside then keeps
// its old output. That makes it the measure for needless drawing by the grid itself.
registerSearchTile(tile => {
  drawn.push(tile.product.name);
  return <Tile {...tile} />;
});

/** Enough for a token and an answer. */
const A_MOMENT = 10;
const SEARCH = 'GET /product-search/:country/search';
const facets = [
  { key: 'brandName', translation: 'Marken', values: [{ name: 'nelva', count: 1 }] },
  { key: 'popularFacet', translation: 'Beliebt', values: [{ name: 'Nachhaltigere Produkte', count: 1 }] },
];

/** Three pages of four; the products are named after their brand, else "P". */
function search({ query }: ServiceRequest) {
  // Pages count from 0: page 1 gives 1 * 4 + n, so the numbers 5 to 8.
  const currentPage = Number(query.get('currentPage'));
  const brand = query.get('brandName') ?? 'P';
  // The brand "none" and the query "xyz" are the two ways for a test to get an empty answer.
  const numbers = brand === 'none' || query.get('query') === 'xyz' ? [] : [1, 2, 3, 4].map(n => currentPage * 4 + n);
  // `n` is already the running number here, so only the third product of the first page is
  // sponsored.
  const products = numbers.map(n => ({ gtin: brand + n, wob: brand + n, name: brand + n, sponsored: n === 3 }));
  return { products, facets, currentPage, pageSize: 4, totalPages: 3, count: products.length * 3 };
}

let host: SimulatedHost;
/**
 * `surroundings` is spread last, so routes given there replace the default ones as a whole. A test
 * that passes its own has to name the search route again.
 */
async function open(grid: ProductSearchGridProps = { query: 'oil' }, surroundings?: Parameters<typeof startHost>[0]) {
  host = startHost({ routes: { [SEARCH]: search, [`${SEARCH}/static`]: search }, ...surroundings });
  host.show(GRID, grid);
  await passTime(A_MOMENT);
}

async function happen(event: () => void, millis = A_MOMENT) {
  act(event);
  await passTime(millis);
}
const list = () => screen.getByTestId('product-grid');
const reachEnd = () => happen(() => fireEvent(list(), 'endReached'));
/**
 * Works on the first store in the map, so it expects one open grid. The selection is laid over the
 * initial query and not over the present one: `narrow({})` therefore takes back every earlier
 * selection, but not what the grid was opened with.
 */
function narrow(selection: QueryParams) {
  const state = [...getMapOfProductSearchStoreAPIs().values()][0]?.getState();
  return happen(() => state?.applyQueryData({ updatedQueryData: { ...state.initialQueryData, ...selection } }));
}

/**
 * Gives the tiles in their order on the screen, and an empty string if there are none. Tiles are
 * recognised by their text, so the names and ids used in tests must be one of these prefixes with
 * a number.
 */
const shown = () =>
  screen
    .queryAllByText(/^(P|nelva|Ad)\d+$/)
    .map(tile => tile.props.children)
    .join(' ');
/**
 * Leaves out the host's other calls, such as those for a token. The address and the options are
 * the first two arguments of a call.
 */
const requests = () =>
  host.received
    .filter(({ args }) => /\/search(\/static)?\?/.test(String(args[0])))
    .map(({ args }) => ({
      url: args[0],
      ...(args[1] as { queryParams: QueryParams; headers: Record<string, string> }),
    }));
/**
 * The payload is the last argument but one. User actions come before system actions in the list,
 * so the order says nothing about time between the two kinds.
 */
const tracked = (type: string) =>
  [...host.calls('EventTracker', 'trackUserAction'), ...host.calls('EventTracker', 'trackSystemAction')]
    .filter(([name]) => name === type)
    .map(call => JSON.parse(String(call.at(-2))));

function provideAds() {
  // Read by `useMixin` at each drawing, which is why `put` must change it before it wakes the
  // listeners.
  let slots: Record<number, MixedInTile> = {};
  const listeners = new Set<() => void>();
  const provider = {
    type: 'ad',
    gridTypes: ['search', 'category'] as const,
    tileView: ({ tileData }: { tileData: MixedInTile }) => <Text>{tileData.metadata.id}</Text>,
    loadTilesData: jest.fn(),
    // New records at every drawing.
    useMixin: ({ isAnyFilterSelected }: PlacementRequest) =>
      Object.assign([], isAnyFilterSelected ? [] : JSON.parse(JSON.stringify(slots))),
    subscribe({ callback }: { callback: () => void }) {
      listeners.add(callback);
      return () => void listeners.delete(callback);
    },
    trackSeen: jest.fn(),
    onSearchResultChanged: jest.fn(),
    onProductSearchGridDidAppear: jest.fn(),
    onUnmountProductSearchGrid: jest.fn(),
  };
  registerTileProvider(provider);
  const put = (ids: Record<number, string>) =>
    happen(() => {
      slots = Object.fromEntries(Object.entries(ids).map(([at, id]) => [at, { metadata: { type: 'ad', id } }]));
      // Goes over a copy, because a Set also visits what is added during the loop: a listener that
      // subscribes anew when called would be called again.
      for (const listener of [...listeners]) listener();
    });
  // Names each ad after its slot: `place(0, 3)` puts Ad0 first and Ad3 fourth.
  const place = (...places: number[]) => put(Object.fromEntries(places.map(at => [at, `Ad${at}`])));
  return { ...provider, listeners, put, place };
}

// Providers and the `onNoResults` mock outlive a test, so both are emptied before the next one.
beforeEach(() => {
  resetTileProviders();
  onNoResults.mockClear();
});

test('pages to the end, asks for each page once, and draws no row again', async () => {
  const ads = provideAds();
  await open();
  await ads.place(0, 3);
  drawn = [];
  // Both events fall into one act, before the grid can draw the loading state. Page 1 must still
  // be asked for only once.
  await happen(() => {
    fireEvent(list(), 'endReached');
    fireEvent(list(), 'endReached');
  });
  expect(shown()).toBe('Ad0 P1 P2 Ad3 P3 P4 P5 P6 P7 P8');
  expect(drawn).toEqual(['P5', 'P6', 'P7', 'P8']);

  drawn = [];
  // Slot 9 was held by P8, which moves on to the eleventh place. The tiles before it keep theirs
  // and must not be drawn.
  await ads.place(0, 3, 9);
  expect(drawn).toEqual(['P8']);

  await reachEnd();
  // Page 2 is the last of three, so this second arrival at the end must ask for nothing.
  await reachEnd();
  expect(requests().map(({ queryParams }) => queryParams.currentPage)).toEqual(['0', '1', '2']);
  expect(ads.listeners.size).toBe(1);
});

test('a new selection replaces a page that is on its way, and is not paged before it has come', async () => {
  await open();
  // The unfiltered page takes 500 ms and the filtered answer 100 ms, so the outdated page would
  // arrive last and would show if it were not dropped.
  host.answer({ [SEARCH]: request => slowly(request.query.has('brandName') ? 100 : 500, search(request)) });
  await reachEnd();
  await narrow({ brandName: ['nelva'] });
  await passTime(1000);
  expect(shown()).toBe('nelva1 nelva2 nelva3 nelva4');
  expect(screen.getByRole('button', { name: /Filter sind ausgewählt/ })).toBeOnTheScreen();

  await narrow({});
  // The answer to the cleared selection is still on its way here. Had this asked for page 1 as
  // well, P5 to P8 would follow in the list.
  await reachEnd();
  await passTime(1000);
  expect(shown()).toBe('P1 P2 P3 P4');
});

test.each([
  ['the filters and the sort', refuse(500), /81-50/, 'nelva1 nelva2 nelva3 nelva4'],
  ['the filters and the sort, also after half an answer', { count: 12 }, /81-88/, 'nelva1 nelva2 nelva3 nelva4'],
  ['neither, if it is them that the service refuses', refuse(400), /81-40/, 'P1 P2 P3 P4'],
])('after a failed page the retry begins at the first page with %s', async (_, answer, code, products) => {
  await open();
  // Both a filter and a sort are set, so that the retry shows whether the selection was kept or
  // given up. After a 400 the query itself is to blame, and the retry falls back to the initial
  // one, sorted by relevance.
  await narrow({ brandName: ['nelva'], sort: 'new' });
  host.answer({ [SEARCH]: answer });
  await reachEnd();
  expect(screen.getByText(code)).toBeOnTheScreen();
  host.answer({ [SEARCH]: search });
  await happen(() => fireEvent.press(screen.getByText('Erneut versuchen')));
  expect(shown()).toBe(products);
  expect(requests().at(-1)?.queryParams.sort).toBe(products.startsWith('P') ? 'relevance' : 'new');
});

test('a search that has failed without a network is repeated with the network', async () => {
  await open(undefined, { isOnline: false });
  expect(screen.getByText(/81-49/)).toBeOnTheScreen();
  await happen(() => host.setOnline(true));
  expect(shown()).toBe('P1 P2 P3 P4');
  // The search is tracked once, although it took two attempts.
  expect(tracked('search')).toHaveLength(1);
});

test('a page that is cut off with the network follows with it, and the list stays', async () => {
  await open();
  drawn = [];
  // Lets no time pass, so that the page is still on its way when the network goes.
  act(() => void fireEvent(list(), 'endReached'));
  await happen(() => host.setOnline(false));
  await happen(() => host.setOnline(true));
  expect([shown(), drawn]).toEqual(['P1 P2 P3 P4 P5 P6 P7 P8', ['P5', 'P6', 'P7', 'P8']]);
});

test('who comes back after an hour sees all pages anew; what fails is kept and asked for again with the network', async () => {
  await open();
  await narrow({ brandName: ['nelva'] });
  await reachEnd();
  const comeBack = () => {
    host.open('ProductDetailLauncher');
    host.close();
    return passTime(A_MOMENT);
  };
  host.forget();
  // One minute short of the hour, coming back must not ask for anything. The further minute below
  // crosses the limit.
  await passTime(59 * 60_000);
  await comeBack();
  expect(requests()).toEqual([]);

  await passTime(60_000);
  host.answer({ [SEARCH]: refuse(500) });
  await comeBack();
  // Two pages are shown, but once the first request has failed the second page is not asked for.
  expect(requests()).toHaveLength(1);
  expect(shown()).toBe('nelva1 nelva2 nelva3 nelva4 nelva5 nelva6 nelva7 nelva8');

  // Turns nelva1 into nelva91, which `shown` still recognises, so that new answers can be told
  // from the kept ones.
  const renamed = (request: ServiceRequest) => {
    const answer = search(request);
    return {
      ...answer,
      products: answer.products.map(product => ({ ...product, name: product.name.replace('a', 'a9') })),
    };
  };
  host.answer({ [SEARCH]: renamed });
  host.setOnline(false);
  await happen(() => host.setOnline(true));
  expect(shown()).toBe('nelva91 nelva92 nelva93 nelva94 nelva95 nelva96 nelva97 nelva98');
  // Paging goes on behind the two renewed pages, with the filter still set.
  await reachEnd();
  expect(requests().at(-1)?.queryParams).toMatchObject({ brandName: ['nelva'], currentPage: '2' });
});

test.each([
  ['forgets to answer is asked again', slowly(10_000_000), 2],
  ['refuses for good is not', refuse(404), 1],
])('results of an hour ago stay, and a service that %s', async (_, answer, count) => {
  await open();
  await passTime(3_600_000);
  // The slow answer would take 10,000 seconds, far longer than the hundred that pass below, so
  // that request can't succeed by waiting.
  host.answer({ [SEARCH]: answer });
  host.forget();
  host.open('ProductDetailLauncher');
  host.close();
  await passTime(A_MOMENT);
  // Only a request made from here on gets products. The count shows which failure leads to one:
  // two requests after the silence, one after the 404.
  host.answer({ [SEARCH]: search });
  for (let second = 0; second < 100; second += 1) await passTime(1000);
  expect([shown(), requests().length]).toEqual(['P1 P2 P3 P4', count]);
});

test('a silent tracking service holds back the first search for two seconds, and the next not again', async () => {
  const silent = slowly(60_000, { userToken: 'late' });
  const routes = { [SEARCH]: search, 'GET /tracking/keys/algolia': silent };
  await open(undefined, { consents: { 'ILbYohTj-': true }, routes });
  expect(requests()).toEqual([]);
  // The token service would answer after 60 seconds; the search goes out without it after two.
  await passTime(2000);
  expect(shown()).toBe('P1 P2 P3 P4');
  screen.unmount();

  // Shown on the same host and not through `open`, which would start another one. Only a moment
  // passes this time, so a second wait of two seconds would leave the list empty.
  host.show(GRID, { query: 'soap' });
  await passTime(A_MOMENT);
  expect(shown()).toBe('P1 P2 P3 P4');
});

test('a search without hits says so once; filtering down to none, and back, is no search without hits', async () => {
  await open({ query: 'xyz' });
  expect(screen.getByText('Keine Ergebnisse gefunden')).toBeOnTheScreen();
  expect([screen.queryByRole('button'), screen.queryByRole('switch')]).toEqual([null, null]);
  expect(tracked('noProductsFound')).toMatchObject([{ query: 'xyz' }]);
  expect(onNoResults).toHaveBeenCalledTimes(1);
  screen.unmount();

  await open();
  await narrow({ brandName: ['none'] });
  expect(screen.getByRole('button', { name: /Filter sind ausgewählt/ })).toBeOnTheScreen();
  await narrow({});
  expect(tracked('noProductsFound')).toHaveLength(1);
  // The mock is not cleared within the test, so the one call is still that of "xyz".
  expect(onNoResults).toHaveBeenCalledTimes(1);
});

test.each<[string, QueryParams, QueryParams, boolean]>([
  ['a filter', {}, { brandName: ['none'] }, true],
  ["the customer's store", {}, { storeIdsWithAvailability: '7' }, true],
  ['a link', { brandName: ['none'] }, {}, false],
])('what %s leaves without products or facets: filtered %j, %j, %s', async (_, queryParams, selection, isFiltered) => {
  const ads = provideAds();
  const searchWithoutFacets = (request: ServiceRequest) => {
    const answer = { ...search(request), facets: undefined };
    // `search` knows nothing of stores, so the empty answer for the customer's store is made here.
    return request.query.has('storeIdsWithAvailability') ? { ...answer, products: [] } : answer;
  };
  await open({ query: 'oil', queryParams }, { routes: { [SEARCH]: searchWithoutFacets } });
  await ads.place(0, 1);
  // For the link the selection is empty, and the brand "none" stays as part of the initial query.
  // It doesn't count as a filter, so the ads remain.
  await narrow(selection);
  expect(shown()).toBe(isFiltered ? '' : 'Ad0 Ad1');
  expect(screen.queryAllByRole('button', { name: /Filter sind ausgewählt/ })).toHaveLength(isFiltered ? 1 : 0);
  expect(screen.queryAllByText('Keine Ergebnisse gefunden')).toHaveLength(isFiltered ? 1 : 0);
});

test.each<[QueryParams, string]>([
  [{}, 'Ad0 Ad1'],
  [{ brandName: ['none'] }, ''],
])('ads neither go nor come before the next answer to a search that found nothing: %j', async (selection, stays) => {
  const ads = provideAds();
  await open({ query: 'xyz' });
  await ads.place(0, 1);
  await narrow(selection);
  // The delay leaves a gap in which the query is already changed but the answer is not there. The
  // ads must follow the answer: they stay after an unfiltered search, and stay away after a
  // filtered one.
  host.answer({ [SEARCH]: request => slowly(500, search(request)) });
  await narrow({});
  expect(shown()).toBe(stays);
  await passTime(500);
  expect(shown()).toBe('Ad0 Ad1');
});

test('the search outlasts a lost connection, and leaves nothing behind when its screen closes', async () => {
  const ads = provideAds();
  await open({ searchType: 'editorial-search', queryParams: { 'allCategories.id': ['040'] } });
  const queryKey = expect.stringMatching(/^noquery-\w+-allCategories.id-040$/);
  const request = { queryKey, allCategoriesId: '040', sort: 'editorial_relevance', gridType: 'category' };

  drawn = [];
  await happen(() => host.setOnline(false));
  // The lost connection covers the results without dropping them: afterwards the same tiles are
  // back and `drawn` is still empty.
  expect(shown()).toBe('');
  await happen(() => host.setOnline(true));
  expect([shown(), drawn]).toEqual(['P1 P2 P3 P4', []]);
  await reachEnd();
  await happen(() => fireEvent(list(), 'refresh'));
  // Three calls belong to opening, paging and refreshing; the lost connection adds none. The first
  // carries the category as the array that the grid was opened with and names no page, the later
  // ones carry plain text.
  expect(ads.loadTilesData.mock.calls.flat()).toEqual([
    { ...request, allCategoriesId: ['040'] },
    { ...request, currentPage: 1, reset: false },
    { ...request, currentPage: 0, reset: true },
  ]);
  expect(ads.onSearchResultChanged).toHaveBeenLastCalledWith({
    queryKey,
    searchResult: expect.objectContaining({ count: 12 }),
  });
  expect(ads.onUnmountProductSearchGrid).not.toHaveBeenCalled();

  screen.unmount();
  expect(ads.onUnmountProductSearchGrid.mock.calls).toEqual([[queryKey]]);
  // Neither a store nor a subscription of the closed grid may be left.
  expect([getMapOfProductSearchStoreAPIs().size, ads.listeners.size]).toEqual([0, 0]);
});

describe('when the phone changes hands', () => {
  // Sums up a request as country, page, brand and token, such as "de 1 nelva" with the token
  // behind. Missing parts drop out, while page 0 stays because it is the text "0".
  const asked = () =>
    requests().map(({ url, queryParams, headers }) =>
      [String(url).match(/\/(\w+)\/search\?/)?.[1], queryParams.currentPage, queryParams.brandName, headers.user_token]
        .filter(Boolean)
        .join(' '),
    );

  async function openWhilePaging(customer?: typeof customers.anna) {
    await open(undefined, { customer, consents: { 'ILbYohTj-': true } });
    await narrow({ brandName: ['nelva'] });
    // The delay of 100 ms outlasts the moment that `reachEnd` waits, so page 1 is still on its way
    // when the test changes the customer. Requests up to then are forgotten.
    host.answer({ [SEARCH]: request => slowly(100, search(request)) });
    await reachEnd();
    host.forget();
    drawn = [];
  }

  test("a guest's login keeps the list, and further pages are the customer's", async () => {
    await openWhilePaging();
    await happen(() => host.logIn(customers.anna), 200);
    // The first page is not drawn again, and the interrupted page 1 is asked for once more with
    // the customer's token.
    expect(drawn).toEqual(['nelva5', 'nelva6', 'nelva7', 'nelva8']);
    await reachEnd();
    const token = `customer-${customers.anna.id}`;
    expect(asked()).toEqual([`de 1 nelva ${token}`, `de 2 nelva ${token}`]);

    await happen(() => host.logOut());
    expect(shown()).toBe('');
  });

  test.each([
    ['a logout', () => host.logOut(), /^de 0 nelva guest-/],
    ['another customer', () => host.logIn(customers.bela), `de 0 nelva customer-${customers.bela.id}`],
    [
      'a logout and a login in one breath',
      () => {
        // Both happen in one act, and only one request is expected, with the second customer's
        // token. A search for the guest in between would be one too many.
        host.logOut();
        host.logIn(customers.bela);
      },
      `de 0 nelva customer-${customers.bela.id}`,
    ],
    ['another country', () => host.setLocale('de-AT'), /^at 0 customer-/],
  ])('%s takes the results away at once, and searches anew', async (_, change, request) => {
    await openWhilePaging(customers.anna);
    await happen(change);
    // The new answer takes 100 ms, so a list still visible here would be that of the former
    // customer.
    expect(shown()).toBe('');
    await passTime(200);
    // The expected request for another country names no brand: there the filters are dropped,
    // while a logout or another customer keeps them.
    expect(asked()).toEqual([expect.stringMatching(request)]);
    expect(shown()).toMatch(/^\w+1 \w+2 \w+3 \w+4$/);
  });

  test('a logout keeps the added words, and forgets which search was the last', async () => {
    await openWhilePaging(customers.anna);
    const [queryKey = ''] = getMapOfProductSearchStoreAPIs().keys();
    act(() => addRelatedTag(queryKey, 'mild'));
    await happen(() => host.logOut());
    // The new store is opened with the kept query, and `openGrid` clears the added words only
    // without one.
    expect(getRelatedTags(queryKey)).toEqual(['mild']);
    expect(useProductSearchTrackingStore.getState().metadata).toBeUndefined();
  });
});

test("a coupon's products come from the service's cache, without the token and without other tiles", async () => {
  const loadTilesData = jest.fn();
  // This provider names no grid types, just like those in mixin.test.ts that are asked for a
  // search grid. That it isn't asked here is due to the kind of search.
  registerTileProvider({ type: 'ad', loadTilesData, subscribe: () => undefined });
  await open({ cached: true, searchType: 'coupon-products', queryParams: { couponCodes: '4711' } });
  expect(shown()).toBe('P1 P2 P3 P4');
  expect(requests().map(({ url, queryParams, headers }) => [url, queryParams, headers])).toEqual([
    [
      expect.stringContaining('/de/search/static?'),
      { currentPage: '0', sort: 'relevance', pageSize: '24', couponCodes: '4711' },
      { 'x-qv-product-search-tags': 'presentation:grid;search-type:coupon-products;channel:app' },
    ],
  ]);
  expect(loadTilesData).not.toHaveBeenCalled();
});

test.each<[string, typeof customers.anna | undefined, () => void, string | undefined]>([
  ["a guest's login", undefined, () => host.logIn(customers.anna), 'de_product_relevance'],
  ["another customer's login", customers.anna, () => host.logIn(customers.bela), undefined],
  ['another country', customers.anna, () => host.setLocale('de-AT'), undefined],
])(
  'after %s, purchases count for the last search only if the same person makes them',
  async (_, customer, change, index) => {
    await open(undefined, { customer });
    // The grid is closed before the change, so the result depends on the tracking store alone and
    // not on a new search.
    screen.unmount();
    await happen(change);
    expect(useProductSearchTrackingStore.getState().metadata?.index).toBe(index);
  },
);

test('remarks of a wrong type cost only themselves', async () => {
  // The object among the tags and the number as a query are of the wrong type. The products and
  // the tag "sanft" beside them must still show.
  const remarks = {
    userData: { key: 'user.hint.no-results' },
    relatedTags: [{ tag: 'mild' }, 'sanft'],
    modifiedQuery: 7,
  };
  const routes = { [SEARCH]: (request: ServiceRequest) => ({ ...search(request), ...remarks }) };
  await open(undefined, { routes });
  expect(shown()).toBe('P1 P2 P3 P4');
  expect(screen.getByText('sanft')).toBeOnTheScreen();
});

test('a barcode that a link has written as a number is searched for', async () => {
  // The cast lets a number past the type, as a link does at runtime.
  await open({ query: 4058172 as never });
  expect(requests()[0]?.queryParams.query).toBe('4058172');
});

test('a tile that an ad has moved reports its present place', async () => {
  const ads = provideAds();
  await open();
  await ads.place(0, 1);
  // P3 moved from the third place to the fifth when the two ads came. `Tile` ignores a changed
  // `onPress`, so the callback from its first drawing has to find the new position.
  fireEvent.press(screen.getByText('P3'));
  expect(tracked('searchProductPosition')).toEqual([{ gtin: 'P3', position: 5, searchQuery: 'oil' }]);
  expect(tracked('sponsoredProductClicked')).toEqual([{ wob: 'P3', gtin: 'P3', query: 'oil' }]);
});

test('tiles count as seen after half a second mostly in view', async () => {
  const ads = provideAds();
  await open();
  await ads.place(0);
  const layout = (y: number, height: number) => ({ nativeEvent: { layout: { x: 0, y, width: 390, height } } });
  // Two tiles share a row, and each name stands for its row: Ad0 with P1, P2 with P3, then P4.
  // Each row is 300 high.
  for (const [row, name] of ['P1', 'P2', 'P4'].entries())
    fireEvent(screen.getByText(name), 'layout', layout(row * 300, 300));
  // The third row reaches from 600 to 900, so 200 of its 300 are in view. That is not enough, and
  // P4 is missing from the seen products.
  fireEvent(list(), 'layout', layout(0, 800));
  await passTime(499);
  expect(ads.trackSeen).not.toHaveBeenCalled();
  await passTime(200);
  expect(tracked('productSeen')).toEqual([{ items: ['P1', 'P2', 'P3'] }]);
  expect(tracked('sponsoredProductSeen')).toMatchObject([{ gtin: 'P3' }]);
  expect(ads.trackSeen.mock.calls).toMatchObject([[{ metadata: { gridPosition: 1, query: 'oil' } }]]);
});

test('a tile that takes the place of another leaves its neighbour alone, and is seen in its turn', async () => {
  const ads = provideAds();
  await open();
  await ads.place(0, 2);
  const layout = (y: number, height: number) => ({ nativeEvent: { layout: { x: 0, y, width: 390, height } } });
  for (const [row, name] of ['P1', 'P2', 'P4'].entries())
    fireEvent(screen.getByText(name), 'layout', layout(row * 300, 300));
  // Exactly two rows fit, so both ads and their neighbours are in view and P3 and P4 are not.
  fireEvent(list(), 'layout', layout(0, 600));
  await passTime(1000);
  ads.trackSeen.mockClear();

  drawn = [];
  await ads.put({ 0: 'Ad0', 2: 'Ad9' });
  expect(shown()).toMatch(/^Ad0 P1 Ad9 P2 P3 P4/);
  // P2 shares the row with the exchanged ad and must not be drawn again.
  expect(drawn).toEqual([]);
  expect(ads.trackSeen).not.toHaveBeenCalled();
  await passTime(2000);
  // Ad0 is expected once more although it kept its place, together with the new Ad9.
  expect(ads.trackSeen.mock.calls.map(([{ tileData }]) => tileData.metadata.id)).toEqual(['Ad0', 'Ad9']);
});

test('coming back to the results is reported', async () => {
  const ads = provideAds();
  await open();
  host.open('ProductDetailLauncher');
  host.close();
  expect(tracked('search').map(({ backClick }) => backClick)).toEqual([false, true]);
  // One call in all, although the grid has been on the screen twice.
  expect(ads.onProductSearchGridDidAppear).toHaveBeenCalledTimes(1);
});

test("the switch for the customer's store follows the query, and a store that changes nothing in it starts no search", async () => {
  await open();
  // The query holds no store yet, so switching off changes nothing. Opening and three switches
  // thus make three requests, not four.
  await happen(() => fireEvent(screen.getByRole('switch'), 'valueChange', false));
  await happen(() => fireEvent(screen.getByRole('switch'), 'valueChange', true));
  expect(screen.getByRole('switch').props.value).toBe(true);
  await happen(() => fireEvent(screen.getByRole('switch'), 'valueChange', false));
  expect(requests().map(({ queryParams }) => queryParams.storeIdsWithAvailability)).toEqual([
    undefined,
    '7',
    undefined,
  ]);
});

test('banners that failed come by themselves, but never above what is being read', async () => {
  // Used up one by one: the first load fails, the second brings the banner, and further ones would
  // get an empty answer.
  const answers = [new HttpError(500), { modules: [{ type: 'Banner' }] }];
  registerLoadGuidedSearchData(async () => {
    const answer = answers.shift();
    if (answer instanceof HttpError) throw answer;
    return answer ?? {};
  });
  const scrollTo = (y: number) => {
    const size = { width: 390, height: 800 };
    fireEvent.scroll(list(), {
      nativeEvent: { contentOffset: { x: 0, y }, contentSize: { ...size, height: 3000 }, layoutMeasurement: size },
    });
  };
  await open({ query: 'soap', reloadModules: true });
  scrollTo(900);
  await passTime(10_000);
  // The list is scrolled down by 900, so a banner inserted now would push away what is being read.
  expect(screen.queryByText('Mehr zu soap')).toBeNull();
  scrollTo(0);
  await passTime(30_000);
  expect(screen.getByText('Mehr zu soap')).toBeOnTheScreen();
});

test('banners and the hint on sustainable products stand above the tiles', async () => {
  registerLoadGuidedSearchData(async () => ({ modules: [{ type: 'Banner' }, { type: 'Unknown' }] }));
  await open({ query: 'oil', reloadModules: true });
  expect(screen.getByText('Mehr zu oil')).toBeOnTheScreen();
  expect(screen.queryByText('Mehr erfahren')).toBeNull();
  await narrow({ popularFacet: ['Nachhaltigere Produkte'] });
  expect(screen.getByRole('link', { name: 'Mehr erfahren' })).toBeOnTheScreen();
  // The count includes the module of unknown type, for which `ModuleList` draws nothing.
  expect(tracked('searchResultPageModulesDisplayed')).toEqual([
    { term: 'oil', modulesCount: 2, source: 'guided-search-modules' },
  ]);
});

test.each([
  ['a brand', () => navigateToBrandSearch('nelva'), 'nelva', 'search-type:search'],
  ['a link', () => followQvLink('qvLink://searchresult/filters=brandName:nelva'), '', 'search-type:editorial'],
])('%s opens its products', async (_, follow, title, tag) => {
  // The host is started without `open`, because the overview must be reached by the navigation
  // itself and not by showing the grid.
  host = startHost({ routes: { [SEARCH]: search, [`${SEARCH}/static`]: search } });
  follow();
  const opened = host.front;
  expect(opened).toMatchObject({ key: 'ProductOverviewLauncher', title });
  // The parameters go through JSON, as the navigation wrote them, so whatever doesn't survive that
  // is missing on the opened screen.
  host.show('ProductOverviewLauncher', JSON.parse(String(opened?.launchParameters)));
  await passTime(A_MOMENT);
  expect(shown()).toBe('nelva1 nelva2 nelva3 nelva4');
  expect(requests()[0]?.headers['x-qv-product-search-tags']).toBe(
    `presentation:grid;${tag};channel:app;editorial-type:brand`,
  );
});
