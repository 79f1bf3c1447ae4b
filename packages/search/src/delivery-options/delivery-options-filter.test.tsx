import { Storage } from '@qv/core';
import { customers, passTime, type ServiceRequest, stores } from '@qv/host-simulator/testing';
import {
  type CheckAvailabilityFeatureResult,
  registerExpressDeliveryStore,
  registerFeatureFlags,
} from '@qv/integration';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GRID, openGrid, press, SEARCH, settle, startGrid } from '../grid/grid.test.setup';
import type { QueryParams } from '../query/query-data';
import type { DeliveryOptionsResult } from '../results/search-result';

jest.useFakeTimers();
beforeAll(startGrid);

const [karlsruhe, cologne] = stores;
const ALL_FEATURES = {
  expressPickupActive: true,
  expressDeliveryActive: true,
  storeAvailabilityFeaturesDisabled: false,
};
const ALL_OPTIONS = ['in-store', 'parcel-delivery', 'pick-up', 'express-delivery'];

interface Setting {
  hasStore?: boolean;
  features?: CheckAvailabilityFeatureResult | Error;
  deliveryOptions?: DeliveryOptionsResult;
  queryParams?: QueryParams;
  /** What is different in the answer to a search for parcels. */
  forParcels?: object;
}

async function open({
  hasStore = true,
  features = ALL_FEATURES,
  deliveryOptions,
  queryParams,
  forParcels,
}: Setting = {}) {
  registerFeatureFlags(() => (features instanceof Error ? Promise.reject(features) : Promise.resolve(features)));
  registerExpressDeliveryStore(async isActive => (isActive ? { storeId: '77', status: 'OK' } : undefined));
  const search = ({ query }: ServiceRequest) => ({
    products: [{ gtin: 1, wob: 1 }],
    count: 8,
    deliveryOptions: deliveryOptions ?? { options: ALL_OPTIONS },
    ...(query.has('purchasable') && { count: 3, ...forParcels }),
  });
  const grid = await openGrid(
    { query: 'oil', queryParams },
    {
      customer: customers.anna,
      routes: { [SEARCH]: search, [`${SEARCH}/static`]: search },
      abTestGroups: { 'KELT-2579': 'B' },
      selectedStore: hasStore ? karlsruhe : undefined,
    },
  );
  function getWish() {
    const { storeIdsWithAvailability, purchasable, deliveryOptions: way } = grid.getSearched() ?? {};
    return [storeIdsWithAvailability, purchasable, way].filter(value => value !== undefined);
  }
  async function leaveStoreFinder(store?: (typeof stores)[number]) {
    expect(grid.host.front?.key).toBe('StoreFinder');
    act(() => {
      if (store) grid.host.selectStore(store);
      grid.host.close();
    });
    await settle();
  }
  return { ...grid, getWish, leaveStoreFinder };
}

const isOn = () => screen.getByRole('switch').props.value;
async function flip() {
  fireEvent(screen.getByRole('switch'), 'valueChange', !isOn());
  await settle();
}
const openLayer = () => press('Lieferart oder qv-Markt ändern', 'link');
async function closeLayer() {
  fireEvent.press(screen.getByTestId('design-system-layer-close-button'));
  await settle();
}

test('the switch asks for a store first, follows the store from then on, and goes off with it', async () => {
  const { host, getWish, getTracked, leaveStoreFinder } = await open({ hasStore: false });
  expect(screen.getByText('in Deinem qv-Markt prüfen')).toBeOnTheScreen();
  await flip();
  await leaveStoreFinder();
  expect([isOn(), getWish()]).toEqual([false, []]);

  await flip();
  await leaveStoreFinder(karlsruhe);
  expect([isOn(), getWish()]).toEqual([true, ['1204']]);
  expect(screen.getByText('in Kaiserstraße 41, Karlsruhe')).toBeOnTheScreen();
  expect(getTracked('deliveryOptionsFilterEnabled')).toEqual([
    { selectedStore: karlsruhe, deliveryOption: 'in-store' },
  ]);
  expect(getTracked('deliveryOptionsFilterEnabledWithStoreSelection')).toHaveLength(1);

  host.selectStore(cologne);
  await settle();
  expect(getWish()).toEqual(['0317']);
  host.selectStore(undefined);
  await settle();
  expect([isOn(), getWish()]).toEqual([false, []]);
});

test('an option that was only tried leaves the results again, but is remembered', async () => {
  const { getWish } = await open();
  await openLayer();
  await press('Paketversand');
  expect([isOn(), getWish()]).toEqual([false, [true]]);
  expect(screen.getByText('3 Ergebnisse anzeigen')).toBeOnTheScreen();
  await closeLayer();
  expect([isOn(), getWish()]).toEqual([false, []]);
  expect(screen.getByText('für Paketversand')).toBeOnTheScreen();
  expect(await Storage.read('STORAGE_DELIVERY_OPTION_KEY')).toBe('parcel-delivery');
});

test('an applied option outlasts the late closing of the layer; with the filter on, a pick stays without applying', async () => {
  const { getWish, getSearches, getTracked } = await open();
  await openLayer();
  await press('Express-Lieferung');
  await press('8 Ergebnisse anzeigen');
  expect(getTracked('deliveryOptionsLayerClosed')).toHaveLength(1);
  expect([isOn(), getWish(), getSearches().length]).toEqual([true, ['77', 'express-delivery'], 2]);

  await openLayer();
  await press('Paketversand');
  await closeLayer();
  expect([isOn(), getWish()]).toEqual([true, [true]]);
  await flip();
  expect([isOn(), getWish()]).toEqual([false, []]);
});

test.each([{ storeId: '78', status: 'OK' }, undefined])(
  "express delivery doesn't go on with a former customer's store: %j",
  async nextStore => {
    const { host, getWish } = await open();
    await openLayer();
    await press('Express-Lieferung');
    await press('8 Ergebnisse anzeigen');
    registerExpressDeliveryStore(async () => nextStore);
    host.forget();
    act(() => host.logOut());
    await settle();
    await settle();
    expect([isOn(), getWish()]).toEqual([false, []]);
    expect(host.calls('Network', 'GET').join()).not.toContain('storeIdsWithAvailability');
  },
);

test("express delivery from the store of a link becomes that from the customer's own, once that is known", async () => {
  const { host, getWish } = await open();
  await openLayer();
  await press('Express-Lieferung');
  screen.unmount();
  registerExpressDeliveryStore(() => Promise.reject(new Error('down')));
  host.show(GRID, {
    query: 'oil',
    queryParams: { storeIdsWithAvailability: ['1204'], deliveryOptions: ['express-delivery'] },
  });
  for (let step = 0; step < 3; step += 1) await settle();
  expect(isOn()).toBe(true);
  registerExpressDeliveryStore(async () => ({ storeId: '77', status: 'OK' }));
  await passTime(10_000);
  expect([isOn(), getWish()]).toEqual([true, ['77', 'express-delivery']]);
});

test('a group without the filter takes part in its test too, once', async () => {
  const { host } = await openGrid({ query: 'shampoo' }, { abTestGroups: { 'KELT-2579': 'C' } });
  await press(/Suchwort: fest/);
  expect(screen.queryByText('Verfügbarkeit')).toBeNull();
  expect(host.calls('TrackingApi', 'trackAbTestParticipation')).toEqual([['KELT-2579', 'c']]);
});

test('applying without a pick applies the preselected option', async () => {
  const { getWish } = await open();
  await openLayer();
  await press('Ergebnisse anzeigen');
  expect([isOn(), getWish()]).toEqual([true, ['1204']]);
});

test('after a store had to be found, the layer stays open with the count', async () => {
  const { getWish, leaveStoreFinder } = await open({ hasStore: false });
  await openLayer();
  await press('Ergebnisse anzeigen');
  await leaveStoreFinder(cologne);
  expect([isOn(), getWish()]).toEqual([false, ['0317']]);
  await press('8 Ergebnisse anzeigen');
  expect(isOn()).toBe(true);
});

test('parcels come from no store: choosing one starts no search', async () => {
  const { host, getSearches } = await open();
  await openLayer();
  await press('Paketversand');
  await press('3 Ergebnisse anzeigen');
  const { length } = getSearches();
  host.selectStore(cologne);
  await settle();
  expect([isOn(), getSearches().length]).toEqual([true, length]);
});

test('an option that is being tried follows the store, so that the button counts what the banner names', async () => {
  const { host, getWish } = await open();
  await openLayer();
  await press('qv-Markt');
  host.selectStore(cologne);
  await settle();
  expect([isOn(), getWish()]).toEqual([false, ['0317']]);
});

test.each([{ products: [] }, { deliveryOptions: undefined }, { deliveryOptions: {} }])(
  'an answer with %j takes the layer away, and the tried option with it',
  async forParcels => {
    const { getWish } = await open({ forParcels });
    await openLayer();
    await press('Paketversand');
    await settle();
    expect([isOn(), getWish()]).toEqual([false, []]);
    expect(screen.queryByText('Wie möchtest Du einkaufen?')).toBeNull();
  },
);

test('the reset of all filters promises the count without the delivery option', async () => {
  await open();
  await openLayer();
  await press('Paketversand');
  await press('3 Ergebnisse anzeigen');
  await press(/^Produkte filtern/);
  expect(screen.getByText('3 Ergebnisse zeigen')).toBeOnTheScreen();
  await press('Alle löschen');
  expect(screen.getByText('8 Ergebnisse zeigen')).toBeOnTheScreen();
});

test('the switch follows the query: on for a link that names a store, off after the reset of all filters', async () => {
  await open({ queryParams: { storeIdsWithAvailability: ['1204'] } });
  expect(isOn()).toBe(true);
  screen.unmount();

  const { getWish } = await open();
  await flip();
  await press(/^Produkte filtern/);
  await press('Alle löschen');
  await press(/Ergebnisse zeigen/);
  expect([isOn(), getWish()]).toEqual([false, []]);
});

test.each<[DeliveryOptionsResult, string]>([
  [{ options: [], fallbackStatus: 'NO_RESULTS_ONLINE' }, 'Diese Produkte sind in keinem qv-Markt verfügbar.'],
  [
    { options: ALL_OPTIONS, fallbackStatus: 'NO_RESULTS_FOR_GIVEN_STORE' },
    'Diese Produkte sind nicht verfügbar in Kaiserstraße 41, Karlsruhe, qv-Markt ändern',
  ],
])('%j puts a message in place of the switch', async (deliveryOptions, message) => {
  const { getTracked } = await open({ deliveryOptions });
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(screen.queryByRole('switch')).toBeNull();
  expect(getTracked('deliveryFilterNotAvailableMessage')).toMatchObject([
    { fallbackStatus: deliveryOptions.fallbackStatus },
  ]);
});

test("an option without results says why, and can't be picked or applied", async () => {
  await open({ deliveryOptions: { options: ['express-delivery'] } });
  await openLayer();
  expect(screen.getByRole('button', { name: /momentan online nicht verfügbar/ })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Keine Ergebnisse' })).toBeDisabled();
});

test.each<[Setting['features'], string[]]>([
  [ALL_FEATURES, ['qv-Markt', 'Paketversand', 'Express-Abholung', 'Express-Lieferung']],
  [{ expressPickupActive: true, storeAvailabilityFeaturesDisabled: true }, ['Paketversand']],
  [{}, ['Paketversand']],
])('the features %j offer %j', async (features, offered) => {
  await open({ features });
  await openLayer();
  expect(screen.getAllByText(/^(qv-Markt|Paketversand|Express-\w+)$/).map(({ props }) => props.children)).toEqual(
    offered,
  );
});

test.each([
  { expressPickupActive: false, expressDeliveryActive: false, storeAvailabilityFeaturesDisabled: true },
  new Error('down'),
])('there is no box where nothing is known to be offered', async features => {
  await open({ features });
  expect(screen.queryByText('Verfügbarkeit')).toBeNull();
});
