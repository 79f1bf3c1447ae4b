/*
 * Drives the cart's add controls through the embeddings they are registered under, and judges them
 * by the requests, tracking calls and login starts that a simulated host records. Each test calls
 * `show`, which starts the host, resets the availabilities and renders; then it tells an
 * availability, presses, and lets fake time pass. That order matters, because a press before an
 * article is known to be purchasable adds nothing. What stands on the screen is found by its
 * German label, so the label also tells which state a button is in.
 */
import type { HostRequest } from '@qv/core';
import { customers, passTime, refuse, startHost } from '@qv/host-simulator/testing';
import {
  getDetailEmbedding,
  getListEmbedding,
  getTileEmbedding,
  notifyAvailability,
  notifyStoreAvailabilities,
  registerGetProducts,
  registerPurchasableCheck,
  resetLatestState,
  resetStoreAvailabilities,
} from '@qv/integration';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler, type ReactNode } from 'react';
import { View } from 'react-native';
import { late, routes, SHAMPOO, startShop, TEA, TOOTHPASTE } from '../store/shop.test.setup';
import { AddToCartContextProvider } from './add-to-cart-context';

jest.useFakeTimers();
beforeAll(startShop);

/**
 * The number in `gtin` is what the request carries as `productId`, whereas the tracking product
 * keeps the string.
 */
const toProduct = (wob: number, gtin: string) => ({ wob, gtin: Number(gtin), trackingProduct: { productId: gtin } });
const [shampoo, tea, toothpaste] = [toProduct(649007, SHAMPOO), toProduct(1289074, TEA), toProduct(544481, TOOTHPASTE)];

const Tile = ({ product = shampoo }) => getTileEmbedding('callToAction')[0]?.getEmbedding(product);
const ProductPage = () => (
  <>
    {getDetailEmbedding('buyBoxTopRight')[0]?.getEmbedding(tea)}
    {getDetailEmbedding('buyBoxAction')[0]?.getEmbedding(tea)}
  </>
);

/**
 * The host has to run before the content is rendered, and the two resets keep an availability told
 * in an earlier test from enabling a button here. `getAdded` parses each POST body, which is
 * itself a list of articles: one request with one article reads as `[[{…}]]`.
 */
function show(content: ReactNode, options: Parameters<typeof startHost>[0] = {}) {
  const host = startHost({ customer: customers.anna, ...options });
  resetLatestState();
  resetStoreAvailabilities();
  render(<View>{content}</View>);
  const getRequests = () => host.calls('Network', 'POST').map(([, request]) => request as HostRequest);
  return { host, getRequests, getAdded: () => getRequests().map(({ body }) => JSON.parse(body)) };
}
/**
 * Wrapped in `act`, because telling an availability sets state in the mounted controls.
 */
const offer = (wob: number, quantitySelection?: number[]) =>
  act(() => notifyAvailability(wob, { isPurchasable: true, quantitySelection }));
const getButton = (name = 'Produkt zum Warenkorb hinzufügen') => screen.getByRole('button', { name });
/**
 * Finding the button by its label fails while it is disabled or loading, so each call also proves
 * that it can be pressed again. The 100 ms let the login check and the request get under way.
 */
async function pressAdd(name?: string) {
  fireEvent.press(getButton(name));
  await passTime(100);
}
const pressAddAll = () => pressAdd('Alles in den Warenkorb');

test("a tile's button waits for the availability, and adds one piece however often it is tapped meanwhile", async () => {
  const { host, getRequests, getAdded } = show(<Tile />, { routes: { [routes.add]: late(300) } });
  expect(screen.getByRole('button', { name: 'Produkt kann nicht zum Warenkorb hinzugefügt werden' })).toBeDisabled();
  offer(shampoo.wob);
  // Both presses fall into one `act`, before the button is drawn as disabled. Only the guard
  // inside `useOneAtATime` can stop the second.
  act(() => {
    fireEvent.press(getButton());
    fireEvent.press(getButton());
  });
  // The answer takes 300 ms: at 100 ms the button is still loading, at 400 ms it is free again.
  await passTime(100);
  expect(screen.getByRole('button', { name: 'Produkt wird zum Warenkorb hinzugefügt' })).toBeDisabled();
  await passTime(300);

  expect(getButton()).toBeEnabled();
  expect(getAdded()).toEqual([[{ wob: '649007', productId: shampoo.gtin, requestedQuantity: 1 }]]);
  expect(getRequests()[0]?.headers.shouldRecalculate).toBe('false');
  expect(host.calls('TrackingApi', 'addToCart')).toMatchObject([[{ product: shampoo.trackingProduct, quantity: 1 }]]);
});

test('inside the cart it asks for a calculation, and after a failure it can be pressed again', async () => {
  const { host, getRequests } = show(
    <AddToCartContextProvider triggerCalculate>
      <Tile />
    </AddToCartContextProvider>,
    { routes: { [routes.add]: refuse(500) } },
  );
  offer(shampoo.wob);
  await pressAdd();
  // Goes through only if the failed first addition has released the button; both requests then
  // carry the provider's `triggerCalculate` as the header `'true'`.
  await pressAdd();
  expect(getRequests().map(({ headers }) => headers.shouldRecalculate)).toEqual(['true', 'true']);
  expect(host.calls('EventTracker', 'trackCartEvent').map(([action]) => action)).toEqual(['addFailed', 'addFailed']);
});

test('a guest is sent to the login, after which nothing is added', async () => {
  // The explicit `undefined` overrides the default customer when `show` spreads its options.
  const { host, getAdded } = show(<Tile />, { customer: undefined });
  offer(shampoo.wob);
  await pressAdd();
  host.logIn(customers.anna);
  await passTime(100);
  expect([host.calls('Login', 'startLogin').length, getAdded()]).toEqual([1, []]);
});

test('a press that outlives its customer adds nothing to the cart of the next one', async () => {
  const { host, getAdded } = show(<Tile />);
  offer(shampoo.wob);
  let tell = (_isLoggedIn: boolean) => {};
  // Holds back the answer to the login check, so that the customer can change between the press
  // and the addition. `tell(true)` then says that somebody is logged in, and only the remembered
  // owner shows that it is somebody else.
  jest.spyOn(host.modules.Login, 'isLoggedIn').mockImplementationOnce(answer => {
    tell = answer;
  });
  await pressAdd();
  host.logIn(customers.bela);
  tell(true);
  await passTime(100);
  expect(getAdded()).toEqual([]);
});

test("a tile's button is drawn again for its own article only", async () => {
  const onRender = jest.fn();
  show(
    <>
      <Tile />
      <Profiler id="tea" onRender={onRender}>
        <Tile product={tea} />
      </Profiler>
    </>,
  );
  // Forgets the first drawing, so that only what the other tile's availability, press and answer
  // cause is counted.
  onRender.mockClear();
  offer(shampoo.wob);
  await pressAdd();
  await passTime(1000);
  expect(onRender).not.toHaveBeenCalled();
});

test('the product page adds the quantity that its stepper shows, also when it is opened again', async () => {
  const { getAdded } = show(<ProductPage />);
  // Opens the page as if anew: the availability comes first without quantities and then with them.
  // In between the stepper can offer only 1, and the quantity chosen earlier has to survive that.
  const reopen = async (quantities: number[]) => {
    screen.unmount();
    resetLatestState();
    render(<ProductPage />);
    offer(tea.wob);
    offer(tea.wob, quantities);
    await pressAdd();
  };
  offer(tea.wob, [1, 2, 3]);
  fireEvent.press(screen.getByRole('button', { name: /erhöhen/i }));
  await pressAdd();
  await reopen([1, 2, 3]);
  expect(screen.getByText('2')).toBeOnTheScreen();
  await reopen([6, 12]);
  expect(screen.getByText('6')).toBeOnTheScreen();
  // The stepper goes from 1 to 2 and 2 is added. Reopened with 1, 2, 3 it still shows 2. Reopened
  // with 6 and 12 it can't offer 2, falls back to the first quantity, and 6 is added.
  expect(getAdded().map(([{ requestedQuantity }]) => requestedQuantity)).toEqual([2, 2, 6]);
});

test('"add all" adds what the tiles have found purchasable, in one request', async () => {
  // The article 617198 is asked for but not found, and has to drop out without holding up the
  // others.
  registerGetProducts(async wobs => [toothpaste, tea, shampoo].filter(({ wob }) => wobs.includes(wob)));
  const { host, getAdded } = show(getListEmbedding()?.getEmbedding([toothpaste.wob, tea.wob, 617198, shampoo.wob]));
  await passTime(100);
  expect(screen.getByTestId('add-to-cart-button-disabled')).toBeDisabled();
  const [yes, no] = [{ isPurchasable: true }, { isPurchasable: false }];
  act(() => notifyStoreAvailabilities({ [shampoo.wob]: yes, [tea.wob]: no, [toothpaste.wob]: yes }));
  await pressAddAll();

  expect(getAdded()).toMatchObject([
    [
      { wob: '544481', requestedQuantity: 1 },
      { wob: '649007', requestedQuantity: 1 },
    ],
  ]);
  // One request, yet a tracking call for each of the two articles; the user's action is counted
  // once.
  expect(host.calls('TrackingApi', 'addToCart')).toHaveLength(2);
  expect(host.calls('EventTracker', 'trackUserAction').map(([type]) => type)).toEqual(['addMultiple-product-list']);
});

test('pressed early, "add all" waits for the articles whose tiles have not told yet', async () => {
  registerGetProducts(async () => [toothpaste, tea, shampoo]);
  // The tea says yes after two seconds and the shampoo's check fails, which counts as not
  // purchasable. The toothpaste is told by its tile and makes the button pressable.
  const answers: Record<number, () => Promise<boolean>> = {
    [tea.wob]: () => new Promise(answer => setTimeout(answer, 2000, true)),
    [shampoo.wob]: () => Promise.reject(new Error('down')),
  };
  registerPurchasableCheck(async wob => answers[wob]?.() ?? false);
  const { getAdded } = show(getListEmbedding()?.getEmbedding([toothpaste.wob, tea.wob, shampoo.wob]));
  await passTime(100);
  act(() => notifyStoreAvailabilities({ [toothpaste.wob]: { isPurchasable: true } }));
  await pressAddAll();
  // Nothing may be sent before the last answer is in, or the tea would be missing from the
  // request.
  expect(getAdded()).toEqual([]);
  await passTime(2000);
  expect(getAdded()).toMatchObject([[{ wob: '544481' }, { wob: '1289074' }]]);
});

test('"add all" also adds what could be looked up only later', async () => {
  // The first lookup fails and the second finds both articles; later ones find nothing. The press
  // can add both only if the lookup is repeated within the seven seconds.
  const answers = [Promise.reject(new Error('down')), Promise.resolve([toothpaste, tea])];
  registerGetProducts(() => answers.shift() ?? Promise.resolve([]));
  const { getAdded } = show(getListEmbedding()?.getEmbedding([toothpaste.wob, tea.wob]));
  await passTime(100);
  await passTime(7000);
  const offer = { isPurchasable: true };
  act(() => notifyStoreAvailabilities({ [toothpaste.wob]: offer, [tea.wob]: offer }));
  await passTime(100);
  await pressAddAll();
  expect(getAdded()).toMatchObject([[{ wob: '544481' }, { wob: '1289074' }]]);
});
