import { type HostRequest, registerComponent, startCore, unlistedScreen } from '@qv/core';
import { passTime, startHost } from '@qv/host-simulator/testing';
import { type ProductSearchGridProps, startTracking } from '@qv/integration';
import { fireEvent, screen } from '@testing-library/react-native';
import { initAbTests } from '../results/ab-tests';
import { initProductSearch } from '../start-product-search';
import { ProductGridInitializer } from './product-grid-initializer';

// For the tests of what stands around a grid's tiles. They need fake timers.

export const SEARCH = 'GET /product-search/:country/search';
export const GRID = unlistedScreen('Grid');

export function startGrid() {
  startCore();
  startTracking();
  initProductSearch();
  registerComponent(GRID, (grid: ProductSearchGridProps) => <ProductGridInitializer {...grid} />);
}

/** Long enough for an answer, and for a layer to fade out. */
export const settle = () => passTime(1000);

export async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}

export async function openGrid(grid: ProductSearchGridProps, surroundings?: Parameters<typeof startHost>[0]) {
  const host = startHost(surroundings);
  // The search reads its groups once, at the start of the app.
  initAbTests();
  host.show(GRID, grid);
  await settle();
  // What the answer has brought on screen loads its own things.
  await settle();
  const getRequests = (path: string) =>
    host
      .calls('Network', 'GET')
      .flatMap(([url, request]) => (String(url).includes(path) ? (request as HostRequest) : []));
  const getEvents = () => [
    ...host.calls('EventTracker', 'trackUserAction'),
    ...host.calls('EventTracker', 'trackSystemAction'),
  ];
  return {
    host,
    getSearches: () => getRequests('/search?'),
    getSearched: () => getRequests('/search?').at(-1)?.queryParams,
    getCounts: () => getRequests('/search/static?').map(({ queryParams }) => queryParams),
    getTracked: (type: string) =>
      getEvents().flatMap(call => (call[0] === type ? [JSON.parse(String(call.at(-2) ?? null))] : [])),
  };
}
