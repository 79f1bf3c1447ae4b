/*
 * Tests the device copies of orders through the cache functions and through real loads against a
 * simulated host. Most cases change the customer, the connection or the storage while something is
 * under way, and then look at which keys are left on the device. Fake timers fix the order in
 * which answers, logouts and logins happen.
 */
import { Storage, startCore } from '@qv/core';
import { customers, passTime, type ServiceRequest, slowly, startHost } from '@qv/host-simulator/testing';
import { startOrderHistory } from '../index';
import type { OrderInfo } from '../order/order';
import { getSeenOrderIds, readCachedOrderInfos, storeSeenOrderId, writeCachedOrderInfos } from './cache';
import { fetchOrderDetails } from './fetch-order-details';
import { fetchOrderHistory } from './fetch-order-history';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startOrderHistory();
});
// Puts back the spied `Storage` and `console` methods, so a simulated failure doesn't reach the
// next test.
afterEach(() => jest.restoreAllMocks());

/**
 * `storedKeys` keeps this order, so its result can be compared with the list directly.
 */
const KEYS = ['order-history-info-list', 'order-history-details-list', 'order-history-startpage-list'];
/**
 * A key whose read is rejected counts as not stored: it yields an empty list, which `flat` drops.
 */
const storedKeys = async () =>
  (
    await Promise.all(
      KEYS.map(key =>
        Storage.readValueFromDisk(key).then(
          () => [key],
          () => [],
        ),
      ),
    )
  ).flat();
/**
 * Holds just what merging and sorting need, plus an amount that tells two versions of an order
 * apart. `day` must be a single digit.
 */
const order = (orderId: number, day: number, amount = 1) =>
  ({ orderId, orderDate: `2024-03-0${day}`, amount }) as OrderInfo;
const loadAll = () => Promise.all([fetchOrderHistory(0), fetchOrderDetails('41859116')]);

// Order 1 is in both lists and the later write wins, hence the 99. By date, order 2 (day 3) comes
// before 3 (day 2) and 1 (day 1).
test('lists that are written at once are merged, and read with the newest first', async () => {
  startHost();
  await Promise.all([
    writeCachedOrderInfos([order(1, 1), order(2, 3)], 'url'),
    writeCachedOrderInfos([order(3, 2), order(1, 1, 99)], 'url'),
  ]);
  expect(await readCachedOrderInfos('url')).toEqual([order(2, 3), order(3, 2), order(1, 1, 99)]);
});

// The first copy comes from another address, the second is a bare list without one.
test.each([[{ url: 'other', orders: [order(1, 1)] }], [[order(1, 1)]]])(
  'the copy %j is not ours, and goes',
  async copy => {
    startHost();
    await passTime(0);
    await Storage.storeJSONOnDisk('order-history-info-list', copy);
    expect(await readCachedOrderInfos('url')).toEqual([]);
    expect(await storedKeys()).toEqual([]);
  },
);

test('the last hundred seen orders are remembered, each once', async () => {
  startHost();
  // Ids 0 to 100 are 101 orders, so 0 drops out. Storing 50 again doesn't move it to the front.
  await Promise.all(Array.from({ length: 101 }, (_, id) => storeSeenOrderId(id)));
  await storeSeenOrderId(50);
  expect(await getSeenOrderIds()).toEqual(Array.from({ length: 100 }, (_, index) => 100 - index));
});

test('the logout clears the other copies when the device refuses to clear one', async () => {
  const host = startHost({ customer: customers.anna });
  await Promise.all([loadAll(), storeSeenOrderId(1), passTime(10)]);
  expect(await storedKeys()).toEqual(KEYS);
  // Only the first call is refused; the info list is the one that stays behind, and the other two
  // must still go.
  jest.spyOn(Storage, 'clearFromDisk').mockRejectedValueOnce(new Error('busy'));
  jest.spyOn(console, 'warn').mockImplementation();
  host.logOut();
  await passTime(0);
  expect(await storedKeys()).toEqual(['order-history-info-list']);
});

test('what arrives after its customer has left is not stored', async () => {
  // The usual answer is held back for three seconds, so the logout and the next login fall between
  // request and answer.
  const late = async ({ usually }: ServiceRequest) => slowly(3000, await usually());
  const host = startHost({ customer: customers.anna, routes: { 'GET /orders/*': late } });
  const loads = loadAll();
  await passTime(100);
  host.logOut();
  host.logIn(customers.bela);
  await Promise.all([loads, passTime(3000)]);
  expect(await storedKeys()).toEqual([]);
});

test('a login without a logout leaves the next customer nothing to see offline', async () => {
  const host = startHost({ customer: customers.anna });
  await Promise.all([loadAll(), passTime(10)]);
  host.setOnline(false);
  host.logIn(customers.bela);
  const loads = Promise.allSettled([fetchOrderHistory(0), fetchOrderDetails('41859116')]);
  await passTime(10);
  // Both loads fail instead of showing bela the copies that anna's loads had left.
  expect(await loads).toMatchObject(Array(2).fill({ reason: { name: 'OrderNoNetworkError' } }));
  expect(await storedKeys()).toEqual([]);
});

test("one customer's load is not sent in the name of the next", async () => {
  const host = startHost({ customer: customers.anna });
  const loads = Promise.allSettled([fetchOrderHistory(0), fetchOrderDetails('41859116')]);
  // The login follows in the same tick, before either load has sent its request.
  host.logIn(customers.bela);
  await Promise.all([loads, passTime(10)]);
  expect(host.calls('Network', 'GET')).toEqual([]);
});

test('a full device hides no order', async () => {
  startHost({ customer: customers.anna });
  // Each write fails from here on, yet the loads must still return what the service answered.
  jest.spyOn(Storage, 'storeJSONOnDisk').mockRejectedValue(new Error('full'));
  const [[{ orders }, details]] = await Promise.all([loadAll(), passTime(10)]);
  expect([orders.length, details.orderId]).toEqual([7, 41859116]);
});
