/*
 * Follows the cart's event stream against a simulated service: how it is opened, replaced,
 * reconnected and refused, and what its events do to the cart, the badge and the messages. Most
 * tests load a cart with one tea and two shampoos, then change it in the service or send an event
 * by hand, let fake time pass and read the store. Hand-sent events stand for what the service
 * wouldn't tell by itself, such as late or faulty news.
 */
import type { HostRequest } from '@qv/core';
import { customers, passTime, refuse, startHost } from '@qv/host-simulator/testing';
import { addCartHint } from '../store/actions';
import {
  add,
  change,
  dispatch,
  getLines,
  getState,
  load,
  loadAnnasCart,
  routes,
  SHAMPOO,
  startShop,
  TEA,
  TOOTHPASTE,
  watch,
} from '../store/shop.test.setup';

jest.useFakeTimers();
beforeAll(startShop);
// Several tests spy on the host's login or on `XMLHttpRequest`; left in place, those spies would
// change the tests after them.
afterEach(() => jest.restoreAllMocks());

const STREAM = /eventSource/;

test('the token travels in a header, and a stream gives way to its successor after four seconds', async () => {
  const { service, getRequests } = await loadAnnasCart();
  const [url, request] = getRequests('GET', STREAM)[0] ?? [];
  expect(url).toMatch(/\/cart\/eventSource\?cartId=cart-100001-DE-1$/);
  expect((request as HostRequest).headers.Authorization).toBe('Bearer token-of-100001');

  await load();
  // Just short of the four seconds both streams are open, so the old one covers the time in which
  // the new one connects.
  await passTime(3800);
  expect(service.stream.connections).toBe(2);
  await passTime(200);
  expect(service.stream.connections).toBe(1);
});

test('what is changed elsewhere arrives once, though two streams tell it', async () => {
  const { service, getBadge } = await loadAnnasCart();
  await load();
  // The toothpaste is new and comes to 2, the tea goes to 0 and disappears. With the two shampoos
  // the badge must read 4; counting an event from both streams would give more.
  service.change([
    [TOOTHPASTE, () => 2],
    [TEA, () => 0],
  ]);
  await passTime(100);
  expect(getState().cart.entries).toMatchObject([
    { productId: TOOTHPASTE, quantity: 2, productInfo: { wob: 544481 } },
    { productId: SHAMPOO },
  ]);
  expect(getBadge()).toBe(4);
});

test('what arrives late brings back neither a removed line nor its amounts', async () => {
  const { service, getBadge } = await loadAnnasCart();
  // A snapshot from before the tea is removed, sent later as old news. `errors` is left out
  // because a change whose cart has such a list is ignored anyway, and the test would then prove
  // nothing about lateness.
  const { errors, ...cart } = service.get() ?? {};
  service.change([[TEA, () => 0]]);
  await passTime(1000);
  const cartEntryModifications = [{ productId: TEA, quantityChange: 1, newQuantity: 1 }];
  service.stream.send('quantityChangeCalculationPending', { cart, cartEntryModifications, totalEntryCount: 3 });
  service.stream.send('calculatedCart', { cart });
  await passTime(100);
  expect([getLines(), getState().cart.totals?.total, getBadge()]).toEqual([[[SHAMPOO, 2]], 12.85, 2]);
});

test('an addition before the first load brings the whole cart', async () => {
  startHost({ customer: customers.anna });
  // Only the toothpaste is added, yet three lines are expected: the tea and the shampoo were in
  // the service's cart already and have to be loaded with it.
  add(TOOTHPASTE);
  await passTime(1000);
  expect(getState().cart).toMatchObject({ calculationState: 'CALCULATED', totals: { total: 17.05 } });
  expect(getLines()).toHaveLength(3);
});

test('an order empties the cart', async () => {
  const { host, getBadge, countLoads } = await loadAnnasCart();
  // Ordered straight at the service, so the app learns of it only from outside; the second load is
  // the one that follows.
  void host.post('/checkout/order');
  await passTime(100);
  expect([getLines(), getState().cart.cartId, getBadge(), countLoads()]).toEqual([[], undefined, undefined, 2]);
});

test('the card follows the service', async () => {
  const { service } = await loadAnnasCart();
  service.setCard('0000000000');
  await passTime(100);
  expect(getState().cart.errors).toMatchObject([{ errorKey: expect.stringContaining('invalidLoyaltyCard') }]);
  // A valid card has to clear the error of the invalid one as well as bring its own number.
  service.setCard('1234567890');
  await passTime(100);
  expect(getState().cart).toMatchObject({ errors: [], customerInfo: { loyaltyCard: { cardId: '1234567890' } } });
});

test('a correction changes its line and tells of each unknown product; a change with errors is ignored', async () => {
  const { service, getBadge, getMessages } = await loadAnnasCart();
  // The count tells the events apart: the tea's correction says 2, while a 9 in the badge would
  // mean that the shampoo's ignored change had been applied.
  const event = (productId: string, errors: object[]) => ({
    cart: { errors },
    cartEntryModifications: [{ productId, quantityChange: -1, newQuantity: 0 }],
    totalEntryCount: productId === TEA ? 2 : 9,
  });
  service.stream.send(
    'quantityCorrection',
    event(TEA, [{ errorKey: 'x.unknownProduct', errorDetails: { productId: TEA } }]),
  );
  // Even an empty list of errors makes this change count as one with errors. The `null` after it
  // must leave the cart alone too.
  service.stream.send('quantityChangeCalculationPending', event(SHAMPOO, []));
  service.stream.send('calculatedCart', null);
  await passTime(100);
  expect([getLines(), getBadge()]).toEqual([[[SHAMPOO, 2]], 2]);
  expect(getMessages()).toEqual([expect.stringContaining(`Produkts ${TEA}. Der Artikel wird wieder`)]);
});

test('no amount outlives a calculation that failed or withdrew it', async () => {
  const { service } = await loadAnnasCart();
  // The event still carries the amounts of the service's cart, but the error makes them void, and
  // `null` coupons have to replace those shown before.
  service.stream.send('calculatedCart', {
    cart: { ...service.get(), coupons: null, errors: [{ errorKey: 'cart.error.pbs' }] },
  });
  await passTime(100);
  expect([getState().cart.totals, getState().cart.coupons]).toEqual([undefined, undefined]);
});

test('connects again, once, when the network is back', async () => {
  const { host, service } = await loadAnnasCart();
  // The outage is long enough for attempts to fail. Afterwards a single connection must remain,
  // not one for each attempt.
  host.setOnline(false);
  await passTime(12_000);
  host.setOnline(true);
  await passTime(20_000);
  expect(service.stream.connections).toBe(1);

  // The customer logs out while offline, so the returning network must not revive the stream. The
  // recorded calls are dropped first, to leave only what comes after.
  host.setOnline(false);
  host.logOut();
  host.setOnline(true);
  host.forget();
  await passTime(20_000);
  expect(host.calls('Network', 'GET')).toEqual([]);
});

test('connects again after an attempt that ran out of time', async () => {
  // Replaces the first `send` only: nothing goes out, and the request reports its timeout after 60
  // seconds. It has to be a `function`, because `this` is the request. The 66 seconds below leave
  // six for the next attempt.
  jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementationOnce(function (this: XMLHttpRequest) {
    setTimeout(() => this.ontimeout?.({} as never), 60_000);
  });
  const { service } = await loadAnnasCart();
  expect(service.stream.connections).toBe(0);
  await passTime(66_000);
  expect(service.stream.connections).toBe(1);
});

test('a token that arrives after the logout opens no stream', async () => {
  const { host, getRequests } = watch(startHost({ customer: customers.anna }));
  // Every caller gets this one promise, whose 500 ms begin here and not when the token is asked
  // for.
  jest
    .spyOn(host.modules.Login, 'accessToken')
    .mockReturnValue(new Promise(resolve => setTimeout(resolve, 500, 'token-of-100001')));
  await load();
  host.logOut();
  await passTime(1000);
  expect(getRequests('GET', STREAM)).toEqual([]);
});

describe('a refused stream', () => {
  test('loads the cart again and goes on with a fresh token', async () => {
    const { host, countLoads } = watch(startHost({ customer: customers.anna }));
    // Only the first token is bad. The refusal brings the second load, and the next attempt gets
    // the host's real token.
    jest.spyOn(host.modules.Login, 'accessToken').mockResolvedValueOnce('expired');
    await load();
    expect(countLoads()).toBe(2);
    change(TEA, 2);
    await passTime(1000);
    expect(getState().cart.calculationState).toBe('CALCULATED');
  });

  test('loads the cart ever less often while every token is refused, and leaves the warnings', async () => {
    const { countLoads } = await loadAnnasCart({ routes: { [routes.stream]: refuse(401) } });
    dispatch(addCartHint({ failedValidations: [{ errorKey: 'changed' }] }));
    // An hour of refusals may cost 20 loads at most; one a minute would already make 60. The
    // reloads must also keep the hint that was added before.
    await passTime(3_600_000);
    expect(countLoads()).toBeLessThanOrEqual(20);
    expect(getState()['cart/cartHints'].validationHints).toHaveLength(1);
  });

  test('is closed when nobody is logged in', async () => {
    const { host, countLoads, getRequests } = watch(
      startHost({ customer: customers.anna, routes: { [routes.stream]: refuse(401) } }),
    );
    // A refused stream could otherwise mean an expired token. With nobody logged in there is none
    // to renew, so it stays at one load and one attempt.
    jest.spyOn(host.modules.Login, 'isLoggedIn').mockImplementation(tell => tell(false));
    await load();
    await passTime(20_000);
    expect([countLoads(), getRequests('GET', STREAM).length]).toEqual([1, 1]);
  });
});
