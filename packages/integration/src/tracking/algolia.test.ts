/*
 * Runs the key and token modules and the Algolia partner against a simulated host whose customer
 * can change in the middle of a request. Each test starts its own host through `startShop`, whose
 * routes put the customer or the guest token into their answers, so an expectation shows whose
 * token came back. Requests are then counted or read from the calls that the host recorded. The
 * core and tracking are started once, before all tests.
 */
import { startCore } from '@qv/core';
import { complete, refuse, startHost } from '@qv/host-simulator/testing';
import { NativeModules } from 'react-native';
import { Algolia } from './algolia';
import { ALGOLIA_TEMPLATE_ID, getApiKey, getUserTokenAsync, getUserTokenSync } from './algolia-key';
import { startTracking } from './start-tracking';
import { getPersonalizedToken, getRandomizedToken, inMemoryTokenCache } from './user-tokens';

startCore();
startTracking();

const customerA = { id: 'A', name: 'Anna', hasLumeno: false };
const customerB = { id: 'B', name: 'Béla', hasLumeno: false };
/**
 * Valid far into the future, so that a second key request in a test comes from a new session or a
 * dropped key, never from expiry. The routes add the `userToken`.
 */
const key = { key: 'secret', applicationID: 'shop', validUntil: '2999-01-01T00:00:00Z' };
const event = { eventType: 'click', eventName: 'Search Result Clicked', objectIDs: ['4001'] } as const;

/**
 * `surroundings` is spread after the default consent and so can replace it, as `consents: {}` does
 * below; the routes come last and stay as they are.
 */
const startShop = (surroundings = {}) =>
  startHost({
    consents: { [ALGOLIA_TEMPLATE_ID]: true },
    ...surroundings,
    routes: {
      'GET /tracking/auth/keys/algolia': ({ customerId }: { customerId: string }) => ({
        ...key,
        userToken: `search token of ${customerId}`,
      }),
      'GET /tracking/keys/algolia': ({ headers }: { headers: Record<string, string> }) => ({
        ...key,
        userToken: `anonymous ${headers.al_token}`,
      }),
      'GET /tracking/auth/user-token': ({ customerId }: { customerId: string }) => ({
        userToken: `ad token of ${customerId}`,
      }),
      'POST /1/events': {},
    },
  });
type Host = ReturnType<typeof startShop>;
/**
 * Compares the end of the address: '/auth/keys/algolia' counts personal keys only, whereas
 * '/keys/algolia' would count both kinds.
 */
const asked = (host: Host, path: string) =>
  [...host.calls('Network', 'GET'), ...host.calls('Network', 'POST')].filter(([url]) => String(url).endsWith(path))
    .length;
/**
 * Reads just the first event of each request, which is enough as the tests send one at a time.
 */
const sentEvents = (host: Host) =>
  host.calls('Network', 'POST').map(([, request]) => JSON.parse((request as { body: string }).body).events[0]);

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

test("search and advertisements never use the former customer's tokens, late answers included", async () => {
  const host = startShop({ customer: customerA });
  const getTokens = async () => [await getUserTokenAsync(), await getPersonalizedToken()];
  expect(await getTokens()).toEqual(['search token of A', 'ad token of A']);
  host.logOut();
  expect(await getTokens()).toEqual([expect.stringMatching(/^anonymous \w{32}$/), '']);
  host.logIn(customerB);
  // The guest's key is still cached but belongs to an earlier session, so it doesn't count. The
  // call returns null and sends for B's key.
  expect(getUserTokenSync()).toBeNull();
  expect(await getTokens()).toEqual(['search token of B', 'ad token of B']);
  host.logIn(customerA);
  expect(await getTokens()).toEqual(['search token of A', 'ad token of A']);

  host.logOut();
  // Started as a guest and not awaited, so that the login and logout below happen while the
  // answers are pending. `loadKey` compares sessions after its request and gives null when they
  // differ.
  const late = [getUserTokenAsync(), getPersonalizedToken()];
  host.logIn(customerA);
  // Lets the pending work go on for a moment while A is logged in.
  await new Promise(process.nextTick);
  host.logOut();
  expect(await Promise.all(late)).not.toContainEqual(expect.stringContaining('of A'));
  expect(await getTokens()).toEqual([expect.stringMatching(/^anonymous \w{32}$/), '']);
});

test('everybody who needs a key at the same time shares one request', async () => {
  const host = startShop({ customer: customerB });
  host.logIn(customerB);
  // Starts the request without waiting; the calls on the next line have to join it instead of
  // sending their own.
  getUserTokenSync();
  await Promise.all([getUserTokenAsync(), getApiKey()]);
  expect(asked(host, '/auth/keys/algolia')).toBe(1);
});

// A 401 can arrive as an ordinary response or as a rejected fetch. `track` handles these in
// separate branches, and both must drop the key.
test.each([
  ['completed', complete(401)],
  ['refused', refuse(401)],
])('after a %s 401 the next event goes out with a new key', async (_, unauthorized) => {
  const host = startShop({ locale: 'cs-CZ' });
  host.logIn(customerA);
  // Created after the host has started, because the constructor reads the partner configuration.
  const partner = new Algolia();
  host.answer({ 'POST /1/events': unauthorized });
  await partner.track([event]);
  host.answer({ 'POST /1/events': {} });
  await partner.track([{ ...event, index: 'own' }]);
  // One key for the first event and one after the 401. The failed event isn't sent again, so two
  // posts are expected below.
  expect(asked(host, '/auth/keys/algolia')).toBe(2);
  // The first event names no index and gets the one configured for the Czech shop; the second
  // keeps its own.
  expect(sentEvents(host)).toEqual(
    ['cz_product_relevance', 'own'].map(index => ({ ...event, index, userToken: 'search token of A' })),
  );
});

test('without consent nothing is asked or sent, and a consent that cannot be looked up leaves the search without a token', async () => {
  const host = startShop({ consents: {}, customer: customerA });
  await new Algolia().track([event]);
  const lookUp = jest.spyOn(NativeModules.Usercentrics, 'getDpsStatus').mockRejectedValue(new Error('not ready'));
  expect(await getApiKey()).toBeNull();
  // `getApiKey` turns the failed lookup into null, but `track` checks consent outside its try
  // block, so there the error reaches the caller.
  await expect(new Algolia().track([event])).rejects.toThrow('not ready');
  lookUp.mockRestore();
  expect(host.calls('Network', 'POST')).toEqual([]);
});

test('a random token is made once and survives a restart, also when somebody logs in at that moment', async () => {
  const host = startShop();
  // Without `createIfMissing` a missing token is reported as an empty string and none is made.
  expect(await getRandomizedToken({ tokenId: 'ads' })).toBe('');
  const [first, second] = await Promise.all(
    [1, 2].map(() => getRandomizedToken({ tokenId: 'ads', createIfMissing: true })),
  );
  expect(first).toMatch(/^[A-Za-z0-9]{32}$/);
  // Stands in for the restart: with the memory cache empty, the token has to come from storage.
  inMemoryTokenCache.clear();
  // Not awaited until after the login, so that the change of customer falls into the middle of the
  // lookup.
  const afterRestart = getRandomizedToken({ tokenId: 'ads', createIfMissing: true });
  host.logIn(customerA);
  expect([second, await afterRestart]).toEqual([first, first]);
});
