/*
 * Runs the store check of the tiles and that of the cart against a simulated host, from the
 * reading of the store to the tiers of its pickup times. Most cases compare the state found, and
 * some also count the requests or ask again to see whether the state was kept.
 */
import { startCore } from '@qv/core';
import { complete, refuse, type SimulatedHost, startHost, stores } from '@qv/host-simulator/testing';
import { startStoreAvailability } from '../index';
import { getPickupStore as getCartPickupStore } from './cart-pickup-store';
import { getPickupStore } from './pickup-store';
import { calculateTimeLevel } from './time-level';

beforeAll(() => {
  startCore();
  startStoreAvailability();
});

const [allWell, closed, withoutPickup, busy] = stores;
const ALLOWED = 'GET /stores/orderservices/expresspickup/is-allowed/:storeId';
const TIMES = 'POST /store-orders/graphql';
/**
 * Counts requests to the services only; reading the chosen store goes to the host's module
 * StoreFinder.
 */
const countRequests = (host: SimulatedHost) => host.received.filter(({ module }) => module === 'Network').length;

// The last column tells how far the check gets: no request without a store, one when the verdict
// settles it, two when the tiers are read as well. A 404 means a closed store and is no failure,
// so that state is kept too.
test.each([
  ['NO_STORE_SELECTED', undefined, {}, 0],
  ['IS_ALLOWED', allWell, {}, 2],
  ['STORE_CLOSED_4EVER', closed, {}, 1],
  ['STORE_CLOSED_4EVER', allWell, { [ALLOWED]: complete(404) }, 1],
  ['CONSTANTLY_NOT_ALLOWED', withoutPickup, {}, 1],
  ['CONSTANTLY_NOT_ALLOWED', allWell, { [ALLOWED]: {} }, 1],
  ['EMERGENCY_OFF', busy, {}, 2],
  ['EMERGENCY_OFF', allWell, { [TIMES]: { data: { store: { expressPickup: [] } } } }, 2],
])('finds %s once for all tiles, and keeps it', async (status, selectedStore, routes, requests) => {
  const host = startHost({ selectedStore, routes });
  const state = { status, storeId: selectedStore?.storeId };
  // Two calls at once share one running check, and the third below is answered from the cache, so
  // the count stays that of a single check.
  expect(await Promise.all([getPickupStore(true), getPickupStore(true)])).toEqual([state, state]);
  await getPickupStore(true);
  expect(countRequests(host)).toBe(requests);
});

// Unlike the 404 and the empty answer above, these are failures: the worst is told, but not kept.
// A 500 counts as one even if its body allows the pickup.
test.each([
  ['CONSTANTLY_NOT_ALLOWED', { [ALLOWED]: refuse(500) }],
  ['CONSTANTLY_NOT_ALLOWED', { [ALLOWED]: refuse(403) }],
  ['CONSTANTLY_NOT_ALLOWED', { [ALLOWED]: complete(500, { expressPickupAllowed: true }) }],
  ['CONSTANTLY_NOT_ALLOWED', { [ALLOWED]: complete(200, '<html>Back soon</html>') }],
  ['EMERGENCY_OFF', { [TIMES]: refuse(500) }],
  ['EMERGENCY_OFF', { [TIMES]: complete(500) }],
  ['EMERGENCY_OFF', { [TIMES]: { errors: [{ message: 'down' }] } }],
])('tells %s only while a service fails', async (status, routes) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const host = startHost({ selectedStore: allWell, routes });
  const statuses = async () => [(await getPickupStore(true)).status, (await getCartPickupStore(true, 1)).status];
  expect(await statuses()).toEqual([status, status]);
  host.answerAsUsual();
  // No cache is cleared in between; the states above carry a `failure`, so both functions ask
  // again.
  expect(await statuses()).toEqual(['IS_ALLOWED', 'IS_ALLOWED']);
});

test('reads the store again after the host has failed to tell it', async () => {
  const host = startHost({ selectedStore: allWell });
  jest.spyOn(host.modules.StoreFinder, 'getSelectedStore').mockImplementationOnce(answer => answer({ error: 'busy' }));
  expect(await getPickupStore(true)).toEqual({ status: 'NO_STORE_SELECTED', failure: 'busy' });
  expect(await getPickupStore(true)).toMatchObject({ status: 'IS_ALLOWED' });
});

test('notices a new store while nothing is shown, and checks none where there is no express pickup', async () => {
  const host = startHost({ selectedStore: allWell });
  // Fills both caches, so the expectations below hold only if the new store empties them.
  await Promise.all([getPickupStore(false), getCartPickupStore(false, 1)]);
  host.selectStore(closed);
  const state = { status: 'IS_ALLOWED', storeId: closed.storeId };
  expect(await getPickupStore(false)).toEqual(state);
  expect(await getCartPickupStore(false, 1)).toEqual({ ...state, address: closed.address });
  expect(countRequests(host)).toBe(0);
});

test('goes by the tier of its quantity in the cart', async () => {
  startHost({ selectedStore: busy });
  expect(await getCartPickupStore(true, 4)).toEqual({
    status: 'EMERGENCY_OFF',
    storeId: busy.storeId,
    address: busy.address,
  });
  expect(await getCartPickupStore(true, 5)).toMatchObject({
    status: 'IS_ALLOWED',
    pickupTime: { time: expect.any(String) },
  });
  // Without any pieces no tier is chosen at all, hence no time and the same status.
  expect(await getCartPickupStore(true, 0)).toMatchObject({ status: 'EMERGENCY_OFF' });
});

// With tiers from 5, 1 and 3 pieces on, 7 pieces stay with the first, as neither 1 nor 3 reaches
// 5. A single piece fits neither 2 nor 5 and ends at the last tier.
test.each([
  [[1, 5], 3, 0],
  [[1, 5], 5, 1],
  [[5, 1, 3], 7, 0],
  [[2, 2], 2, 1],
  [[2, 5], 1, 1],
  [[1, undefined], 3, 0],
  [[undefined, 1], 3, 0],
  [[], 3, undefined],
])('of tiers from %j pieces on, %i pieces take the one at %s', (minCounts, count, position) => {
  // The level is the tier's index here, so the result can be compared with a position.
  const tiers = minCounts.map((minCount, level) => ({ minCount, level }));
  expect(calculateTimeLevel(tiers, count)?.level).toBe(position);
});
