/*
 * Runs product tiles on a simulated host and checks what they show, what they request and whether
 * the article can be bought. openGrid draws a tile and a buy button for each article, records the
 * tile requests and lets the first answers arrive. The tests then change the store, customer,
 * locale or network through the host and move the fake clock forward. The caches outlive a single
 * test, so openGrid empties them by a change of country.
 */
import { registerComponent, startCore, unlistedScreen } from '@qv/core';
import {
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  startHost,
  stores,
} from '@qv/host-simulator/testing';
import {
  getAvailability,
  getTileEmbedding,
  notifyAvailability,
  subscribeStoreAvailabilities,
  useAvailability,
} from '@qv/integration';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { AvailabilityItem } from '../hints/availability-item';
import { startCustomerAccount, startStoreAvailability } from '../index';
import * as showableKey from '../texts/showable-key';
import { fetchTileAvailabilities } from './tile-availabilities';

jest.useFakeTimers();

const TILES = 'GET /store-availability/:country/availabilities/tiles';
const FEATURES = 'GET /store-availability/:country/availability/features';
const ALLOWED = 'GET /stores/orderservices/expresspickup/is-allowed/:storeId';
const [karlsruhe, closed, withoutPickup] = stores;
/**
 * Article numbers named after the case they stand for in the table below. 206579, for example, is
 * not sold online but is in stock in the first store.
 */
const [shampoo, storeOnly, soldOut, lowStock, unmentioned] = [12, 206579, 865067, 586698, 617198];

const buttonDrawn = jest.fn();
/**
 * Knows nothing of the tile beside it and learns from useAvailability alone whether to appear. It
 * reports each drawing to buttonDrawn, so a test can count needless ones.
 */
function BuyButton({ wob }: { wob: number }) {
  const { isPurchasable } = useAvailability(wob);
  buttonDrawn(wob);
  return isPurchasable ? <Text>{`buy ${wob}`}</Text> : null;
}

beforeAll(() => {
  startCore();
  startStoreAvailability();
  startCustomerAccount();
  registerComponent(unlistedScreen('Grid'), ({ wobs }: { wobs: number[] }) =>
    wobs.map(wob => (
      <View key={wob}>
        {getTileEmbedding('bottom')[0]?.getEmbedding({ wob, gtin: wob })}
        <BuyButton wob={wob} />
      </View>
    )),
  );
});

async function openGrid(wobs: number[], { routes, ...surroundings }: Parameters<typeof startHost>[0] = {}) {
  const asked: URLSearchParams[] = [];
  const answer = ({ query, usually }: ServiceRequest) => {
    asked.push(query);
    return usually();
  };
  // A trip abroad ends what the former test has left in the caches.
  startHost({ locale: 'pl-PL' });
  // The routes of a test are spread last. A test that answers TILES itself thereby replaces the
  // recorder, and asked stays empty.
  const host = startHost({ selectedStore: karlsruhe, ...surroundings, routes: { [TILES]: answer, ...routes } });
  host.show('Grid', { wobs });
  // Counted before any time passes, while the tiles still wait for their answers.
  const placeholders = screen.queryAllByTestId('availability-loading').length;
  // The batch leaves on a timer, so without this step no tile request would have gone out yet.
  await passTime(100);
  return { host, asked, placeholders };
}

const canBuy = (wob: number) => screen.queryByText(`buy ${wob}`) !== null;

test('150 tiles ask in two requests, and not again for ten minutes', async () => {
  const wobs = Array.from({ length: 150 }, (_, index) => index + 1);
  const { host, asked, placeholders } = await openGrid(wobs);
  // Two placeholders for each of the 150 tiles.
  expect(placeholders).toBe(300);
  expect(asked.map(query => query.getAll('wobs').map(Number))).toEqual([wobs.slice(0, 100), wobs.slice(100)]);
  expect(asked[0]?.get('pickupStoreId')).toBe(karlsruhe.storeId);
  expect(screen.getAllByText(/^buy/)).toHaveLength(150);

  // After six minutes the stored answer still holds and the count stays at 2. After twelve it has
  // outlived its ten minutes, and the tile asks a third time.
  for (const requests of [2, 3]) {
    await passTime(6 * 60_000);
    host.show('Grid', { wobs: [1] });
    await passTime(100);
    expect(asked).toHaveLength(requests);
  }
});

test.each([
  ['in stock', shampoo, karlsruhe, 'Online verfügbar', 'Momentan verfügbar (10 Stück) in Deinem qv-Markt', true],
  ['no store', shampoo, undefined, 'Online verfügbar', 'Verfügbarkeit in einem qv-Markt prüfen', true],
  ['closed store', storeOnly, closed, 'Online nicht verfügbar', 'Dein qv-Markt ist dauerhaft geschlossen', false],
  ['store only', storeOnly, karlsruhe, 'Online nicht verfügbar', /^Momentan verfügbar/, true],
  ['store only, no pickup', storeOnly, withoutPickup, 'Online nicht verfügbar', /^Momentan verfügbar/, false],
  ['sold out', soldOut, karlsruhe, 'Momentan online nicht verfügbar', 'Nicht verfügbar in Deinem qv-Markt', false],
  ['low stock', lowStock, karlsruhe, 'Online verfügbar', /^Momentan verfügbar \(2 Stück\)/, true],
  [
    'no word',
    unmentioned,
    karlsruhe,
    'Momentan online nicht verfügbar',
    'Verfügbarkeit vor Ort momentan nicht abrufbar',
    false,
  ],
])('%s', async (_, wob, selectedStore, online, inStore, isPurchasable) => {
  await openGrid([wob], { selectedStore });
  expect(screen.getByText(online)).toBeTruthy();
  expect(screen.getByText(inStore)).toBeTruthy();
  expect(canBuy(wob)).toBe(isPurchasable);
  // The subscription is ended in the same statement, so heard can only have been told the state
  // that was already known.
  const heard = jest.fn();
  subscribeStoreAvailabilities(heard)();
  expect(heard).toHaveBeenCalledWith({ [wob]: { isPurchasable } });
});

test('the name of the store opens the map of the article', async () => {
  const { host } = await openGrid([shampoo]);
  await userEvent.press(screen.getByRole('link', { name: 'Deinem qv-Markt' }));
  expect(host.calls('StoreFinder', 'openStoreAvailability')[0]?.[0]).toBe('12');
});

// The last article can only be bought in the store, so its button is the one that changes. The
// online lines depend on no store and must not be worked out again.
test('a change of store keeps the lines until the answer, and draws only what it changes', async () => {
  const { host, asked } = await openGrid([shampoo, 253243, storeOnly]);
  const lineDrawn = jest.spyOn(showableKey, 'findShowableKey');
  // Forgets the drawings from opening the grid, so that the count starts with the change of store.
  buttonDrawn.mockClear();
  host.selectStore(withoutPickup);
  expect(screen.getAllByText(/^Momentan verfügbar/)).toHaveLength(3);
  await passTime(100);
  expect(screen.getAllByText(/^Momentan verfügbar/)).toHaveLength(2);
  expect(asked).toHaveLength(2);
  // The spy sees each hint that is turned into a text. An online hint among them would mean a line
  // drawn for nothing.
  expect(lineDrawn.mock.calls.filter(([{ hintText }]) => hintText.includes('online'))).toEqual([]);
  // The host hands its screens the new store, which draws each button once.
  expect(buttonDrawn.mock.calls.flat().slice(3)).toEqual([storeOnly]);
  lineDrawn.mockRestore();
});

// The former store's stock would be wrong for the new store, so its line goes. The button stays,
// as nothing has said that the article cannot be bought.
test('a failed change of store takes away what the former one has, but no button', async () => {
  const { host } = await openGrid([storeOnly]);
  host.answer({ [TILES]: refuse(500) });
  host.selectStore(withoutPickup);
  await passTime(100);
  expect(screen.queryByText(/qv-Markt/)).toBeNull();
  expect(screen.getByText('Online nicht verfügbar')).toBeTruthy();
  expect(canBuy(storeOnly)).toBe(true);
});

test.each([FEATURES, ALLOWED, TILES])('a silent "%s" keeps things from being bought for a minute', async route => {
  // The promise never settles, which stands for a service that neither answers nor fails.
  const { host } = await openGrid([shampoo], { routes: { [route]: () => new Promise(() => {}) } });
  expect(canBuy(shampoo)).toBe(false);
  host.answerAsUsual();
  // After a minute the silent request no longer blocks, and the next grid can ask again.
  await passTime(60_000);
  host.show('Grid', { wobs: [shampoo] });
  await passTime(100);
  expect(canBuy(shampoo)).toBe(true);
});

test("a tile that opens after a change of store never tells the former store's stock", async () => {
  const { host } = await openGrid([253243]);
  // The empty grid takes the tile down first. A tile that stays up may keep its old line until the
  // answer, but one that opens anew must not start with it.
  host.show('Grid', { wobs: [] });
  host.selectStore(withoutPickup);
  host.show('Grid', { wobs: [253243] });
  expect(screen.queryByText(/^Momentan verfügbar/)).toBeNull();
  await passTime(100);
  expect(screen.getByText('Nicht verfügbar in Deinem qv-Markt')).toBeTruthy();
});

test('a batch with two stores asks each for its own articles', async () => {
  const { asked } = await openGrid([]);
  const loads = ['1204', '2158', '1204'].map((storeId, index) => fetchTileAvailabilities(index + 1, storeId));
  await passTime(100);
  // The requests go out in the order in which each store first appears, and articles 1 and 3
  // travel together.
  expect(asked.map(query => `${query.get('pickupStoreId')} ${query.getAll('wobs')}`)).toEqual(['1204 1,3', '2158 2']);
  const found = await Promise.all(loads);
  // The answers come back in the order of the calls, although the second belongs to another
  // request.
  expect(found.map(tile => `${tile?.pickup?.storeId} ${tile?.pickup?.wob}`)).toEqual(['1204 1', '2158 2', '1204 3']);
});

test("express delivery comes with a login, and goes at once with the customer's logout", async () => {
  const { host } = await openGrid([shampoo]);
  host.logIn(customers.anna);
  await passTime(100);
  expect(screen.getByText('Express-Lieferung möglich (10 Stück)')).toBeTruthy();
  host.logOut();
  // No time passes between the logout and this check, so the line has to go without waiting for a
  // service.
  expect(screen.queryByText(/Express-Lieferung/)).toBeNull();
  expect(screen.getByText('Online verfügbar')).toBeTruthy();
  host.logIn(customers.bela);
  await passTime(100);
  expect(screen.getByText('Express-Lieferung bereits ausgebucht')).toBeTruthy();
});

// The line is rendered alone, with no parent that could draw it again. It therefore has to listen
// for the change of language itself.
test('a line that nothing draws anew follows the language', () => {
  const host = startHost();
  render(<AvailabilityItem hintText="basic.hints.onlineAvailability.codes.PURCHASABLE" />);
  expect(screen.getByText('Online verfügbar')).toBeTruthy();
  host.setLocale('pl-PL');
  expect(screen.getByText('Dostępny online')).toBeTruthy();
});

test('another country is asked anew, and the buttons hear an unchanged answer again', async () => {
  const { host, asked } = await openGrid([shampoo], { selectedStore: undefined });
  act(() => host.setLocale('de-AT'));
  // The new country has emptied what was known, so the button is gone until its answer comes.
  expect(canBuy(shampoo)).toBe(false);
  await passTime(100);
  expect(asked).toHaveLength(2);
  // The answer is the same as before. If it were compared with the last one and held back as
  // unchanged, the button would never return.
  expect(canBuy(shampoo)).toBe(true);
});

test('a tile leaves the quantities of the product page alone', async () => {
  const { host } = await openGrid([]);
  act(() => notifyAvailability(shampoo, { isPurchasable: false, quantitySelection: [1, 2] }));
  host.show('Grid', { wobs: [shampoo] });
  await passTime(100);
  // The tile reports only isPurchasable, which turns true. The quantities set before it must
  // survive that report.
  expect(getAvailability(shampoo)).toEqual({ isPurchasable: true, quantitySelection: [1, 2] });
});

test.each([
  ['the store has', ALLOWED, karlsruhe],
  ['express delivery brings', 'GET /store-order/delivery-status', withoutPickup],
])('what only %s can be bought again once "%s" answers', async (_, route, selectedStore) => {
  // Delivery status needs a customer, so only the second case logs one in. Its store has no
  // pickup, which leaves express delivery as the only way to buy this article.
  const surroundings = { selectedStore, customer: route === ALLOWED ? undefined : customers.anna };
  const { host } = await openGrid([storeOnly], { ...surroundings, routes: { [route]: refuse(500) } });
  expect(canBuy(storeOnly)).toBe(false);
  host.answerAsUsual();
  await passTime(300);
  // The return of the network is what makes the failed request be sent again.
  host.setOnline(true);
  await passTime(100);
  expect(canBuy(storeOnly)).toBe(true);
});

describe.each([
  ['the tiles are refused', { [TILES]: refuse(500) }],
  ['the tiles answer with an error', { [TILES]: complete(503, {}) }],
  ['the features fail', { [FEATURES]: refuse(500) }],
])('when %s', (_, routes) => {
  // Lets the table below name the type of the simulated host, which its callbacks take as a
  // parameter.
  type Host = ReturnType<typeof startHost>;
  test.each([
    ['the next tile', (host: Host) => host.show('Grid', { wobs: [1, 2] })],
    ['the return of the network', (host: Host) => host.setOnline(true)],
    [
      'the return to the screen',
      (host: Host) => {
        // Opening another screen and closing it brings the grid back into view, which counts as a
        // return.
        host.open('Other');
        host.close();
      },
    ],
  ])('the blocks stay empty until %s', async (_, tryAgain) => {
    const { host } = await openGrid([1, 2], { routes });
    // A failed request must end the placeholders too, or the tile would seem to load for ever.
    expect(screen.queryByTestId('availability-loading')).toBeNull();
    expect(screen.queryByText(/verfügbar|buy/)).toBeNull();
    host.answerAsUsual();
    await passTime(300);
    tryAgain(host);
    await passTime(100);
    // Well under ten minutes have passed, so this also shows that a failure is not kept like an
    // answer.
    expect([canBuy(1), canBuy(2)]).toEqual([true, true]);
  });
});
