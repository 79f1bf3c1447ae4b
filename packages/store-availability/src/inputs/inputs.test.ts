/*
 * Runs the input functions against a simulated host and checks what they return and how many
 * requests they send. Each test starts its own host, often with special answers for some routes,
 * then moves the fake clock to let answers arrive or cache entries expire. Counting requests is
 * how the tests see whether an answer came from a cache. Several tests change the customer or
 * country midway, to show that nothing of the former one is used.
 */
import { createLoader, getDeliveryTimesAddress, getGlobalConfig, startCore, UrlProvider } from '@qv/core';
import {
  complete,
  customers,
  passTime,
  postalCodes,
  refuse,
  type SimulatedHost,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { getAvailability, getExpressDeliveryStore, getFeatureFlags, notifyAvailability } from '@qv/integration';
import { AppState, type AppStateStatus } from 'react-native';
import { startCustomerAccount, startStoreAvailability } from '../index';
import { getDeliveryStore } from './delivery-store';
import { fetchOnlineDeliveryTimeBounds } from './delivery-time-bounds';
import { ONE_DAY, ONE_HOUR, ONE_MINUTE } from './expiring-map';
import { fetchFeatureFlags } from './feature-flags';
import { revalidateAddressChange } from './listeners';
import { fetchPostalCode } from './postal-code';

// The caches measure age with the clock, so an hour or a day can pass at once.
jest.useFakeTimers();

// Registered once for the whole file, before any host is started.
beforeAll(() => {
  startCore();
  startStoreAvailability();
  startCustomerAccount();
});

/**
 * These are keys for the routes option: method and path, with :country standing for any country.
 */
const FEATURES = 'GET /store-availability/:country/availability/features';
const ADDRESSES = 'GET /api/customer/addresses';
const DELIVERY = 'GET /store-order/delivery-status';

/**
 * The empty catch is attached before time passes, so that a rejection in those 50 ms isn't
 * reported as unhandled. The original promise is returned, so the caller still sees the failure.
 */
async function settled<T>(promise: Promise<T>) {
  promise.catch(() => {});
  await passTime(50);
  return promise;
}
/**
 * The addresses of the GET requests sent so far that contain the word, in the order of sending.
 */
const asked = (host: SimulatedHost, word: string) =>
  host
    .calls('Network', 'GET')
    .map(([address]) => String(address))
    .filter(address => address.includes(word));

describe('the features of a country', () => {
  // The first two calls overlap and share one request, though one comes through the integration
  // package.
  test('are asked for once an hour, and again in another country', async () => {
    const host = startHost();
    const [flags] = await settled(Promise.all([getFeatureFlags(), fetchFeatureFlags()]));
    expect(flags).toEqual({
      expressPickupActive: true,
      expressDeliveryActive: true,
      storeAvailabilityFeaturesActive: true,
    });
    // At 59 minutes the flags are still kept, and the login in between doesn't empty them.
    await passTime(ONE_HOUR - ONE_MINUTE);
    host.logIn(customers.anna);
    await settled(fetchFeatureFlags());
    expect(asked(host, 'features')).toHaveLength(1);
    // This minute completes the hour, so the next call asks again.
    await passTime(ONE_MINUTE);
    await settled(fetchFeatureFlags());
    host.setLocale('cs-CZ');
    await settled(fetchFeatureFlags());
    // In an address split at its slashes, the parts are scheme, nothing, host, service and then
    // the country, at index 4.
    expect(asked(host, 'features').map(address => address.split('/')[4])).toEqual(['DE', 'DE', 'CZ']);
  });

  // An answer with status 200 that isn't an object of flags has to fail as well, or it would be
  // kept for an hour.
  test.each([
    ['a failure', refuse(500)],
    ['a page of text', complete(200, '<html>Back soon</html>')],
    ['a list', complete(200, [])],
  ])('are asked for again after %s', async (_, answer) => {
    const host = startHost({ routes: { [FEATURES]: answer } });
    await expect(settled(fetchFeatureFlags())).rejects.toThrow();
    host.answerAsUsual();
    // A failure stays shared for 300 ms, so asking sooner would return the same rejection.
    await passTime(300);
    expect(await settled(fetchFeatureFlags())).toMatchObject({ expressPickupActive: true });
  });

  test('stay when an older call fails after them', async () => {
    // Germany's failure is held back for 500 ms. The next line changes only the answers to later
    // requests.
    const host = startHost({ routes: { [FEATURES]: slowly(500, refuse(500)) } });
    void fetchFeatureFlags();
    host.answerAsUsual();
    // fetchFeatureFlags takes no arguments, so its cache key is the same in each country: a second
    // request goes out only if the change of country has emptied the cache.
    host.setLocale('de-AT');
    await settled(fetchFeatureFlags());
    await passTime(500);
    await settled(fetchFeatureFlags());
    // One request for each country; the last call is answered from the cache.
    expect(asked(host, 'features')).toHaveLength(2);
  });
});

// A login leaves the published state of an article alone, while a new country makes it read as an
// empty object.
test('what was published is forgotten with the country, not with the customer', () => {
  const host = startHost();
  notifyAvailability(1, { isPurchasable: true });
  host.logIn(customers.anna);
  expect(getAvailability(1)).toEqual({ isPurchasable: true });
  host.setLocale('pl-PL');
  expect(getAvailability(1)).toEqual({});
});

// Each row holds the file and the expected result; the second file lacks its upper bound.
test.each([
  [
    { lowerBound: 1, upperBound: 3 },
    { lowerBound: 1, upperBound: 3 },
  ],
  [{ lowerBound: 1 }, undefined],
])('reads the shipping days %j as %j', async (file, bounds) => {
  startHost({ routes: { 'GET /deliverytimes/*': file } });
  // The function under test looks its address up by this name, so it has to be registered before
  // the call.
  UrlProvider.registerUrl('deliverytimes', getDeliveryTimesAddress(getGlobalConfig()));
  expect(await settled(fetchOnlineDeliveryTimeBounds())).toEqual(bounds);
});

describe('the store that delivers', () => {
  // The main address stands second in the list, so it must be found by its usage and not by its
  // place. Its odd postal code shows the encoding: the space becomes %20 and the ampersand %26.
  test('is found once a minute for all who ask, by the encoded postal code of the main address', async () => {
    const addresses = [
      { usage: 'LIEFERADRESSE', postalcode: '1' },
      { usage: 'HAUPTADRESSE', postalcode: '110 00&x' },
    ];
    // The real result also has timeslot and messageParam as undefined, which toEqual overlooks.
    const status = { storeId: '7', status: 'OK', message: 'DELIVERY_POSSIBLE' };
    const host = startHost({ customer: customers.anna, routes: { [ADDRESSES]: addresses, [DELIVERY]: status } });
    expect(await settled(Promise.all([getDeliveryStore(true, 3), getDeliveryStore(true, 3)]))).toEqual([
      status,
      status,
    ]);
    // After a minute the delivery store has expired but the postal code, kept for a day, has not:
    // only the status is asked for again.
    await passTime(ONE_MINUTE);
    await settled(getDeliveryStore(true, 3));
    expect(asked(host, 'addresses')).toHaveLength(1);
    const query = expect.stringMatching(/\?country=DE&postcode=110%2000%26x&articleCount=3$/);
    expect(asked(host, 'delivery-status')).toEqual([query, query]);
  });

  // The last column counts all GET requests and so shows where the search stops: before the first,
  // after the addresses, or after a status that lacks its message.
  test.each([
    ['the country has no express delivery', false, customers.anna, {}, 0],
    ['nobody is logged in', true, undefined, {}, 0],
    ['there is no main address', true, customers.anna, { [ADDRESSES]: [] }, 1],
    ['the status is incomplete', true, customers.anna, { [DELIVERY]: { storeId: '7', status: 'OK' } }, 2],
  ])('is none when %s', async (_, isActive, customer, routes, requests) => {
    const host = startHost({ customer, routes });
    expect(await settled(getDeliveryStore(isActive))).toBeUndefined();
    expect(host.calls('Network', 'GET')).toHaveLength(requests);
  });

  // Whichever of the two requests fails, its code has to reach the caller, and the failure must
  // not be kept.
  test.each([ADDRESSES, DELIVERY])('is looked for again after "%s" has failed', async route => {
    const host = startHost({ customer: customers.anna, routes: { [route]: refuse(904) } });
    await expect(settled(getDeliveryStore(true))).rejects.toThrow('904');
    host.answerAsUsual();
    await passTime(300);
    expect(await settled(getDeliveryStore(true))).toMatchObject({ status: 'OK' });
  });

  // Anna's store is in the cache before the loader starts, and the login follows at once. The
  // single result has to be Bela's ERROR; an OK would be Anna's.
  test("is never the former customer's, even for a loader that starts again at the login", async () => {
    const host = startHost({ customer: customers.anna });
    expect(await settled(getExpressDeliveryStore(true))).toMatchObject({ status: 'OK' });
    const onResult = jest.fn();
    createLoader({ load: () => getExpressDeliveryStore(true), onResult }).start();
    host.logIn(customers.bela);
    await passTime(50);
    expect(onResult.mock.calls).toEqual([[expect.objectContaining({ status: 'ERROR' })]]);
  });

  // Anna's addresses take 500 ms, and by then Bela is logged in.
  test('is not looked for with a postal code that arrives after its customer has left', async () => {
    const late = slowly(500, [{ usage: 'HAUPTADRESSE', postalcode: postalCodes.delivered }]);
    const host = startHost({ customer: customers.anna, routes: { [ADDRESSES]: late } });
    const annas = getDeliveryStore(true);
    // Gives the address request time to go out while Anna is still logged in.
    await passTime(50);
    host.logOut();
    host.answerAsUsual();
    host.logIn(customers.bela);
    await passTime(500);
    // The session check after the postal code ends Anna's search without a result.
    expect(await annas).toBeUndefined();
    await settled(getDeliveryStore(true));
    // The only status request carries Bela's postal code; none was sent with Anna's.
    expect(asked(host, 'delivery-status')).toEqual([expect.stringContaining(postalCodes.bookedUp)]);
  });
});

// The last column counts address requests after two searches. Having no main address is a real
// answer and is kept, so one request is enough; the two failures are asked again.
test.each([
  ['no main address', [], 1],
  ['a failed call', refuse(500), 2],
  ['an answer that is no list', { message: 'down' }, 2],
])('has no postal code after %s, and keeps only a real answer for the day', async (_, answer, requests) => {
  const host = startHost({ customer: customers.anna, routes: { [ADDRESSES]: answer } });
  // Turns a rejection into undefined, so that the three rows can be checked alike.
  const find = () => settled(fetchPostalCode().catch(() => undefined));
  expect(await find()).toBeUndefined();
  // One minute short of the lifetime, so a kept answer is still valid.
  await passTime(ONE_DAY - ONE_MINUTE);
  await find();
  expect(asked(host, 'addresses')).toHaveLength(requests);
});

test('a return to the app makes a logged-in customer’s address be read anew', async () => {
  const host = startHost();
  const callback = jest.fn();
  revalidateAddressChange(callback);
  // The mock's last call is the one just made by revalidateAddressChange; its second argument is
  // the handler that the test plays the app states to.
  const [, hear] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
  const leaveAndReturn = async () => {
    for (const state of ['inactive', 'background', 'active', 'active'] satisfies AppStateStatus[]) hear?.(state);
    await passTime(50);
  };
  // Nobody is logged in yet, so a return has no address to renew.
  await leaveAndReturn();
  expect(callback).not.toHaveBeenCalled();

  host.logIn(customers.anna);
  // Fills the cache with the old postal code, without which the last check would prove nothing.
  await settled(fetchPostalCode());
  host.changeCustomer({ address: customers.bela.address });
  await leaveAndReturn();
  // The sequence reports "active" twice, but it is one return and leads to one callback.
  expect(callback).toHaveBeenCalledTimes(1);
  expect(await settled(fetchPostalCode())).toBe(postalCodes.bookedUp);
});
