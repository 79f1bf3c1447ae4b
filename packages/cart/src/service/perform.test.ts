/*
 * Runs the cart's service calls against a simulated host and checks what reaches the network and
 * which messages are shown. Each test starts its own host, sets its answers by route or by a spy,
 * and reads the recorded calls afterwards.
 */
import { Storage, startCore } from '@qv/core';
import { complete, customers, refuse, startHost } from '@qv/host-simulator/testing';
import { registerCartScreen } from '../start';
import { deleteEntry, getAllPaymentModesForCountry, performAddToCart, setLoyaltyCard, validateCart } from './calls';

beforeAll(() => {
  startCore();
  registerCartScreen();
});
afterEach(() => jest.restoreAllMocks());

const customer = customers.anna;
/**
 * The first /cart belongs to the base address of the service, the second to the path of the call.
 */
const ADD = 'POST /cart/cart/entries';
const add = () => performAddToCart([{ wob: '1', productId: 11, requestedQuantity: 2 }], 'cart-1');
/**
 * Builds an answer with one modification for each number and one cart error for each status, so
 * changed([]) has neither.
 */
const changed = (changes: number[], ...statuses: string[]) => ({
  cart: { errors: statuses.map(cartModificationStatus => ({ errorKey: 'stock', cartModificationStatus })) },
  cartEntryModifications: changes.map(quantityChange => ({ productId: '11', quantityChange, newQuantity: 5 })),
});

test('names the shop and the cart, and encodes what goes into an address', async () => {
  // This locale has a script between language and country, and only the country, RS, may end up in
  // the payment address.
  const host = startHost({
    customer,
    locale: 'sr-Latn-RS',
    routes: { [ADD]: changed([]), 'DELETE /cart/cart/entries': changed([]) },
  });
  await add();
  await deleteEntry([111, '2&x=,']);
  await setLoyaltyCard('1#2');
  await getAllPaymentModesForCountry();

  const shop = { domain: 'webshop', tenantId: '980' };
  const sent = host.received.filter(({ module }) => module === 'Network');
  expect(sent.map(({ name, args: [url, request] }) => [name, String(url).split('example/cart')[1], request])).toEqual([
    [
      'POST',
      '/cart/entries',
      {
        authorizationMode: 'enforce',
        headers: { ...shop, cartId: 'cart-1', shouldRecalculate: 'false' },
        body: '[{"wob":"1","productId":11,"requestedQuantity":2}]',
      },
    ],
    [
      'DELETE',
      '/cart/entries?productIds=111,2%26x%3D%2C',
      expect.objectContaining({ headers: { ...shop, cartId: '' } }),
    ],
    ['PUT', '/cart/loyaltyCard?cardId=1%232', { authorizationMode: 'enforce', headers: shop, body: '' }],
    ['GET', '/paymentmodes/RS', { authorizationMode: 'conditional', headers: shop, body: '' }],
  ]);
});

// Both fields arrive as text and either can make the answer a failure, as can a body that is not
// JSON. Absent fields do not.
test.each([
  ['{"success":"false","code":"200","data":{}}', false],
  ['{"success":"true","code":"500","data":{}}', false],
  ['<html>', false],
  ['{"data":{}}', true],
])('the envelope %s is a success: %s', async (envelope, succeeds) => {
  const host = startHost({ customer });
  jest.spyOn(host.modules.Network, 'get').mockResolvedValue(envelope);
  if (succeeds) await expect(validateCart()).resolves.toEqual({});
  else await expect(validateCart()).rejects.toMatchObject({ group: '70', cause: '40' });
});

test.each([refuse(409), complete(409)])('a conflict is tried once more, with a new CSRF token', async conflict => {
  // The first add takes the conflict and then the success. The queue is now empty, so the second
  // add meets the conflict twice and gives up, which makes four posts.
  const answers = [conflict, changed([2])];
  const host = startHost({ customer, routes: { [ADD]: () => answers.shift() ?? conflict } });
  Storage.storeCsrfToken('old');
  await expect(add()).resolves.toEqual(changed([2]));
  expect(await Storage.readCsrfToken()).toBe('');

  await expect(add()).rejects.toMatchObject({ cause: '40' });
  expect(host.calls('Network', 'POST')).toHaveLength(4);
  expect(host.messages).toHaveLength(1);
});

test('offline, nothing is sent', async () => {
  const host = startHost({ customer, isOnline: false });
  await expect(add()).rejects.toMatchObject({ group: '70', cause: '00' });
  expect(host.calls('Network', 'POST')).toEqual([]);
  expect(host.messages).toMatchObject([{ kind: 'offline', feature: 'cart' }]);
});

test("a change is never sent with the next customer's token, neither at first nor after a conflict", async () => {
  const host = startHost({ customer });
  // Not awaited, so that the next customer's login comes before the post.
  const adding = add();
  host.logIn(customers.bela);
  await expect(adding).rejects.toBeDefined();
  expect(host.calls('Network', 'POST')).toEqual([]);

  // Now the customer changes while the post is being answered, so the conflict must not lead to a
  // second try. The add above sent nothing, which leaves one post.
  host.answer({
    [ADD]: () => {
      host.logIn(customer);
      return refuse(409);
    },
  });
  await expect(add()).rejects.toBeDefined();
  expect(host.calls('Network', 'POST')).toHaveLength(1);
});

const lowStock = 'Die verfügbare Menge wurde überschritten.';
// The changes are summed: 1 and -4 give three removed. A low stock puts its hint first and turns
// the style into a failure, while the unfamiliar status alters nothing. Without modifications even
// a low stock stays untold.
test.each([
  [changed([2]), '2 Artikel zum Warenkorb hinzugefügt.', 'Success'],
  [changed([1, -4], 'NEW_STATUS'), '3 Artikel aus dem Warenkorb entfernt.', 'Success'],
  [changed([1], 'LOW_STOCK'), `${lowStock} 1 Artikel zum Warenkorb hinzugefügt.`, 'Failure'],
  [changed([0], 'LOW_STOCK', 'MAX_ORDER_QUANTITY_EXCEEDED'), lowStock, 'Failure'],
  [null, 'Es ist ein Fehler aufgetreten.', 'Failure'],
  [changed([], 'LOW_STOCK'), undefined, undefined],
  [changed([0]), undefined, undefined],
])('tells what a change did (%#)', async (answer, text, style) => {
  const host = startHost({ customer, routes: { [ADD]: complete(200, answer) } });
  await add();
  expect(host.messages).toEqual(text ? [{ kind: 'temporary', feature: 'cart', text, style }] : []);
});
