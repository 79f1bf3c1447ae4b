/*
 * Opens orders in the simulated shop and checks the products on the details page. The tests cover
 * the split into delivered and missing articles, adding them to the cart, the links down the page,
 * and empty or broken lists. startShop runs once before them. Availability is announced by
 * notifyStoreAvailabilities, and the host's recorded calls show what was sent.
 */
import { expectConsoleError } from '@qv/host-simulator/testing';
import { notifyStoreAvailabilities, type StoreAvailabilitiesMap } from '@qv/integration';
import { act, fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { BROKEN_ARTICLE, getActions, getWobs, openOrder, settle, startShop } from '../details/order.test.setup';

jest.useFakeTimers();
beforeAll(startShop);
afterEach(() => jest.restoreAllMocks());

/**
 * Covers the forms a line can take: an article number as text or as number, and a quantity that is
 * above zero, zero or absent. Only the zero counts as missing.
 */
const products = [{ wob: '285641', quantity: 2 }, { wob: 544481, quantity: 0 }, { wob: 911726 }];

/**
 * The parsed bodies of the requests that add to the cart, one entry for each request.
 */
const getAdditions = (host: Awaited<ReturnType<typeof openOrder>>) =>
  host
    .calls('Network', 'POST')
    .filter(([url]) => String(url).endsWith('/cart/entries'))
    .map(([, request]) => JSON.parse((request as { body: string }).body));

test('what could not be delivered stands apart, and may still go into the cart with the rest', async () => {
  const host = await openOrder({ products });
  expect(screen.getByText('Leider war 1 Produkt Deiner Bestellung nicht verfügbar.')).toBeOnTheScreen();
  // The missing article moves to the end, although it is second in the order.
  expect(getWobs('tile')).toEqual([285641, 911726, 544481]);
  expect(getWobs('tile', within(screen.getByTestId('order-not-available-products-info')))).toEqual([544481]);

  const purchasable = { isPurchasable: true };
  // 911726 gets no availability here and therefore must not turn up in the cart.
  act(() => notifyStoreAvailabilities({ 285641: purchasable, 544481: purchasable } as StoreAvailabilitiesMap));
  const buttons = screen.getAllByText('Alles in den Warenkorb');
  expect(buttons).toHaveLength(2);
  // One after the other: each request has to settle before the next press, or the second could
  // meet a button that is still busy.
  for (const button of buttons) {
    await userEvent.press(button);
    await settle();
  }
  // One of each is requested, even of the article that was ordered twice, and the missing one is
  // included.
  const oneOfEach = ['285641', '544481'].map(wob => ({ wob, requestedQuantity: 1 }));
  expect(getAdditions(host)).toMatchObject([oneOfEach, oneOfEach]);
});

// The two lines differ only in type, text against number, and must count as the same article.
test('an article that stands in two lines goes into the cart once', async () => {
  const host = await openOrder({ products: [{ wob: '285641' }, { wob: 285641 }] });
  act(() => notifyStoreAvailabilities({ 285641: { isPurchasable: true } } as StoreAvailabilitiesMap));
  // The page has this button above and below the products; one press is enough here.
  for (const button of screen.getAllByText('Alles in den Warenkorb').slice(0, 1)) await userEvent.press(button);
  await settle();
  expect(getAdditions(host)).toMatchObject([[{ wob: '285641', requestedQuantity: 1 }]]);
});

test('the links lead down the page once their targets have a place', async () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  const host = await openOrder({ products });
  // The test renderer computes no layout, so the position is reported by hand. The event climbs
  // from the text to the nearest parent that listens for it.
  const place = (text: string, y: number) =>
    fireEvent(screen.getByText(text), 'layout', { nativeEvent: { layout: { y } } });

  await userEvent.press(screen.getByRole('button', { name: 'Weitere Bestelldetails' }));
  // Without a known position the press doesn't scroll, but it is tracked. This is why three
  // actions stand against two scrolls at the end.
  expect(scrollTo).not.toHaveBeenCalled();
  place('Nicht verfügbar in Deiner Bestellung', 700);
  place('Bestellnummer', 900);
  await userEvent.press(screen.getByRole('link', { name: 'Produkt(e) ansehen.' }));
  await userEvent.press(screen.getByRole('button', { name: 'Weitere Bestelldetails' }));
  expect(scrollTo.mock.calls).toMatchObject([[{ y: 700 }], [{ y: 900 }]]);
  expect(getActions(host)).toEqual(['order_more_details', 'order_not_available_link', 'order_more_details']);
});

// The order number is looked for first, as a page that failed to load would also lack the other
// texts.
test.each([
  ['was delivered in full', {}, /nicht verfügbar/i],
  ['has no products', { products: [] }, /nicht verfügbar|Weitere Bestelldetails|Bestellte Produkte/i],
])('an order that %s leaves out what would be empty', async (_, changes, absent) => {
  await openOrder(changes);
  expect(screen.getByText('Bestellnummer')).toBeOnTheScreen();
  expect(screen.queryByText(absent)).toBeNull();
});

// The error has to stay within the boundary around the products: their heading goes too, while the
// payment section remains. The log must name the service.
test('a failure among the products costs only the products', async () => {
  expectConsoleError('The tile is broken');
  const host = await openOrder({ products: [{ wob: BROKEN_ARTICLE }] });
  expect(screen.queryByText('Bestellte Produkte')).toBeNull();
  expect(screen.getByText('Bestellnummer')).toBeOnTheScreen();
  expect(JSON.stringify(host.calls('Logger', 'error'))).toContain('orderhistory');
});
