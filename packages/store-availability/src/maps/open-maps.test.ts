/*
 * Checks that a repeated press is dropped, and which of the maps is tracked.
 */
import { startHost } from '@qv/host-simulator/testing';
import { openStoreAvailabilityMap, openSummaryMap } from './open-maps';

test('a double press opens one map of an article; that of a cart is not tracked', () => {
  const host = startHost();
  openStoreAvailabilityMap(123, 'basic');
  openStoreAvailabilityMap(123, 'basic');
  openSummaryMap([
    { wob: 123, quantity: 2 },
    { wob: 456, quantity: 1 },
  ]);
  // Both presses share the key "article 123", so the second is dropped; the cart has a key of its
  // own and still opens.
  expect(host.calls('StoreFinder', 'openStoreAvailability')).toEqual([['123']]);
  expect(host.calls('StoreFinder', 'openSummaryMap')).toEqual([['123:2,456:1']]);
  expect(host.calls('EventTracker', 'trackUserAction')).toEqual([
    ['store_availability_open_map', null, null, 'basic', false],
  ]);
});
