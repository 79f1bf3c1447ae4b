/*
 * Starts a shop against the simulated host and stands in for the grid: `load` asks for ads, `mix`
 * places them, and `place`, `getRequests` and `getActions` turn the outcome into values that
 * compare easily. `startShop` has to come first, as it starts the modules and sets the test group.
 */
import { type HostRequest, initFetchPolyfill, startCore } from '@qv/core';
import { customers, passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { GridType, type PlacementRequest, startTracking, type TilesRequest } from '@qv/integration';
import { getMapOfRetailMediaStoreAPIs } from './ads/ad-stores';
import { loadRetailMediaData } from './ads/loading';
import { useRetailMediaMixin as placeAds } from './positions/mixin';
import { initRetailMedia } from './start';

// For tests with fake timers. They play the grid's part; a journey shows the real one.

export const SEARCH = 'GET /retail-media/:country/search';
export const POSITIONS = 'GET /retail-media/:country/position-config';
export const queryKey = 'grid';

export const settle = () => passTime(100);

export async function setGroup(host: SimulatedHost, group: string) {
  host.setAbTestGroups({ 'KELT-6586': group });
  await settle();
}

/** Anna, in group "a" and with her consent, unless told otherwise. */
export async function startShop(surroundings?: Parameters<typeof startHost>[0], group = 'a') {
  startCore();
  startTracking();
  initFetchPolyfill();
  initRetailMedia();
  // The stores outlive a test, and its ads would be found again under the same `queryKey`.
  getMapOfRetailMediaStoreAPIs().clear();
  // Spread last, an explicit `customer: undefined` replaces Anna and makes a guest.
  const host = startHost({ customer: customers.anna, consents: { '9pG-0WZtbH9GkC': true }, ...surroundings });
  await settle();
  await setGroup(host, '');
  await setGroup(host, group);
  return host;
}

export async function load(request?: Partial<TilesRequest>) {
  // The load resolves before its answer is there, hence the time to settle.
  await loadRetailMediaData({ queryKey, query: 'shampoo', ...request });
  await settle();
}

/**
 * An explicit `pageSize: undefined` replaces the 24, and the mixin falls back to its own 10.
 */
export const mix = (grid?: Partial<PlacementRequest>) =>
  placeAds({ queryKey, tilesData: [], pageSize: 24, gridType: GridType.SEARCH, ...grid });

/** The ids of the tiles by their positions. */
export const place = (grid?: Partial<PlacementRequest>) =>
  Object.fromEntries(mix(grid).flatMap((tile, index) => (tile ? [[index + 1, tile.metadata.id]] : [])));

/** What the service was asked, from the country on. */
export const getRequests = (host: SimulatedHost, path: RegExp, method = 'GET') =>
  host.calls('Network', method).flatMap(([address, request]) => {
    // An address ending in "/retail-media/de/search?query=tee" yields "/de/search?query=tee"; one
    // without that part yields undefined and is skipped.
    const url = String(address).split('/retail-media')[1];
    return url && path.test(url) ? [{ url, ...(request as HostRequest) }] : [];
  });

/**
 * Pairs the event's name with its data, which is the second-to-last argument, as JSON.
 */
export const getActions = (host: SimulatedHost, kind: 'trackUserAction' | 'trackSystemAction') =>
  host.calls('EventTracker', kind).map(call => [call[0], JSON.parse(String(call.at(-2)))]);
