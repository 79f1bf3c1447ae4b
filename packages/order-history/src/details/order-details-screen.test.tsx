/*
 * Drives the order details screen through the simulated host and checks what it draws, which
 * requests it sends and which messages it raises. Each test starts a host for one customer, opens
 * the screen and moves the fake clock on, since loads, repeats and redraws happen only as time
 * passes. The expected values rest on the simulator's own orders; those that a test changes are
 * picked up by the next load.
 */
import { Navigator, registerComponent, startCore, unlistedScreen } from '@qv/core';
import { complete, createOrders, customers, passTime, refuse, startHost } from '@qv/host-simulator/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { OrderListItem, registerOrderHistoryComponents, startOrderHistory, useInvalidationStore } from '../index';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startOrderHistory();
  registerOrderHistoryComponents();
});

const ORDER = 'GET /orders/v8/order/:orderId';
const ON_ITS_WAY = 41859116;

type Host = ReturnType<typeof startHost>;
/**
 * The options are spread last, so they can add routes or even replace the customer.
 */
const startAsAnna = (options?: Parameters<typeof startHost>[0]) => startHost({ customer: customers.anna, ...options });
/**
 * Counts only requests below /orders/, so that whatever else goes over the network doesn't disturb
 * the expected numbers.
 */
const requestsOf = (host: Host) => host.calls('Network', 'GET').filter(([url]) => String(url).includes('/orders/'));
/**
 * Undefined while no status is drawn, as during the login hint or an error.
 */
const status = () => screen.queryByTestId('order-info-status')?.children.join('');

// What is drawn within one span of time starts its load only at the end of it.
async function settle() {
  await passTime(10);
  await passTime(10);
}
async function open(host: Host, orderId: unknown = ON_ITS_WAY) {
  host.show('OrderHistoryDetails', { orderId });
  await settle();
  return host;
}

test('the order is loaded again every 30 seconds; a failure takes nothing away, and the next time brings the news', async () => {
  const host = await open(startAsAnna());
  // Changes the orders that the host holds, not the screen: the news shows only after the next
  // load.
  const setStatus = (newest: string) => {
    for (const order of host.use(createOrders)({ customerId: customers.anna.id, locale: 'de-DE' }))
      order.status = newest;
  };
  setStatus('DELIVERED');
  // With the 20 ms of settle() this ends about a second before the repeat is due; the 1100 ms that
  // follow carry the clock past it.
  await passTime(29_000);
  expect([status(), requestsOf(host).length]).toEqual(['Auf dem Weg zu Dir', 1]);
  await passTime(1100);
  expect(status()).toBe('Bei Dir angekommen');

  setStatus('RETURN');
  host.answer({ [ORDER]: refuse(500) });
  // The third request is the refused one: the count proves that it was sent, the old status that
  // its failure replaced nothing.
  await passTime(30_000);
  expect([status(), requestsOf(host).length]).toEqual(['Bei Dir angekommen', 3]);
  host.answerAsUsual();
  await passTime(30_100);
  expect(status()).toBe('Deine Bestellung wurde zurückgesendet');
});

test('a covered order asks for nothing; back in front it is loaded at once, and says once for each loss that it is offline', async () => {
  const host = await open(startAsAnna());
  const isOffline = { kind: 'offline' };
  // An hour would hold 120 repeats if the covered screen went on loading.
  host.open('ShoppingList');
  await passTime(3_600_000);
  expect(requestsOf(host)).toHaveLength(1);
  host.close();
  await settle();
  expect(requestsOf(host)).toHaveLength(2);
  // Five minutes offline span ten repeats, yet add one message. Each return adds one request to
  // the two already made: 3 after the first loss, 4 after the second.
  for (const losses of [1, 2]) {
    host.setOnline(false);
    await passTime(300_000);
    expect(host.messages).toEqual(Array(losses).fill(expect.objectContaining(isOffline)));
    host.setOnline(true);
    await settle();
    expect(requestsOf(host)).toHaveLength(2 + losses);
  }
});

// The loaded order is SENT, so a list that says SENT has nothing to learn. The minute holds
// further loads of the same order, and these must not ask the list again.
test.each([
  ['SENT', 0],
  ['OPEN', 1],
])('a list that says "%s" of an order that is on its way is asked again %i times', async (said, times) => {
  const reload = jest.fn();
  useInvalidationStore.getState().update(reload);
  const order = { orderId: ON_ITS_WAY, status: said } as Parameters<typeof OrderListItem>[0]['order'];
  registerComponent(unlistedScreen('Purchases'), () => <OrderListItem order={order} />);
  const host = startAsAnna();
  host.show('Purchases');
  await open(host);
  await passTime(60_000);
  expect(reload).toHaveBeenCalledTimes(times);
});

test.each([complete(500, { message: 'down' }), complete(200), { orderId: ON_ITS_WAY }])(
  'the answer %j is no order',
  async answer => {
    await open(startAsAnna({ routes: { [ORDER]: answer } }));
    expect(screen.getByText(/\(91-50\)$/)).toBeTruthy();
  },
);

// Null has to be passed on as it is: only undefined would make open() fall back to its default
// order.
test.each(['../orderhistory', '7?x', '', null])('the id %j is never asked for', async orderId => {
  const host = await open(startAsAnna(), orderId);
  expect(screen.getByText(/\(91-50\)$/)).toBeTruthy();
  expect(requestsOf(host)).toEqual([]);
});

test.each<[string, (host: Host) => void]>([
  ['offline', host => host.setOnline(false)],
  ['on a network that lets nothing through', host => host.answer({ [ORDER]: refuse(904) })],
])('%s, an order that was opened before shows, and no other', async (_, loseNetwork) => {
  const host = await open(startAsAnna());
  // Takes the drawn order away, so that what shows next must come from what was kept.
  screen.unmount();
  loseNetwork(host);
  await open(host);
  expect(status()).toBe('Auf dem Weg zu Dir');
  expect(host.messages).toContainEqual(expect.objectContaining({ kind: 'offline', feature: 'orderhistory' }));
  await open(host, 41851482);
  expect(screen.getByText('Keine Internetverbindung')).toBeTruthy();
});

test('the next customer never sees the order of the one before', async () => {
  const host = await open(startAsAnna());
  host.logOut();
  await settle();
  await userEvent.press(screen.getByRole('button', { name: 'Jetzt anmelden' }));
  expect(host.calls('Login', 'startLogin')).toHaveLength(1);
  expect(requestsOf(host)).toHaveLength(1);

  host.logIn(customers.anna);
  await settle();
  expect(status()).toBe('Auf dem Weg zu Dir');

  // Replaced by a function that does nothing, so the test can count the attempts to leave while
  // the screen stays where it is.
  const close = jest.spyOn(Navigator, 'navigateBack').mockImplementation();
  host.logOut();
  await settle();
  host.logIn(customers.bela);
  await settle();
  expect(status()).toBeUndefined();
  // One request more than before Anna's return: Bela's login must not ask for Anna's order.
  expect(requestsOf(host)).toHaveLength(2);
  // The login still lies above it.
  expect(close).not.toHaveBeenCalled();
  host.close();
  await settle();
  expect(close).toHaveBeenCalledTimes(1);
  close.mockRestore();
});

// The same person in both rows: only the locale decides whether the family name comes first.
test.each([
  ['de-DE', 'Béla Moritz'],
  ['hu-HU', 'Moritz Béla'],
])('%s addresses the order to %s', async (locale, name) => {
  await open(startHost({ customer: customers.bela, locale }), 52079264);
  expect(screen.getAllByText(name)).toHaveLength(2);
  expect(screen.getByText('Hinterhaus, 2. Stock')).toBeTruthy();
});

test('a help tile opens its page of the shop', async () => {
  const host = await open(startAsAnna());
  await userEvent.press(screen.getByText('Rücksendung & Rückerstattung'));
  expect(host.calls('EventTracker', 'trackUserAction').at(-1)?.[0]).toBe('order_help_return');
  expect(host.calls('RaZavoDuridid', 'openExternally')).toEqual([
    [expect.stringMatching(/^https:.*\w\/kemt-faqs-return$/)],
  ]);
});
