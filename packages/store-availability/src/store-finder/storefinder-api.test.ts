/*
 * Drives `StorefinderAPI` through its real registrations against a simulated host and checks what
 * reaches the network and what comes back. The core and the store availability start once for all
 * tests, while each test sets up a host of its own. The filled slots are therefore shared, and the
 * link test needs the navigation to be unregistered when it begins.
 */
import { type HostRequest, startCore } from '@qv/core';
import { complete, customers, startHost } from '@qv/host-simulator/testing';
import { followQvLink } from '@qv/integration';
import { initializeNavigateToStorefinder, startStoreAvailability } from '../index';
import { StorefinderAPI as api } from './storefinder-api';

beforeAll(() => {
  startCore();
  startStoreAvailability();
});

const time = '{ timestamp date time }';
/**
 * A quote, a hash, a backslash and a line break, each with a meaning of its own in GraphQL text.
 * `quoted` is the same value as a JSON string; `String.raw` keeps its backslashes as typed.
 */
const hostile = '1") { secret } #\\\n';
const quoted = String.raw`"1\") { secret } #\\\n"`;
/**
 * Every field has a different value, so a row passes only if the function reads the field it asked
 * for.
 */
const data = { store: 'by id', storeFor: 'by number', storeProvidingExpressDelivery: 'by postal code' };

// A row holds the exact query, the authorization mode that reaches the host, the expected answer
// and the call. In the second row the number 7 turns into the string "7", and `pickupTime: false`
// takes that field out of the query.
test.each<[string, string, string, () => Promise<unknown>]>([
  [
    `query PickupTime { store(storeId: ${quoted}) { expressPickup { minCount level pickupTime ${time} } } }`,
    'none',
    data.store,
    () => api.calculatePickupTime({ storeId: hostile }),
  ],
  [
    'query PickupTime { storeFor(countryCode: AT, storeNumber: "7") { expressPickup { minCount level } } }',
    'none',
    data.storeFor,
    () => api.calculatePickupTime({ countryCode: 'AT', storeNumber: 7, queryConfig: { pickupTime: false } }),
  ],
  [
    `query DeliveryTime { store(storeId: "7") { expressDelivery(postCode: ${quoted}) { serviceTimes { minCount level earliestTime ${time} latestTime ${time} } } } }`,
    'enforce',
    data.store,
    () => api.calculateExpressDeliveryTime({ storeId: '7', postCode: hostile, queryConfig: { cutOffTime: false } }),
  ],
  [
    `query storeProvidingExpressDelivery { storeProvidingExpressDelivery(countryCode: DE, postCode: ${quoted}) { storeId } }`,
    'enforce',
    data.storeProvidingExpressDelivery,
    () => api.getStoreNumberByPostCode({ countryCode: 'DE', postCode: hostile }),
  ],
])('asks %s', async (query, authorizationMode, answer, call) => {
  const host = startHost({ customer: customers.anna, routes: { 'POST /store-orders/graphql': { data } } });
  expect(await call()).toBe(answer);
  const [request] = host.calls('Network', 'POST').map(([, options]) => options as HostRequest);
  expect(request).toEqual({
    authorizationMode,
    body: JSON.stringify({ query }),
    headers: { 'Content-Type': 'application/json' },
  });
});

// `1A` fails on its leading digit. The last case ends in a line break, which `$` doesn't skip in
// JavaScript without the `m` flag.
test.each(['DE) { secret } #', '1A', '', 'DE\n'])('sends nothing for the country %j', async countryCode => {
  const host = startHost({ customer: customers.anna });
  expect(await api.calculatePickupTime({ countryCode, storeNumber: 7 })).toBeUndefined();
  expect(await api.getStoreNumberByPostCode({ countryCode, postCode: '76135' })).toBeUndefined();
  expect(host.calls('Network', 'POST')).toEqual([]);
});

test('keeps what names a store inside its piece of the path', async () => {
  const host = startHost({ locale: 'de-AT', routes: { 'GET /stores/*': { expressPickupAllowed: false, more: 1 } } });
  expect(await api.getExpressPickupAllowed({ storeId: '../a?b' })).toEqual({ expressPickupAllowed: false });
  // The empty id is passed over, so the path starts with AT, the country of the locale `de-AT`.
  await api.getExpressPickupAllowed({ storeId: '', storeNumber: '7/8' });
  // Thrown at the call itself and not through a rejected promise, hence the arrow without `await`.
  expect(() => api.getExpressPickupAllowed({})).toThrow('No storeNumber or storeId given.');
  const paths = host.calls('Network', 'GET').map(([address]) => String(address).split('is-allowed/')[1]);
  expect(paths).toEqual(['..%2Fa%3Fb', 'AT/7%2F8']);
});

test('the failure for an unknown store carries the answer', async () => {
  startHost({ routes: { 'GET /stores/*': complete(404) } });
  await expect(api.getExpressPickupAllowed({ storeId: '7' })).rejects.toMatchObject({ response: { status: 404 } });
});

test('a link leads to the store finder once the start has got that far', () => {
  const host = startHost();
  followQvLink('qvLink://storefinder');
  expect(host.calls('StoreFinder', 'openStoreFinder')).toHaveLength(0);
  initializeNavigateToStorefinder();
  // A further path and a query after the registered pattern still lead to the store finder.
  followQvLink('qvLink://storefinder/near?zip=76135');
  expect(host.calls('StoreFinder', 'openStoreFinder')).toHaveLength(1);
});
