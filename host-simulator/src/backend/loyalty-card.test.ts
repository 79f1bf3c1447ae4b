/*
 * Checks how a change of the loyalty card's binding shows elsewhere: in the launch properties of a
 * screen and in the answer of the coupon service. Each test starts a host of its own, changes the
 * binding through a request or the host's account, and then reads the result.
 */
import { fetch, loadJson, startCore } from '@qv/core';
import { customers, type SimulatedHost, startHost } from '../testing';

const { anna, bela } = customers;
const SERVICES = 'https://services.qv.example';

beforeAll(startCore);

const getAccountId = (host: SimulatedHost) => host.launchProperties(host.open('StartScreen')).paybackAccountId;
const loadCoupons = () => loadJson(`${SERVICES}/coupons/v3/coupons`);

test('a revoke reaches the host and the coupons, and outlasts a logout', async () => {
  const host = startHost({ customer: anna });
  // Proves that the card was bound at first; otherwise the missing id at the end would show
  // nothing.
  expect(getAccountId(host)).toBeDefined();
  // The id in the path has to be that of the logged-in customer, or the service refuses with 403.
  await fetch(`${SERVICES}/loyalty-card/tenants/100/customers/${anna.id}/accountbinding`, { method: 'delete' });
  host.logOut();
  host.logIn(anna);
  expect(getAccountId(host)).toBeUndefined();
  expect(await loadCoupons()).toMatchObject({ paybackCoupons: [] });
});

test('a card is bound in one country only', () => {
  const host = startHost({ customer: bela });
  // Binds the card for the current country, so the change of locale below meets a binding that was
  // never touched.
  host.account.bindCard();
  expect(getAccountId(host)).toBeDefined();
  host.setLocale('de-AT');
  expect(getAccountId(host)).toBeUndefined();
});

test('the coupons tell of an expired binding', async () => {
  startHost({ customer: anna }).account.setBindingState('expired');
  expect(await loadCoupons()).toMatchObject({ paybackError: { errorCode: 'PAYBACK_TOKEN_EXPIRED' } });
});
