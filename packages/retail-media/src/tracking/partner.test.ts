/*
 * Checks what the retail-media service hears of ads and orders, from the calls that the app makes
 * to RNTrackingAPI down to the requests recorded by the simulated host. Ad events need an ad id, a
 * customer, consent and group A; orders need the consent alone.
 */
import { refuse, type SimulatedHost } from '@qv/host-simulator/testing';
import { RNTrackingAPI } from '@qv/integration';
import { NativeModules } from 'react-native';
import { getRequests, settle, startShop } from '../retail-media.test.setup';
import { RetailMediaProductSearchTracking } from './partner';

jest.useFakeTimers();
afterEach(() => jest.restoreAllMocks());

const getEvents = (host: SimulatedHost) => getRequests(host, /events/).map(({ url }) => url);

/**
 * Takes one product through everything that is tracked. Settling after the first step gets the
 * impression out before the clicks, which fixes the order of the events.
 */
async function shop(metadata: object = { adID: 'x&1' }) {
  RNTrackingAPI.trackProductSeen({ metadata });
  await settle();
  RNTrackingAPI.trackSearchResultClicked({ metadata });
  RNTrackingAPI.trackAddToCart({ metadata });
  RNTrackingAPI.trackAddToShoppingList({ metadata });
  await settle();
}

test('seeing an ad is an impression; pressing it, buying it and noting it are clicks', async () => {
  // The service refuses every event here, and the later ones are sent all the same.
  const host = await startShop({ locale: 'de-AT', routes: { 'GET /retail-media/:country/events': refuse(500) } });
  await shop();
  const events = ['impression', 'click', 'click', 'click'];
  // The ampersand in the ad's id must arrive as %26, or it would begin another parameter.
  expect(getEvents(host)).toEqual(events.map(type => `/at/events?type=${type}&id=x%261`));
  expect(getRequests(host, /events/)[0]).toMatchObject({ authorizationMode: 'none' });
});

// Each row takes away one condition for ad events.
test.each([
  ['of a guest', { customer: undefined }, 'a'],
  ['without consent', { consents: {} }, 'a'],
  ['in a country without the partner', { locale: 'mk-MK' }, 'a'],
  ['of group "b"', {}, 'b'],
])('the service hears nothing %s', async (_, surroundings, group) => {
  const host = await startShop(surroundings, group);
  await shop();
  expect(getEvents(host)).toHaveLength(0);
});

test('the service hears nothing of ordinary products, nor when the consent is unknown', async () => {
  const host = await startShop();
  // Metadata without an ad id marks an ordinary product.
  await shop({ type: 'productSearch' });
  // A consent lookup that fails counts as a refusal.
  jest.spyOn(NativeModules.Usercentrics, 'getDpsStatus').mockRejectedValue(new Error('not ready'));
  await shop();
  expect(getEvents(host)).toHaveLength(0);
});

test('an order is reported in every group, but only with consent', async () => {
  const host = await startShop({}, 'c');
  const items = [
    { productId: '401', quantity: 2, unitPrice: 2.5 },
    { productId: '402', quantity: 0, unitPrice: 1.95 },
  ];
  async function order(checkoutUserType: string) {
    const conversion = { orderId: '77', cart: { items }, checkoutUserType };
    // Both run side by side, so that settling can drive what the purchase waits for.
    await Promise.all([new RetailMediaProductSearchTracking().trackPurchaseConversion(conversion), settle()]);
  }
  // The clock is faked, so the order's date can be compared exactly.
  const orderDate = new Date().toISOString();
  await order('CUSTOMER');
  await order('GUEST_USER');
  // With the consent withdrawn, the third order must add no request to the two before it.
  host.setConsents({});
  await order('CUSTOMER');

  const orders = getRequests(host, /orders/, 'POST');
  expect(orders.map(({ url }) => url)).toEqual(['/de/orders', '/de/guest-orders']);
  // The second item has a quantity of 0 and therefore no total; the session is missing from the
  // text altogether.
  expect(JSON.parse(orders[0]?.body ?? '')).toEqual({
    customerId: 'customer-100001',
    orderDate,
    id: 'online_77',
    orderItems: [
      { gtin: '401', quantity: 2, regularUnitPrice: '2.5', totalOrderItemPriceAfterDiscounts: '5' },
      { gtin: '402', quantity: 0, regularUnitPrice: '1.95' },
    ],
  });
});
