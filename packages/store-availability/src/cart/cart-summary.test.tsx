/*
 * Tests the cart's availability summary and entry hints together, against a simulated host that
 * answers the service requests. A small Cart component renders both from a shared item store, and
 * openCart prepares the host, fills the cart and waits for the first answers. The tests then
 * change quantities, stores, customers or answers, and check the visible texts and the last state
 * reported to the checkout. Time is faked, so answers and retries arrive only when a test lets
 * time pass.
 */
import {
  createListeners,
  getDeliveryTimesAddress,
  getGlobalConfig,
  registerComponent,
  startCore,
  UrlProvider,
  unlistedScreen,
} from '@qv/core';
import {
  complete,
  customers,
  expectConsoleError,
  passTime,
  refuse,
  type ServiceRequest,
  slowly,
  startHost,
  stores,
} from '@qv/host-simulator/testing';
import { type CartItem, getStoreAvailabilitySummaryProvider } from '@qv/integration';
import { act, screen, userEvent } from '@testing-library/react-native';
import { AppState, type AppStateStatus, View } from 'react-native';
import { create } from 'zustand';
import * as infoHint from '../hints/info-hint';
import { startCustomerAccount, startStoreAvailability } from '../index';
import * as showableKey from '../texts/showable-key';

jest.useFakeTimers();

const CART = 'GET /store-availability/:country/availabilities/cart';
const DELIVERY = 'GET /store-order/delivery-status';
const ADDRESSES = 'GET /api/customer/addresses';
const DAYS = 'GET /deliverytimes/:shop/:stage/timeBounds.json';
const APOLOGY = 'Leider ist etwas schief gegangen. Bitte versuche es zu einem späteren Zeitpunkt noch einmal.';
/**
 * The order of the host's stores matters here, as they are picked by position.
 */
const [karlsruhe, closed, withoutPickup, busy] = stores;
const lowStock = 586698;

/**
 * Lives outside React so that a test can change the cart while it is on screen.
 */
const useItems = create<{ items: CartItem[] }>(() => ({ items: [] }));
const reported = jest.fn();
const appStates = createListeners<AppStateStatus>();

function Cart() {
  const { items } = useItems();
  // Falls back to a plain View when no provider is registered, so the missing texts fail the test
  // rather than the rendering.
  const { Summary = View, AvailabilityHints = View } = getStoreAvailabilitySummaryProvider() ?? {};
  return (
    <>
      <Summary items={items} onAvailabilityStateChange={reported} />
      {items.map(({ wob }) => (
        <AvailabilityHints key={wob} wob={wob} />
      ))}
    </>
  );
}

// Runs once for the whole file; each test starts a host of its own in openCart.
beforeAll(() => {
  startCore();
  startStoreAvailability();
  startCustomerAccount();
  UrlProvider.registerUrl('deliverytimes', getDeliveryTimesAddress(getGlobalConfig()));
  registerComponent(unlistedScreen('Cart'), Cart);
});

const withLowStock = (quantity: number) => [
  { wob: 7, quantity: 2 },
  { wob: lowStock, quantity },
];
const chooseQuantity = (quantity: number) => act(() => useItems.setState({ items: withLowStock(quantity) }));
/**
 * Goes through background first, so that the listeners see a change to active and not just a
 * repeated state.
 */
const returnToApp = () => act(() => (['background', 'active'] as const).forEach(appStates.tell));
/**
 * Reads only the latest report, and gives undefined when nothing has been reported since the mock
 * was cleared.
 */
const canCheckOut = () => reported.mock.lastCall?.[0].isAggregateCheckOk;

type Surroundings = Parameters<typeof startHost>[0];

async function openCart({ routes, ...surroundings }: Surroundings = {}) {
  // Routes app state listeners into appStates, whose add returns the function that removes them
  // again; returnToApp depends on this.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, hear) => ({ remove: appStates.add(hear) }));
  const asked: string[] = [];
  // Records the decoded query and then answers as the host usually would.
  const answer = ({ query, usually }: ServiceRequest) => {
    asked.push(decodeURIComponent(String(query)));
    return usually();
  };
  // The test's own routes come last and replace the recording ones, so asked stays empty for a
  // route that a test overrides.
  const host = startHost({
    customer: customers.anna,
    selectedStore: karlsruhe,
    ...surroundings,
    routes: { [CART]: answer, [DELIVERY]: answer, ...routes },
  });
  // The mock is shared by all tests, so earlier reports must go before the cart is shown.
  reported.mockClear();
  // Filled before the screen opens, so the first render already has both items.
  chooseQuantity(1);
  host.show('Cart');
  await passTime(100);
  return { host, asked };
}

test('tells all three ways in one request, and opens the checkout', async () => {
  const { host, asked } = await openCart();
  // The order counts: the delivery status is asked before the cart. Its articleCount of 3 adds up
  // the pieces, 2 of the first item and 1 of the second.
  expect(asked).toEqual([
    'country=DE&postcode=76135&articleCount=3',
    'items=7:2&items=586698:1&withOvz=true&pickupStoreId=1204&deliveryStoreId=1204',
  ]);
  for (const text of [
    'Lieferung in 2-3 Werktagen',
    'Express-Lieferung',
    'morgen, 17:00 - 20:00 Uhr',
    /^Express-Abholung ab \d\d\.\d\d\., \d\d:\d\d Uhr$/,
    'Kaiserstraße 41, Karlsruhe',
    'Verfügbar (5 Stück) für Express-Lieferung',
    'Momentan nur wenige (2 Stück) verfügbar für Express-Abholung',
  ])
    expect(screen.getByText(text)).toBeTruthy();
  // Comparing the whole list of calls also proves that the checkout was told only once.
  expect(reported.mock.calls).toEqual([
    [{ isAggregateCheckOk: true, quantitySelectionsByWob: { 7: expect.any(Array), [lowStock]: [1, 2, 3, 4, 5] } }],
  ]);
  // The link passes the cart on as wob:quantity pairs joined by commas.
  await userEvent.press(screen.getByRole('link', { name: 'qv-Markt ändern' }));
  expect(host.calls('StoreFinder', 'openSummaryMap')[0]?.[0]).toBe('7:2,586698:1');
});

/**
 * Starts from a possible delivery, so a case names only the fields that differ.
 */
const delivery = (answer: object) => ({
  routes: { [DELIVERY]: { storeId: '1204', status: 'OK', message: 'DELIVERY_POSSIBLE', ...answer } },
});
const slotOn = (dateParam: string) =>
  delivery({ timeslot: { date: 'DATE_GIVEN', dateParam, from: '08:00', to: '10:00' } });

// Each row gives a name, the surroundings, a text that must appear and a pattern that must not.
// Patterns such as Stück.*Abholung catch the entry lines of a way that is ruled out, and {{
// catches a placeholder left unfilled.
test.each<[string, Surroundings, string | RegExp, RegExp]>([
  [
    'no store',
    { selectedStore: undefined },
    'Bitte wähle für die Express-Abholung einen qv-Markt',
    /ändern|Stück.*Abholung/,
  ],
  ['a closed store', { selectedStore: closed }, 'Dein qv-Markt ist dauerhaft geschlossen', /Stück.*Abholung/],
  ['a store without pickup', { selectedStore: withoutPickup }, /Markt leider nicht möglich$/, /Stück.*Abholung/],
  ['a busy store', { selectedStore: busy }, /maximale Stückzahl überschritten$/, /Stück.*Abholung/],
  ['a full tour', { customer: customers.bela }, 'Express-Lieferung bereits ausgebucht', /Stück.*Lieferung/],
  [
    'too many pieces',
    delivery({ status: 'ERROR', message: 'MAXIMUM_ARTICLE_COUNT_EXCEEDED', messageParam: '10' }),
    '(max. 10 Stück)',
    /Stück.*Lieferung/,
  ],
  ['a pause in deliveries', delivery({ message: 'TEMP_DISABLED' }), 'Express-Lieferung', /Stück.*Lieferung/],
  [
    'a message without a text',
    delivery({ status: 'ERROR', message: 'LISTING_CHECK_FAILED' }),
    'Express-Lieferung nicht möglich',
    /codes/,
  ],
  ['a later day', slotOn('2024-05-06'), 'Montag, 06.05., 08:00 - 10:00 Uhr', /{{/],
  ['a day that is none', slotOn('soon'), 'Express-Lieferung', /08:00 - |{{/],
  ['no shipping days', { routes: { [DAYS]: complete(404, {}) } }, 'Express-Lieferung', /Werktagen|{{|nicht möglich/],
])('%s', async (_, surroundings, shown, missing) => {
  await openCart(surroundings);
  expect(screen.getByText(shown)).toBeTruthy();
  expect(screen.queryAllByText(missing)).toEqual([]);
  // Holds for every row: trouble with delivery or pickup leaves the checkout open as long as
  // another way works.
  expect(canCheckOut()).toBe(true);
});

// One way with OK is enough for the checkout, even if the other summaries are absent, whereas a
// WARN is not.
test.each([
  ['pickupCheckSummary', 'OK', true],
  ['deliveryCheckSummary', 'OK', true],
  ['ovzCheckSummary', 'WARN', false],
])('an answer with only a %s of %s', async (summary, code, isOk) => {
  await openCart({ routes: { [CART]: { [summary]: { status: { code, details: ['CHECK_SUCCESSFUL'] } } } } });
  expect(canCheckOut()).toBe(isOk);
  // Two matches, one for each item in the cart.
  expect(screen.getAllByText('Momentan online nicht verfügbar')).toHaveLength(2);
});

test('too many pieces: the banners stay until the answer, which draws only what it changes', async () => {
  await openCart();
  // Spied on only after the first drawing, so that it counts just the redrawing caused by the new
  // quantity.
  const drawn = jest.spyOn(showableKey, 'findShowableKey');
  chooseQuantity(3);
  expect(screen.getByText('Lieferung in 2-3 Werktagen')).toBeTruthy();
  // The new quantity alone must not redraw the hints; the old ones stay until the answer is there.
  expect(drawn).not.toHaveBeenCalled();
  await passTime(100);
  expect(screen.getByText('Lieferung nicht möglich')).toBeTruthy();
  expect(screen.getByText('Nur 2 Stück online verfügbar')).toBeTruthy();
  expect(canCheckOut()).toBe(false);
  // Hints that are still OK after the answer are equal to the former ones, so their lines must not
  // be drawn again.
  expect(drawn.mock.calls.filter(([{ code }]) => code === 'OK')).toEqual([]);
  drawn.mockRestore();
});

test('the late answer for a former quantity reaches no entry', async () => {
  const { host } = await openCart();
  // Delays the answer for 3 pieces by 1000 ms, so that it arrives after the one for 2 pieces.
  host.answer({ [CART]: async ({ usually }: ServiceRequest) => slowly(1000, await usually()) });
  chooseQuantity(3);
  // Lets the request for 3 pieces go out while the slow answer is still in place.
  await passTime(100);
  host.answerAsUsual();
  chooseQuantity(2);
  // Waits well beyond the delay, so the late answer has arrived by the time of the checks and
  // would show if it were used.
  await passTime(2000);
  expect(screen.getAllByText('Online verfügbar')).toHaveLength(2);
  expect(canCheckOut()).toBe(true);
});

type Host = ReturnType<typeof startHost>;

// Each row is an occasion on which a failed load must be tried again; the rest of the test is the
// same for all.
test.each<[string, (host: Host) => unknown]>([
  ['a moment has passed', () => passTime(15_000)],
  ['the cart changes', () => chooseQuantity(2)],
  ['the app returns', returnToApp],
  ['the store changes', host => host.selectStore(withoutPickup)],
  ['the network returns', host => host.setOnline(true)],
  [
    'the cart comes to the front',
    host => {
      host.open('Other');
      host.close();
    },
  ],
])('after a failed load the cart apologises until %s', async (_, tryAgain) => {
  const { host } = await openCart({ routes: { [CART]: refuse(500) } });
  expect(screen.getByText(APOLOGY)).toBeTruthy();
  // A failure must not leave the entries with loading placeholders.
  expect(screen.queryByTestId('availability-loading')).toBeNull();
  expect(canCheckOut()).toBe(false);
  // The service recovers before the occasion, so only a new request stands between the apology and
  // the hints.
  host.answerAsUsual();
  await tryAgain(host);
  await passTime(100);
  expect(screen.queryByText(APOLOGY)).toBeNull();
  expect(screen.getAllByText('Online verfügbar')).toHaveLength(2);
  expect(canCheckOut()).toBe(true);
});

// These three sources are optional: a failure hides only the text that depends on them and leaves
// the checkout open.
test.each([
  [ADDRESSES, 'Express-Lieferung'],
  [DELIVERY, 'Express-Lieferung'],
  [DAYS, 'Lieferung in 2-3 Werktagen'],
])('without "%s" the rest is told and can be ordered; "%s" comes later, and stays', async (route, text) => {
  const { host } = await openCart({ routes: { [route]: refuse(500) } });
  expect(screen.queryByText(text)).toBeNull();
  expect(canCheckOut()).toBe(true);
  host.answerAsUsual();
  // No other occasion is given here, so the missing text can only come from a retry after some
  // time.
  await passTime(10_000);
  expect(screen.getByText(text)).toBeTruthy();
  // The second failure follows a success, and the value already loaded must outlast it.
  host.answer({ [route]: refuse(500) });
  returnToApp();
  await passTime(100);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a store that could not be asked is asked again when the cart comes to the front', async () => {
  const { host } = await openCart({ routes: { 'GET /stores/*': refuse(500) } });
  // A store that can't be loaded shows the same message as one without pickup, until it is asked
  // again.
  expect(screen.getByText(/Markt leider nicht möglich$/)).toBeTruthy();
  host.answerAsUsual();
  host.open('Other');
  host.close();
  await passTime(100);
  expect(screen.getByText(/^Express-Abholung ab/)).toBeTruthy();
});

test.each<[string, (host: Host) => void]>([
  ['the cart changes', () => chooseQuantity(2)],
  ['the network returns', host => host.setOnline(true)],
])('banners that cannot be drawn close the checkout only until %s', async (_, tryAgain) => {
  // React reports errors caught by a boundary on the console, so the message is announced
  // beforehand.
  expectConsoleError('cannot be drawn');
  const broken = jest.spyOn(infoHint, 'InfoHint').mockImplementation(() => {
    throw new Error('cannot be drawn');
  });
  const { host } = await openCart();
  // Repaired before the retry, while the failure stays on screen: the boundary does not draw again
  // until its key changes.
  broken.mockRestore();
  expect(screen.getByText(APOLOGY)).toBeTruthy();
  expect(screen.queryByTestId('availability-loading')).toBeNull();
  expect(canCheckOut()).toBe(false);
  tryAgain(host);
  await passTime(100);
  expect(canCheckOut()).toBe(true);
});

// Failing to refresh an unchanged cart keeps the checkout open. A new quantity that can't be
// checked brings the apology, yet the earlier good result still counts.
test('a failure closes the checkout only for a cart that has never been checked', async () => {
  const { host } = await openCart();
  host.answer({ [CART]: complete(500) });
  returnToApp();
  await passTime(100);
  expect(canCheckOut()).toBe(true);
  chooseQuantity(2);
  await passTime(100);
  expect(screen.getByText(APOLOGY)).toBeTruthy();
  // The quantities offered for selection survive the failure too.
  expect(reported).toHaveBeenLastCalledWith({
    isAggregateCheckOk: true,
    quantitySelectionsByWob: expect.objectContaining({ [lowStock]: [1, 2, 3, 4, 5] }),
  });
});

// Pickup hints belong to the former store and must go even though the new check failed, while
// hints for online orders and delivery remain valid.
test('a failed change of store takes away what the former one has, and leaves the checkout open', async () => {
  const { host } = await openCart();
  host.answer({ [CART]: refuse(500) });
  host.selectStore(withoutPickup);
  await passTime(100);
  expect(screen.queryByText(/Abholung|Kaiserstraße/)).toBeNull();
  expect(screen.getByText('Lieferung in 2-3 Werktagen')).toBeTruthy();
  expect(screen.getByText('Verfügbar (5 Stück) für Express-Lieferung')).toBeTruthy();
  expect(canCheckOut()).toBe(true);
});

test('a return to the app finds a new address, with one request for the cart', async () => {
  const { host, asked } = await openCart();
  // Changes the address behind the app's back; nothing but the return to the app makes it look
  // again.
  host.changeCustomer({ address: customers.bela.address });
  returnToApp();
  await passTime(100);
  expect(screen.getByText('Express-Lieferung bereits ausgebucht')).toBeTruthy();
  // Two in all: one from opening the cart and one from the return, so the new address and the
  // return together cause no second check.
  expect(asked.filter(query => query.startsWith('items'))).toHaveLength(2);
});

// Hints depend on customer and country, so neither may inherit what was shown for the former one.
test.each<[string, (host: Host) => void]>([
  ['customer', host => host.logIn(customers.bela)],
  ['country', host => host.setLocale('de-AT')],
])('another %s sees none of the former hints', async (_, change) => {
  const { host } = await openCart();
  act(() => change(host));
  // Checked before any time passes. The pattern matches any text at all, so even a single leftover
  // hint would fail.
  expect(screen.queryAllByText(/./)).toEqual([]);
  await passTime(100);
  expect(screen.getAllByText('Online verfügbar')).toHaveLength(2);
});
