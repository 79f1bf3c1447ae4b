/*
 * Starts the whole app once, with the Austrian locale, and holds what the features have registered
 * against what is expected: screens, slots, embeddings, start page modules, service addresses and
 * links. The tests only read from that one start, so none depends on another. Several collect the
 * offenders and expect an empty list, so that a failure names them.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { UrlProvider } from '@qv/core';
import { passTime, startHost } from '@qv/host-simulator/testing';
import {
  getComposingModule,
  getDetailEmbedding,
  getLinkProviders,
  getScrollableDetailEmbedding,
  getTileEmbedding,
  getTileProviders,
} from '@qv/integration';
import { AppRegistry } from 'react-native';
import rows from '../../host-simulator/src/screens.json';
import { serviceAddresses } from '../../packages/core/src/urls/service-addresses';
import { START_PAGE_CONFIGS } from '../../packages/startpage/src/start-screen/module-lists';
import './index';

// The features' own tests start one package each: only here does the whole app start.

// Keeps every slot with the line that made it, so that a new one is checked without being listed.
jest.mock('../../packages/integration/src/slot', () => {
  // Jest moves this mock above the imports, so the app's slots are already made through it. The
  // real function is therefore fetched in here.
  const { createSlot } = jest.requireActual('../../packages/integration/src/slot');
  const slots = new Map();
  return {
    slots,
    createSlot(missing?: string) {
      const slot = createSlot(missing);
      // Keeps the first stack entry with a path under packages, which is the caller, as this test
      // lies in app. The column is cut off: "packages/x/src/y.ts:12:20" becomes
      // "packages/x/src/y.ts:12".
      slots.set(slot, new Error().stack?.match(/packages\/.*?:\d+/)?.[0]);
      return slot;
    },
  };
});

jest.useFakeTimers();
beforeAll(async () => {
  startHost({ locale: 'de-AT' });
  await passTime(1000);
});

test('every screen key is registered and has its row', () => {
  const table = readFileSync(join(__dirname, '../../packages/core/src/screens/screen-keys.ts'), 'utf8');
  // Takes names that stand at an indent of exactly two spaces, begin with a capital and end at a
  // colon: "  StartScreen: …" gives StartScreen, while deeper lines are left out.
  const keys = new Set(table.match(/(?<=^ {2})[A-Z]\w+(?=:)/gm));
  // React Native registers LogBox itself. Compared as sets, a key too many fails just like one too
  // few.
  expect(new Set(AppRegistry.getAppKeys().filter(key => key !== 'LogBox'))).toEqual(keys);
  expect(new Set(rows.map(({ key }) => key))).toEqual(keys);
});

test('every slot is filled', () => {
  const { slots } = jest.requireMock<{ slots: Map<{ get: () => unknown }, string> }>(
    '../../packages/integration/src/slot',
  );
  // Without this, the next check would also pass on an empty map, for instance when the mocked
  // path no longer matches.
  expect(slots.size).toBeGreaterThan(0);
  expect([...slots].filter(([slot]) => slot.get() === undefined).map(([, line]) => line)).toEqual([]);
});

test('every place on tiles, on the product page and in grids has its features', () => {
  const tile = ['rating', 'bottom', 'callToAction', 'topRight', 'coupon'] as const;
  const page = [
    'buyBoxAction',
    'buyBoxInfo',
    'buyBoxTopRight',
    'imageTopRight',
    'brand',
    'bottom',
    'review',
    'coupon',
  ] as const;
  expect(tile.filter(place => getTileEmbedding(place).length === 0)).toEqual([]);
  expect(page.filter(place => getDetailEmbedding(place).length === 0)).toEqual([]);
  expect(getScrollableDetailEmbedding('rating')).toHaveLength(1);
  expect(getTileProviders().map(({ type }) => type)).toEqual(['feedback', 'searchcoupon', 'retailMedia']);
});

// The page leaves out a module that nobody has registered, and says nothing.
test("every entry of every country's start page has its module", () => {
  const entries = Object.values(START_PAGE_CONFIGS).flatMap(config => config ?? []);
  expect([...new Set(entries.map(({ type }) => type))].filter(type => !getComposingModule(type))).toEqual([]);
});

test('every service has its address', () => {
  // These two are read from the table itself, always for the same environment.
  const keys = Object.keys(serviceAddresses).filter(key => key !== 'static-assets' && key !== 'review-apps');
  for (const key of [...keys, 'deliverytimes', 'account-payback-de', 'account-payback-at'])
    expect(UrlProvider.readUrl(key)).toMatch(/^https:/);
});

test.each([
  'content/legalNotice_container',
  'coupondetail/4711',
  'liveshopping/show/7',
  'scango',
  'categoriesoverview',
  'productdetailpage/wob/649007',
  'searchresult/query=shampoo',
  'storefinder',
  'mobileAppWebView/services',
  'mobileAppWebViewAuthenticated/account',
  'lumeno',
  'payback',
  'loggedin/account',
  'appSettings',
])('exactly one feature follows qvLink://%s', path => {
  // No match means that the link leads nowhere, two that features compete for it.
  expect(getLinkProviders().filter(({ pattern }) => new RegExp(pattern).test(`qvLink://${path}`))).toHaveLength(1);
});
