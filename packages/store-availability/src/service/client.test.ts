/*
 * Checks the generated clients from the call down to the request at the simulated host, and the
 * way back from the answer to a record. Each test starts its own host with the routes it needs,
 * while the core and the availability package are started once for all of them.
 */
import { type HostRequest, startCore } from '@qv/core';
import { complete, refuse, startHost } from '@qv/host-simulator/testing';
import { startStoreAvailability } from '../index';
import { AvailabilitiesControllerApi as api, AvailabilityFeaturesControllerApi as featuresApi } from './client';
import { instanceOfStoreAvailability, ManyWobsOneStoreResultFromJSON } from './models';

// Starting the package registers the address of "store-availability", which the client reads at
// each call.
beforeAll(() => {
  startCore();
  startStoreAvailability();
});

const tenant = 'DE';
const items = ['123:2', '456:1'];

// Each row pairs the expected address with its call. A list repeats its key for every entry,
// "123:2" becomes "123%3A2", and parameters that weren't given leave no trace. The slash in "D/E"
// is encoded too, or it would split the path into one more segment.
test.each<[string, () => Promise<unknown>]>([
  [
    'DE/availabilities/cart?items=123%3A2&items=456%3A1&withOvz=true&deliveryStoreId=a%26b',
    () => api.getStoreAvailabilitiesForCart({ tenant, items, deliveryStoreId: 'a&b', withOvz: true }),
  ],
  [
    'DE/availabilities/tiles?wobs=1&wobs=2&pickupStoreId=7',
    () => api.getStoreAvailabilitiesForTiles({ tenant, wobs: [1, 2], pickupStoreId: '7' }),
  ],
  ['DE/availabilities/detail/wobs/5', () => api.getStoreAvailabilitiesForDetail({ tenant, wob: 5 })],
  [
    'DE/availabilities/map/wobs/5?storeIds=7',
    () => api.getStoreAvailabilitiesForMapRaw({ tenant, wob: 5, storeIds: ['7'] }),
  ],
  ['D%2FE/availability/features', () => featuresApi.getAvailableStoreAvailabilityFeatures({ tenant: 'D/E' })],
])('asks for %s without the token of the customer', async (address, call) => {
  // An empty object is enough of an answer, as the reader accepts any record.
  const host = startHost({ routes: { 'GET /store-availability/*': {} } });
  await call();
  const request: HostRequest = { authorizationMode: 'none', headers: {}, body: '' };
  expect(host.calls('Network', 'GET')).toEqual([
    [`https://services.test.qv.example/store-availability/${address}`, request],
  ]);
});

test('sends nothing without a required parameter', async () => {
  const host = startHost();
  // The cast gets the incomplete request past the type check, so that the check at run time is
  // what answers.
  await expect(api.getStoreAvailabilitiesForCartRaw({ tenant } as never)).rejects.toMatchObject({
    field: 'items',
    message:
      'Required parameter requestParameters.items was null or undefined when calling getStoreAvailabilitiesForCart.',
  });
  expect(host.calls('Network', 'GET')).toEqual([]);
});

// The host can refuse a call or complete it with an error status. Both have to end in the same
// code, which is the string "500" and not the number.
test.each([refuse(500), complete(500, { message: 'down' })])(
  'fails with the service, however the host tells it',
  async answer => {
    startHost({ routes: { 'GET /store-availability/*': answer } });
    await expect(api.getStoreAvailabilitiesForDetail({ tenant, wob: 5 })).rejects.toMatchObject({ code: '500' });
  },
);

test('reads leniently: unknown values stay, unknown fields and nulls go', () => {
  const status = { code: 'OK', details: ['NEW', 'CHECK_SUCCESSFUL'] };
  // "NEW" is no known detail and stays. `shelf` is no field of the model and goes, as does the
  // null, while the stock level 0 is a value and stays.
  const record = ManyWobsOneStoreResultFromJSON({
    pickupStoreAvailabilitiesByWob: { 1: { wob: 1, status, stockLevel: null, shelf: 3 }, 2: { stockLevel: 0 } },
    ovzCheckSummary: null,
    quantitySelectionsByWob: { 1: [1, 2] },
    showWarningBanner: false,
  });
  // The strict comparison would also notice a key left behind with the value undefined.
  expect(record).toStrictEqual({
    pickupStoreAvailabilitiesByWob: { 1: { wob: 1, status }, 2: { stockLevel: 0 } },
    quantitySelectionsByWob: { 1: [1, 2] },
    showWarningBanner: false,
  });
  // The key test misses `storeId`, although reading the same record works without it.
  expect(instanceOfStoreAvailability({ wob: 1, status })).toBe(false);
});
