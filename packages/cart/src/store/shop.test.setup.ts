/*
 * Drives the real cart store against a simulated host, so that a test acts through thunks and then
 * reads the state or the requests that were sent. `startShop` registers the modules, the store and
 * the product look-up. Then `loadAnnasCart` starts a host, wraps it in `watch` and loads the cart.
 * The store is one module-level object, so files that import it share its state.
 */
import { initStore, loadJson, startCore } from '@qv/core';
import {
  createCarts,
  customers,
  passTime,
  type ServiceRequest,
  type SimulatedHost,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { createTrackingProduct, type FoundProduct, registerGetProductsByGtins } from '@qv/integration';
import { provideCartStore, registerCartScreen } from '../start';
import { cartStore } from './cart-store';
import { addToCartThunk, getCartThunk, updateCartEntryThunk } from './thunks';

// For tests: the cart against the sample services.

async function findProducts(gtins: readonly (number | string)[]) {
  // `join()` puts commas between the GTINs, so [1, 2] becomes one request that ends in
  // `gtins/1,2`.
  const address = `https://services.qv.example/products/product/de/products/gtins/${gtins.join()}`;
  const products = (await loadJson(address)) as FoundProduct[];
  return products.map(product => ({ ...product, trackingProduct: createTrackingProduct(product) }));
}

export function startShop() {
  startCore();
  registerCartScreen();
  provideCartStore();
  initStore();
  registerGetProductsByGtins(findProducts);
}

/** Anna's cart holds two of the first and one of the second. */
export const [SHAMPOO, TEA, TOOTHPASTE, SCARCE] = ['2000006490070', '2000012890741', '2000005444814', '2000007312043'];

export const routes = {
  load: 'GET /cart/cart',
  add: 'POST /cart/cart/entries',
  change: 'PUT /cart/cart/entries',
  remove: 'DELETE /cart/cart/entries',
  stream: 'GET /cart/cart/eventSource',
  products: 'GET /products/product/:country/products/gtins/:gtins',
};

/** The service acts at once, and its answer travels slowly. */
export const late =
  (millis: number) =>
  async ({ usually }: ServiceRequest) =>
    slowly(millis, await usually());

export const { dispatch, getState } = cartStore;
export const getLines = () => getState().cart.entries?.map(({ productId, quantity }) => [productId, quantity]);

/**
 * Returns before the answer is there, so the test must let time pass. A GTIN given twice makes two
 * entries of quantity 1.
 */
export const add = (...gtins: string[]) =>
  void dispatch(addToCartThunk({ data: gtins.map(productId => ({ productId, requestedQuantity: 1 })), products: [] }));

/**
 * `products` is read from the state at the call, and is empty if the cart has no such line.
 */
export const change = (productId: string, requestedQuantity: number) =>
  void dispatch(
    updateCartEntryThunk({
      data: [{ productId, requestedQuantity }],
      products: getState().cart.entries?.filter(entry => entry.productId === productId) ?? [],
    }),
  );

export async function load() {
  // Not awaited: a load that takes longer than the 100 ms is still under way when this returns.
  void dispatch(getCartThunk());
  await passTime(100);
}

export function watch(host: SimulatedHost) {
  const getRequests = (method: string, pattern: RegExp) =>
    host.calls('Network', method).filter(([url]) => pattern.test(String(url)));
  return {
    host,
    getRequests,
    // The `$` keeps requests for `/cart/cart/eventSource` out of the count.
    countLoads: () => getRequests('GET', /\/cart\/cart$/).length,
    getBadge: () => host.received.findLast(({ module }) => module === 'TabBarBadge')?.args[0],
    getMessages: () => host.messages.map(({ text }) => text),
    /** Anna's German cart, as the service holds it. */
    service: host.use(createCarts)({ customerId: customers.anna.id, locale: 'de-DE' }),
  };
}

export async function loadAnnasCart(options: Parameters<typeof startHost>[0] = {}) {
  // `options` come last, so a test can replace the customer too.
  const shop = watch(startHost({ customer: customers.anna, ...options }));
  await load();
  return shop;
}
