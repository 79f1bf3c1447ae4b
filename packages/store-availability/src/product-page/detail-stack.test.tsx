/*
 * Opens a product page on the simulated host and checks what its buy box shows and what it tells
 * the buy button. `openProduct` first empties the caches by a change of country, then starts a
 * host with the surroundings of the case and lets the first answers arrive. The tests go on by
 * pressing links, changing the store, cutting the network or letting time pass, and read the
 * screen, the host's calls and `getAvailability`.
 */
import {
  getDeliveryTimesAddress,
  getGlobalConfig,
  registerComponent,
  startCore,
  UrlProvider,
  unlistedScreen,
} from '@qv/core';
import { customers, passTime, refuse, type SimulatedHost, startHost, stores } from '@qv/host-simulator/testing';
import { getAvailability, getDetailEmbedding, notifyAvailability } from '@qv/integration';
import { act, screen, userEvent } from '@testing-library/react-native';
import { startCustomerAccount, startStoreAvailability } from '../index';

// The repeats after a failure take seconds, which `passTime` skips instead of waiting.
jest.useFakeTimers();

const DETAIL = 'GET /store-availability/:country/availabilities/detail/wobs/:wob';
const FEATURES = 'GET /store-availability/:country/availability/features';
const PICKUP_INFO = 'So funktioniert die Express-Abholung im qv-Markt';
const [karlsruhe, closed, withoutPickup, busy] = stores;

beforeAll(() => {
  startCore();
  startStoreAvailability();
  startCustomerAccount();
  UrlProvider.registerUrl('deliverytimes', getDeliveryTimesAddress(getGlobalConfig()));
  // A product page reduced to the first embedding of the buy box, so any text on the screen comes
  // from the lines under test.
  registerComponent(unlistedScreen('Product'), ({ wob }: { wob: number }) =>
    getDetailEmbedding('buyBoxInfo')[0]?.getEmbedding({ wob, gtin: wob }),
  );
});

type Surroundings = Parameters<typeof startHost>[0];

async function openProduct(surroundings: Surroundings = {}) {
  // A trip abroad ends what the former test has left in the caches.
  startHost({ locale: 'pl-PL' });
  // The spread comes last, so a case can replace the store, and `selectedStore: undefined` really
  // means none.
  const host = startHost({ selectedStore: karlsruhe, ...surroundings });
  host.show('Product', { wob: 7 });
  await passTime(100);
  return host;
}

/** Only the store could sell it. */
const inStore = (code: string, details: string[], stockLevel?: number, further?: object) => ({
  [DETAIL]: { pickupStoreAvailability: { status: { code, details }, stockLevel }, ...further },
});
const inStock = inStore('OK', ['CHECK_SUCCESSFUL'], 3);

test('tells all three ways, leads to the map and the explanations, and opens the buy button', async () => {
  const host = await openProduct({ customer: customers.anna });
  for (const text of [
    'Online verfügbar',
    'Standardversand in 2-3 Werktagen',
    'Express-Lieferung möglich (5 Stück)',
    '5 Stück im gewählten Markt',
    'in 2 Std. abholbereit verpackt in Deinem qv-Markt',
  ])
    expect(screen.getByText(text)).toBeTruthy();
  // Other parts of the app learn of the page's result through this shared availability, not from
  // the screen.
  expect(getAvailability(7)).toEqual({ isPurchasable: true, quantitySelection: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] });

  await userEvent.press(screen.getByRole('button', { name: PICKUP_INFO }));
  await userEvent.press(screen.getByRole('button', { name: 'Mehr Informationen zur Express-Lieferung' }));
  expect(host.calls('Navigation', 'start')).toEqual([
    ['ContentContainer', 'Express-Abholung im qv-Markt', '{"contentID":"v3_5_0_expressDelivery_container"}'],
    ['ContentContainer', 'Express-Lieferung', '{"contentID":"expresslieferung"}'],
  ]);
  await userEvent.press(screen.getByRole('link', { name: 'qv-Markt ändern' }));
  expect(host.calls('StoreFinder', 'openStoreAvailability')[0]?.[0]).toBe('7');
});

const THREE = '3 Stück im gewählten Markt';
const UNKNOWN = 'Verfügbarkeit im Markt nicht abrufbar';

// Each row gives the surroundings, the text of the store's line and what is offered beside it. The
// stock is the same 3 pieces in the first rows, yet the article can be bought only where the store
// packs orders or the country has no express pickup to check.
test.each<[string, Surroundings, string, string[]]>([
  ['in stock', { routes: inStock }, THREE, ['link', 'info', 'buy']],
  ['a country without pickup', { routes: { ...inStock, [FEATURES]: {} } }, THREE, ['link', 'buy']],
  ['a store without pickup', { routes: inStock, selectedStore: withoutPickup }, THREE, ['link', 'info']],
  ['a busy store', { routes: inStock, selectedStore: busy }, THREE, ['link', 'info']],
  ['a closed store', { routes: inStock, selectedStore: closed }, 'Dein qv-Markt ist dauerhaft geschlossen', ['link']],
  ['no store', { routes: inStock, selectedStore: undefined }, 'Verfügbarkeit in einem qv-Markt prüfen', []],
  ['switched off', { routes: { ...inStock, [FEATURES]: { storeAvailabilityFeaturesDisabled: true } } }, UNKNOWN, []],
  ['online only', { routes: inStore('OK', ['ONLINE_ONLY'], 3) }, 'Nicht in qv-Märkten erhältlich', ['info']],
  [
    'an unknown detail first',
    { routes: inStore('ERROR', ['NEW', 'LISTING_CHECK_FAILED']) },
    'Im gewählten Markt nicht im Sortiment',
    ['link'],
  ],
  ['a warning without a text', { routes: inStore('WARN', ['PREDICTION_CHECK_FAILED'], 3) }, UNKNOWN, ['link']],
  [
    'a success without a text',
    { routes: inStore('OK', ['PREDICTION_CHECK_FAILED'], 3) },
    THREE,
    ['link', 'info', 'buy'],
  ],
  ['a success without a count', { routes: inStore('OK', ['CHECK_SUCCESSFUL']) }, UNKNOWN, ['link', 'info']],
  ['no word of the store', { routes: { [DETAIL]: {} } }, UNKNOWN, []],
  [
    'high demand',
    { routes: inStore('OK', ['CHECK_SUCCESSFUL'], 3, { showWarningBanner: true }) },
    THREE,
    ['link', 'warning', 'buy'],
  ],
  [
    'high demand, none left',
    { routes: inStore('ERROR', ['STOCK_LEVEL_CHECK_FAILED'], 0, { showWarningBanner: true }) },
    'Im gewählten Markt nicht verfügbar',
    ['link'],
  ],
])('the line of the store: %s', async (_, surroundings, text, expected) => {
  // The routes of most rows replace the whole answer about the article with one that knows the
  // store alone, so "buy" depends on the store and not on online stock.
  await openProduct(surroundings);
  expect(screen.getByText(text)).toBeTruthy();
  // The warning takes the place of the pickup text, and the info button goes with that text. That
  // is why the row with high demand lists "warning" but no "info"; with none left there is no
  // warning either.
  const offered = {
    link: screen.queryByText('qv-Markt ändern'),
    info: screen.queryByRole('button', { name: PICKUP_INFO }),
    warning: screen.queryByText(/hohen Nachfrage/),
    buy: getAvailability(7).isPurchasable,
  };
  // Keeps the names of what was found in the order of `offered`, so the expected lists must follow
  // it: link, info, warning, buy.
  expect(Object.entries(offered).flatMap(([name, isThere]) => (isThere ? name : []))).toEqual(expected);
});

test("a tile's older answer doesn't close the buy button of the page in front", async () => {
  const host = await openProduct();
  // Repeats what is known of the article and changes only whether it can be bought, as an outdated
  // tile would.
  const tellAsTile = () => act(() => notifyAvailability(7, { ...getAvailability(7), isPurchasable: false }));
  tellAsTile();
  // The page in front has its own answer, which outweighs the tile's.
  expect(getAvailability(7).isPurchasable).toBe(true);
  host.open('Other');
  tellAsTile();
  // Now another page is in front, so the tile's answer counts.
  expect(getAvailability(7).isPurchasable).toBe(false);
  host.close();
  // Back in front, the product page's answer holds again without a new load.
  expect(getAvailability(7).isPurchasable).toBe(true);
});

// Both ways must lead to a new request: waiting on the open page, and opening the article again,
// for which the failure must not have been kept.
test.each<[string, (host: SimulatedHost) => unknown]>([
  ['a moment later', () => passTime(15_000)],
  ['on the next page', host => host.show('Product', { wob: 7 })],
])('a failed load shows and tells nothing, and is repeated %s', async (_, goOn) => {
  const host = await openProduct({ routes: { [DETAIL]: refuse(500) } });
  expect(screen.queryAllByText(/./)).toEqual([]);
  // The placeholder has to go as well, or a failed load would look like one that is still running.
  expect(screen.queryByTestId('availability-loading')).toBeNull();
  // Empty rather than not purchasable: a failure says nothing about the article.
  expect(getAvailability(7)).toEqual({});
  host.answerAsUsual();
  await goOn(host);
  await passTime(100);
  expect(getAvailability(7).isPurchasable).toBe(true);
});

// One of the two side services fails at a time. Its line is left out, but the buy button doesn't
// wait for it.
test.each([
  ['GET /store-order/delivery-status', 'Express-Lieferung möglich (5 Stück)'],
  ['GET /deliverytimes/*', 'Standardversand in 2-3 Werktagen'],
])('without "%s" the article can be bought, and "%s" comes later', async (route, text) => {
  const host = await openProduct({ customer: customers.anna, routes: { [route]: refuse(500) } });
  expect(screen.queryByText(text)).toBeNull();
  expect(getAvailability(7).isPurchasable).toBe(true);
  host.answerAsUsual();
  // Nobody touches the page meanwhile; the request is repeated by itself within these ten seconds.
  await passTime(10_000);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a failed change of store takes away what the former one has, until the network is back', async () => {
  const host = await openProduct({ customer: customers.anna });
  // Offline before the store changes, so that the load for the new store is the one that fails.
  host.setOnline(false);
  host.selectStore(withoutPickup);
  await passTime(100);
  // Matches the stock, the pickup text and the link to the map alike, so nothing of the former
  // store may remain.
  expect(screen.queryByText(/Markt/)).toBeNull();
  // Online sale and delivery don't depend on the chosen store, so their lines stay during the
  // failure.
  expect(screen.getByText('Online verfügbar')).toBeTruthy();
  expect(screen.getByText('Express-Lieferung möglich (5 Stück)')).toBeTruthy();
  host.setOnline(true);
  await passTime(100);
  // This text belongs to the new store, which proves that the return of the network has led to a
  // load for it and not to the old lines.
  expect(screen.getByText('Express-Abholung im gewählten Markt leider nicht möglich')).toBeTruthy();
});
