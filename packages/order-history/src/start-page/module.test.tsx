/*
 * Tests the start page's orders from the request to the drawn tiles, against a simulated host
 * whose network, customer and orders each test sets. `load` runs the fetcher alone, `draw` calls
 * the renderer alone, and `Page` joins both through the integration's hook. Time is faked, so
 * answers arrive only when a test lets time pass.
 */
import { registerComponent, startCore, unlistedScreen } from '@qv/core';
import {
  createOrders,
  customers,
  expectConsoleError,
  passTime,
  type ServiceRequest,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { useRenderConfigWithFetchedData } from '@qv/integration';
import { act, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { FlatList, View } from 'react-native';
import { startOrderHistory } from '../index';
import { fetchStartPage } from './fetch-start-page';
import { OrderHistorySliderRenderer } from './module';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startOrderHistory();
});

type StartPageEntry = { type: string; data?: { orders: object[] } };
const loggedIn = { isLoggedIn: true };
/**
 * Time has to pass while the request is under way, or it would never settle. `allSettled` swallows
 * a failure at this point; returning `loading` still passes it on to the caller.
 */
async function load() {
  const loading = fetchStartPage(undefined, loggedIn);
  await Promise.allSettled([loading, passTime(10)]);
  return loading;
}
const loadIds = async () => (await load()).orders.map(({ orderId }) => orderId);
/**
 * Calls the renderer as a plain function, so that a test can compare its result with null without
 * rendering.
 */
const draw = (data?: object, customerContext = loggedIn) =>
  OrderHistorySliderRenderer({ moduleData: { type: 'QVAppOrderHistoryComponent', data }, customerContext });

const config = [{ type: 'QVAppOrderHistoryComponent' }];
/**
 * Takes the module through the hook, so the registered fetcher and its reloads are part of the
 * test.
 */
function Page() {
  const [[orders]] = useRenderConfigWithFetchedData<StartPageEntry>({ config, loginState: loggedIn });
  return draw(orders?.config.data);
}

/**
 * Without a real layout no list finds out what is in view, so the handler is called by hand.
 * `list` counts the `FlatList`s in render order: 0 is the page's, 1 the slider's.
 */
function report(list: number, item: string, index: number, isViewable: boolean) {
  const token = { item, index, isViewable };
  const { onViewableItemsChanged } = screen.UNSAFE_getAllByType(FlatList)[list]?.props ?? {};
  act(() => onViewableItemsChanged({ changed: [token], viewableItems: isViewable ? [token] : [] }));
}
const scrollPage = (isSliderInView: boolean) => report(0, 'slider', 1, isSliderInView);
const swipeTo = (index: number) => report(1, 'tile', index, true);

// The last `draw` passes an order along with a guest, which proves that the login is checked apart
// from the data.
test('a guest costs no request, and no orders take no room', async () => {
  const host = startHost();
  expect(draw(await fetchStartPage(undefined, {}))).toBeNull();
  expect(draw(undefined)).toBeNull();
  expect(draw({ orders: [{ orderId: 7 }] }, { isLoggedIn: false })).toBeNull();
  expect(host.calls('Network', 'GET')).toEqual([]);
});

test('a tile opens its order, the last one all purchases', async () => {
  const host = startHost({ customer: customers.anna });
  const { orders } = await load();
  expect(host.calls('Network', 'GET')).toEqual([
    [expect.stringMatching(/\/v8\/orderhistory\?page=0&size=5$/), expect.anything()],
  ]);
  // One order only, so that its status text is found just once.
  render(<View>{draw({ orders: orders.slice(0, 1) })}</View>);
  await userEvent.press(screen.getByText('Auf dem Weg zu Dir'));
  expect(host.front).toMatchObject({ key: 'OrderHistoryDetails', launchParameters: '{"orderId":41873307}' });
  await userEvent.press(screen.getByText('Alle meine Bestellungen auf einen Blick'));
  expect(host.front).toMatchObject({ key: 'PurchaseScreen', title: 'Meine Einkäufe' });
});

// Seen needs both lists to agree. The first two swipes report nothing, as the slider is out of
// view; scrolling to it reports tile 1, the latest one. Tile 2 and the teaser at index 5 follow at
// once, and after scrolling away tile 0 goes unreported.
test('a tile counts as seen only while the page shows the slider, and a delivered order then stays away', async () => {
  const host = startHost({ customer: customers.anna });
  const [first, second, third] = host.use(createOrders)({ customerId: customers.anna.id, locale: 'de-DE' });
  // The orders are changed in place before loading, since the simulated service answers from these
  // same objects.
  for (const order of [first, second]) Object.assign(order ?? {}, { status: 'DELIVERED' });
  render(<View>{draw(await load())}</View>);
  swipeTo(0);
  swipeTo(1);
  scrollPage(true);
  swipeTo(2);
  swipeTo(5);
  scrollPage(false);
  swipeTo(0);
  expect(host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => [type, keyword])).toEqual([
    ['order_startpage_viewed', '{"index":1,"orderId":41872954,"deliveryState":"DELIVERED"}'],
    ['order_startpage_viewed', '{"index":2,"orderId":41859116,"deliveryState":"SENT"}'],
    ['order_teaser_startpage_viewed', undefined],
  ]);
  // The second order was delivered and seen, so it is gone. The first was delivered but never
  // seen, and the third was seen but is still `SENT`: both stay.
  expect((await loadIds()).slice(0, 2)).toEqual([first?.orderId, third?.orderId]);
});

// The page stays mounted under another screen while the date changes. On return the same hint,
// dated 5 March, has to be worded anew.
test('whoever comes back on another day no longer reads "heute"', async () => {
  jest.setSystemTime(new Date(2024, 2, 5, 20));
  const fulfillmentTimeHint = { orderStatusHint: 'ESTIMATED_DELIVERY', date: new Date(2024, 2, 5).toISOString() };
  const order = { orderId: 7, status: 'SENT', orderType: 'DIRECT_DELIVERY', fulfillmentTimeHint };
  // The order goes straight to the renderer, so it needs no `orderDate` to get past the filter.
  registerComponent(unlistedScreen('Page'), () => draw({ orders: [order] }));
  const host = startHost();
  host.show('Page');
  expect(screen.getByText('Voraussichtliche Lieferung heute')).toBeTruthy();
  host.open('Other');
  jest.setSystemTime(new Date(2024, 2, 6, 8));
  host.close();
  expect(screen.getByText('Voraussichtliche Lieferung am Di., 05.03.')).toBeTruthy();
});

// The first attempt fails because nothing has been stored yet. The load with the network fills the
// device, and the next one without it must give the same orders.
test('offline the orders come from the device, if it has any', async () => {
  const host = startHost({ customer: customers.anna, isOnline: false });
  await expect(load()).rejects.toMatchObject({ name: 'OrderNoNetworkError' });
  host.setOnline(true);
  const ids = await loadIds();
  host.setOnline(false);
  expect(await loadIds()).toEqual(ids);
  expect(ids).toHaveLength(5);
  // Two loads ran offline, yet exactly one message is expected.
  expect(host.messages).toEqual([expect.objectContaining({ kind: 'offline', feature: 'orderhistory' })]);
});

// Covers two ways back to the network: in the first row a stored order is on show, in the second
// the filter leaves nothing of the copy and the fetch fails.
test.each([
  ['an order that was on its way', 'SENT', 'DELIVERED', 'Bei Dir angekommen'],
  ['a new order, where the device has none to show', 'RETURN_STORE', 'SENT', 'Auf dem Weg zu Dir'],
])('with the network comes the news of %s', async (_, former, status, text) => {
  const host = startHost({ customer: customers.anna });
  const [order, ...others] = host.use(createOrders)({ customerId: customers.anna.id, locale: 'de-DE' });
  // `RETURN_STORE` is never shown, which leaves the one order under test.
  for (const other of others) Object.assign(other, { status: 'RETURN_STORE' });
  Object.assign(order ?? {}, { status: former });
  // Puts the former status on the device before the network goes.
  await load();
  host.setOnline(false);
  // Here the copy holds no order to show, so `fetchStartPage` throws and the error reaches the
  // console.
  if (former === 'RETURN_STORE') expectConsoleError('OrderNoNetworkError');
  registerComponent(unlistedScreen('Page'), () => <Page />);
  host.show('Page');
  await passTime(10);
  // The news exists at the service now, but must not appear before the network is back.
  Object.assign(order ?? {}, { status });
  expect(screen.queryByText(text)).toBeNull();
  host.setOnline(true);
  await passTime(10);
  expect(screen.getByText(text)).toBeTruthy();
});

// The answer takes 3000 ms. The module's own patience of 2000 ends the waiting, although the hook
// is given 5000.
test('the start page waits two seconds at most, and gets slower orders when they come', async () => {
  const late = async ({ usually }: ServiceRequest) => slowly(3000, await usually());
  startHost({ customer: customers.anna, routes: { 'GET /orders/v8/orderhistory': late } });
  const { result } = renderHook(() =>
    useRenderConfigWithFetchedData<StartPageEntry>({ config, loginState: loggedIn, patience: 5000 }),
  );
  // `toEqual` ignores undefined properties, so an expectation without `orders` means that none
  // have arrived.
  const page = () => ({ orders: result.current[0][0]?.config.data?.orders.length, isLoading: result.current[1] });
  await passTime(1900);
  expect(page()).toEqual({ isLoading: true });
  await passTime(100);
  expect(page()).toEqual({ isLoading: false });
  // 3100 ms have passed in all by the end of this step, just beyond the answer's delay.
  await passTime(1100);
  expect(page()).toEqual({ orders: 5, isLoading: false });
});
