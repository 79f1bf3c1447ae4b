/*
 * Tests how coupon codes for articles are fetched and stored, against a simulated host and with
 * fake timers. The ask helper starts a host, asks for several articles at once and lets time pass
 * so that the answers can arrive. The tests then look at the returned codes, the store, and the
 * requests or log entries.
 */
import { complete, customers, passTime, refuse, slowly } from '@qv/host-simulator/testing';
import { CODES, getRequests } from '../lent.test.setup';
import { startCouponTests, startSettledHost } from '../store/coupons.test.setup';
import { fetchCouponCodesForWob } from './fetch-coupon-codes';
import { clearCouponCodesForArticles, useProductStore } from './product-store';

jest.useFakeTimers();
beforeAll(startCouponTests);
// The store outlives a single test, so codes left from one would turn up in the next.
beforeEach(clearCouponCodesForArticles);

const getStored = () => Object.fromEntries(useProductStore.getState().couponCodesForArticles);

async function ask(wobs: number[], surroundings: Parameters<typeof startSettledHost>[0]) {
  const host = await startSettledHost({ customer: customers.anna, ...surroundings });
  const codes = Promise.all(wobs.map(wob => fetchCouponCodesForWob(wob).catch(() => 'failed')));
  await passTime(10);
  return { host, codes: await codes };
}

test('stores what the answer says of each article, and skips what is no list of an article', async () => {
  // The number 123 becomes text; 3 and 4 hold no list and 2 is absent, so they get empty lists. 9
  // is stored although nobody asked for it, and status is left out.
  const answer = { 1: [123, '0042'], 3: null, 4: 'none', 9: ['7'], status: ['ok'] };
  const { codes } = await ask([1, 2, 3, 4], { routes: { [CODES]: answer } });
  expect(codes).toEqual([['123', '0042'], [], [], []]);
  expect(getStored()).toEqual({ 1: ['123', '0042'], 2: [], 3: [], 4: [], 9: ['7'] });
});

test.each([
  ['a refusal', refuse(500)],
  ['an error status with a body', complete(503, { message: 'Down' })],
  ['a list', [['1']]],
  ['no body', complete(200)],
])('%s is a failure, which is logged once and is not remembered', async (_, answer) => {
  const { host, codes } = await ask([12, 34], { routes: { [CODES]: answer } });
  fetchCouponCodesForWob(12).catch(() => {});
  await passTime(10);
  expect(codes).toEqual(['failed', 'failed']);
  expect(getStored()).toEqual({});
  expect(host.calls('Logger', 'error').map(([message]) => message)).toEqual([
    'Error fetching coupon codes for wobs [12,34]',
  ]);
});

test('for a guest nothing is asked or remembered', async () => {
  // The explicit undefined overrides the default customer in the spread.
  const { host, codes } = await ask([12], { customer: undefined });
  expect([codes, getStored(), getRequests(host, 'couponcodes')]).toEqual([[[]], {}, []]);
});

test('an article that is being asked for is not asked for again, unless the customer has changed', async () => {
  const host = await startSettledHost({ customer: customers.anna, routes: { [CODES]: slowly(500, refuse(401)) } });
  const askSoon = (...wobs: number[]) => {
    for (const wob of wobs) fetchCouponCodesForWob(wob).catch(() => {});
    return passTime(10);
  };
  // The second 1 joins the first, and of 1 and 2 only 2 is new. The other customer needs a request
  // of their own for 1, and once that is refused after 500 ms, 1 is asked for again: 1, 2, 1, 1.
  await askSoon(1, 1);
  await askSoon(1, 2);
  host.logIn(customers.bela);
  await askSoon(1);
  await passTime(500);
  await askSoon(1);
  await passTime(500);
  expect(getRequests(host, 'couponcodes').map(url => url.split('=')[1])).toEqual(['1', '2', '1', '1']);
});
