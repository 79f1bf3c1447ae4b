/*
 * Checks what a phone still gives away when the app starts again. One online start for Anna fills
 * the storage and must bring up all four marks of hers. Each test then starts the app anew over a
 * copy of what she left, with another customer, language or network, and compares which of the
 * four turn up in the texts or GET calls. Only the storage connects one start with the next.
 */
import type { NativeStorageModule } from '@qv/core';
import { customers } from '../../host-simulator/src/host/customers';
import type { Surroundings } from '../../host-simulator/src/host/surroundings';
import { expectConsoleError } from '../../host-simulator/src/testing/console-errors';
// Compiles the app before the first test's time runs.
import './index';

// The app starts several times here: each time the library would ask to clean up after every test.
process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';
jest.useFakeTimers();

/** The phone's storage outlives the app. */
let stored = new Map<string, string>();
/**
 * The functions look up `stored` at each call instead of holding on to one map, so a test changes
 * the phone's content by assigning a new map before it starts the app.
 */
const storage: NativeStorageModule = {
  store: (key, text) => void stored.set(key, text),
  read: async key => stored.get(key),
  clear: key => void stored.delete(key),
  storeValueOnDisk: async (key, text) => void stored.set(key, text),
  readValueFromDisk: async key => stored.get(key) ?? Promise.reject(new Error(`Nothing is stored under ${key}.`)),
  clearFromDisk: async key => void stored.delete(key),
  readCsrfToken: async () => null,
  storeCsrfToken: () => {},
};

const PLACES: [key: string, payload?: object][] = [
  ['StartScreen'],
  ['CouponCenterScreen'],
  ['ProductSearchResultLauncher', { query: 'shampoo' }],
  ['ShoppingList'],
  ['PurchaseScreen'],
  ['OrderHistoryDetails', { orderId: 41859116 }],
];

/** Starts the app with nothing in memory, and opens what is personal. Answers all that was shown, even for a moment, and asked. */
async function startApp(surroundings: Partial<Surroundings>) {
  jest.clearAllTimers();
  // Has to precede the requires below: they then load new instances of host, library and app,
  // which share no state with the start before.
  jest.resetModules();
  const host = require('../../host-simulator/src/testing/place-host').placeHost();
  const library = require('@testing-library/react-native');
  const { passTime } = require('../../host-simulator/src/testing/time');
  // Set before the app is loaded, so that even a read at import time meets this storage.
  require('react-native').NativeModules.NativeStorage = storage;
  host.reset(surroundings);
  require('./index');

  const texts = new Set<string>();
  for (const [key, payload] of PLACES) {
    host.show(key, payload);
    // Fifteen steps of 100 ms give each place 1.5 seconds, and reading after each step also
    // catches a text that the next one replaces.
    for (let step = 0; step < 15; step += 1) {
      await passTime(100);
      for (const text of library.screen.queryAllByText(/./)) texts.add(text.props.children?.toString());
    }
  }
  return `|${[...texts].join('|')}|${JSON.stringify(host.calls('Network', 'GET'))}`;
}

/**
 * The bars come from the joined result of startApp: they match "3 €" only as a whole text, not as
 * the end of "13 €".
 */
const COUPON = '|3\u00a0€|';
const OTHER_COUPON = 'Windeln von murmelo';
const ADDRESS = 'Gartenweg 12';
const NUMBER = `${customers.anna.id}`;
const findHers = (texts: string) => [COUPON, OTHER_COUPON, ADDRESS, NUMBER].filter(text => texts.includes(text));

let leftByAnna: Map<string, string>;
beforeAll(async () => {
  expect(findHers(await startApp({ customer: customers.anna }))).toEqual([COUPON, OTHER_COUPON, ADDRESS, NUMBER]);
  leftByAnna = stored;
});

const { anna, bela } = customers;
test.each<[string, Partial<Surroundings>, string[]]>([
  ['Béla', { customer: bela }, []],
  ['Béla, offline', { customer: bela, isOnline: false }, []],
  ['a guest', {}, []],
  ['a guest, offline', { isOnline: false }, []],
  ['Anna, offline', { customer: anna, isOnline: false }, [COUPON, OTHER_COUPON, ADDRESS]],
  ['Anna, in Hungary', { customer: anna, locale: 'hu-HU' }, [OTHER_COUPON, ADDRESS, NUMBER]],
  ['Anna, offline in Hungary', { customer: anna, locale: 'hu-HU', isOnline: false }, [ADDRESS]],
])('the app was closed as Anna left it, and starts again: what %s finds of hers', async (_, surroundings, found) => {
  // A copy, since the app writes to it: otherwise one case would hand its changes to the next.
  stored = new Map(leftByAnna);
  // Her order shows offline, but none of its products.
  if (surroundings.isOnline === false && found.length > 0) expectConsoleError('purchasehistory');
  expect(findHers(await startApp(surroundings))).toEqual(found);
});

test('after an update from a version without the mark nothing stored is trusted, but what she has answered', async () => {
  stored = new Map(leftByAnna).set('interests_show_form', 'true');
  stored.delete('device-owner');
  expect(findHers(await startApp({ customer: anna, isOnline: false }))).toEqual([]);
  // The mark is stored as JSON, hence the quotes around the number.
  expect(Object.fromEntries(stored)).toMatchObject({ interests_show_form: 'true', 'device-owner': `"${NUMBER}"` });
});
