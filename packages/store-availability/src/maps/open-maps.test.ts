import { startHost } from '@qv/host-simulator/testing';
import { openStoreAvailabilityMap, openSummaryMap } from './open-maps';

test('opens the maps of an article and of a cart, and tracks only the first, with a bare keyword', () => {
  const host = startHost();
  openStoreAvailabilityMap(123, 'basic');
  openSummaryMap([
    { wob: 123, quantity: 2 },
    { wob: 456, quantity: 1 },
  ]);
  expect(host.calls('StoreFinder', 'openStoreAvailability')).toEqual([['123']]);
  expect(host.calls('StoreFinder', 'openSummaryMap')).toEqual([['123:2,456:1']]);
  expect(host.calls('EventTracker', 'trackUserAction')).toEqual([
    ['store_availability_open_map', null, null, 'basic', false],
  ]);
});
