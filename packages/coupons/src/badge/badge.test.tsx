/*
 * Draws the coupon badge through the entry points that the integration package offers, on a
 * simulated host, and checks when it shows, what it costs in requests and where a press leads. A
 * test starts a host with a customer and, where needed, prepared answers, shows the badges, and
 * then reads the screen, the received requests and the tracked actions. Time is faked, so loads
 * and further tries move on only while a test settles or passes the time.
 */
import { customers, passTime, refuse, slowly, startHost } from '@qv/host-simulator/testing';
import {
  getDetailpageCouponEyecatcher,
  getTileEmbedding,
  registerNavigateToDetailPageWithScrollAnchor,
  type TileContext,
} from '@qv/integration';
import { screen } from '@testing-library/react-native';
import { Fragment, useEffect, useState } from 'react';
import { CODES, getRequests, press, settle, showPage } from '../lent.test.setup';
import { getUserActions, LIST, startCouponTests } from '../store/coupons.test.setup';

jest.useFakeTimers();
beforeAll(startCouponTests);

/**
 * The article that most tests draw; the simulated service knows codes for it that fit one of
 * Anna's coupons, as the row without codes of its own shows.
 */
const SHAMPOO = 649007;
const withCodes = (...couponCodes: string[]) => ({ couponing: { couponCodes } });
/**
 * The key keeps the first badge mounted, with its state, when a further article joins the list.
 */
const drawBadge = (wob: number, context?: TileContext) => (
  <Fragment key={wob}>{getTileEmbedding('coupon')[0]?.getEmbedding({ wob, gtin: wob, context })}</Fragment>
);
/**
 * Queried and not gotten, since several tests expect no badge at all and a get would throw there.
 */
const getBadges = () => screen.queryAllByLabelText('Du hast einen verwendbaren Coupon für dieses Produkt');

// The last two columns are the expected badges and requests for codes. Codes in the context spare
// the request, even an empty list, and a tile among a coupon's products doesn't need any. "0042"
// fits because codes are compared as numbers, so it equals 42.
test.each([
  ['a code with leading zeros', withCodes('1', '0042'), 1, 0],
  ['an activated PAYBACK coupon', withCodes('90823'), 1, 0],
  ["another customer's code", withCodes('53901'), 0, 0],
  ['an empty list of codes', withCodes(), 0, 0],
  ['no codes of its own', undefined, 1, 1],
  ["a place among a coupon's products", { containerSource: 'coupon-products' }, 0, 0],
])('a tile with %s', async (_, context, badges, requests) => {
  const host = startHost({ customer: customers.anna });
  await showPage(host, () => drawBadge(SHAMPOO, context));
  expect(getBadges()).toHaveLength(badges);
  expect(getRequests(host, 'couponcodes')).toHaveLength(requests);
});

test('badges that appear together share one request per 48 articles, and one for the coupons', async () => {
  // One article more than a request may hold, so the loader splits them into 1 to 48 and 49. Code
  // 42 is given to the first and the last, which puts one badge into either request.
  const wobs = Array.from({ length: 49 }, (_, index) => index + 1);
  const host = startHost({ customer: customers.anna, routes: { [CODES]: { 1: [42], 49: [42] } } });
  await showPage(host, () => wobs.map(wob => drawBadge(wob)));
  expect(getBadges()).toHaveLength(2);
  const asked = getRequests(host, 'couponcodes').map(url => url.split('?')[1]);
  expect(asked).toEqual([`articles=${wobs.slice(0, 48).join(',')}`, 'articles=49']);
  expect(getRequests(host, '/v3/coupons')).toHaveLength(1);
});

test('a press is tracked and opens the product at its coupons', async () => {
  const navigate = jest.fn();
  registerNavigateToDetailPageWithScrollAnchor(navigate);
  const host = startHost({ customer: customers.anna });
  await showPage(host, () => drawBadge(SHAMPOO, { containerSource: 'search' }));
  await press(screen.getByText('Coupon'));
  expect(getUserActions(host, 'couponStoererPressed')).toEqual([{ wob: SHAMPOO, source: 'search' }]);
  expect(navigate).toHaveBeenCalledWith({ wob: SHAMPOO, scrollAnchor: 'coupon' });
});

test('the badge is decided anew when its screen comes back, outlasts a failed list, and goes with its customer', async () => {
  const host = startHost({ customer: customers.anna, routes: { [LIST]: refuse(500) } });
  await showPage(host, () => drawBadge(SHAMPOO));
  expect(getBadges()).toHaveLength(0);

  host.answerAsUsual();
  // Covering the screen and uncovering it again is all that happens here: the badge isn't drawn
  // anew by the test, so it has to ask for the list by itself.
  host.open('CartScreen', '');
  host.close();
  await settle();
  expect(getBadges()).toHaveLength(1);

  await passTime(3_600_000);
  host.answer({ [LIST]: refuse(500) });
  host.open('CartScreen', '');
  host.close();
  await settle();
  expect(getBadges()).toHaveLength(1);

  // The next customer's list takes a minute. No badge right after the login therefore means that
  // Anna's coupons are gone, not that Bela's have arrived.
  host.answer({ [LIST]: slowly(60_000) });
  host.logIn(customers.bela);
  expect(getBadges()).toHaveLength(0);
  await settle();
});

function BadgesOneByOne() {
  const [wobs, setWobs] = useState([1]);
  // The void keeps the timer's id from being returned, as React takes what an effect returns for
  // its clean-up.
  useEffect(() => void setTimeout(() => setWobs([1, 2]), 40_000), []);
  return wobs.map(wob => drawBadge(wob, withCodes('42')));
}

test('badges that have appeared one after the other while the list failed come together', async () => {
  const host = startHost({ customer: customers.anna, routes: { [LIST]: refuse(500) } });
  await showPage(host, () => <BadgesOneByOne />);
  await passTime(40_000);
  host.answerAsUsual();
  // Stops at the first second in which a badge shows. If the second badge waited for a later try
  // of its own, the count below would be 1.
  for (let second = 0; second < 100 && getBadges().length === 0; second += 1) await passTime(1000);
  expect(getBadges()).toHaveLength(2);
});

test("the product page's badge comes later if the look-up has failed", async () => {
  const host = startHost({ customer: customers.anna, routes: { [CODES]: refuse(500) } });
  // Not awaited yet: the look-up ends only when the fake time moves, so waiting here would never
  // end.
  const load = getDetailpageCouponEyecatcher({ wob: SHAMPOO, gtin: SHAMPOO }, () => {});
  await settle();
  const badge = await load;
  await showPage(host, () => badge);
  // The failure still yields an element, because a failed look-up counts as a possible badge; it
  // draws nothing until the codes are known.
  expect(getBadges()).toHaveLength(0);
  host.answerAsUsual();
  // The loader gathers until time stands still.
  for (const millis of [10_000, 10]) await passTime(millis);
  expect(getBadges()).toHaveLength(1);
});

test("the product page's badge scrolls to the coupons; a product without one gets none", async () => {
  const host = startHost({ customer: customers.anna });
  const scroll = jest.fn();
  const loads = [SHAMPOO, 1].map(wob => getDetailpageCouponEyecatcher({ wob, gtin: wob }, scroll));
  await settle();
  const [badge, none] = await Promise.all(loads);
  expect(none).toBeUndefined();
  await showPage(host, () => badge);
  await press(screen.getByText('Coupon'));
  expect(getUserActions(host, 'couponStoererPressed')).toEqual([{ wob: SHAMPOO, source: 'product-detail-page' }]);
  expect(scroll).toHaveBeenCalledTimes(1);
});
