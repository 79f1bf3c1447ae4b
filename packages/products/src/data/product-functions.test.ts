/*
 * Calls the product lookups through the integration package, as other features do, with a
 * simulated host answering for the service. Core and category list are started once, before all
 * tests; each test that loads something then starts a host with its own routes. Two services stand
 * behind the lookups: one finds products by GTIN, the other gives tiles by article number.
 */
import { startCore } from '@qv/core';
import { complete, startHost } from '@qv/host-simulator/testing';
import { filterExistingWobs, getProducts, getProductsByGtins, getShoppingListShareableProducts } from '@qv/integration';
import { initCategoryList } from '../start';
import { idsToArray } from './product-functions';

const byGtins = 'GET /products/product/:country/products/gtins/:gtins';
const tiles = 'GET /products/product/:country/products/tiles/wobs/:wobs';
const price = { price: '2.95', priceLocalized: '2,95 €', priceCurrencyIso: 'EUR' };

beforeAll(() => {
  startCore();
  initCategoryList();
});

test('the cart finds its products by GTIN, with the options that it gives', async () => {
  const host = startHost({
    locale: 'de-AT',
    routes: { [byGtins]: [{ gtin: 4001, wob: 1, price: '2.95', brandName: 'lindhag', name: 'Seife', maxQuantity: 5 }] },
  });
  // The service's fields are kept as they came, with the price still a text. Only the added
  // tracking product has it as a number, and its ids as texts.
  expect(await getProductsByGtins([4001, '40/02'], { view: 'cartEntry', purchasableOnly: false })).toEqual([
    {
      gtin: 4001,
      wob: 1,
      price: '2.95',
      brandName: 'lindhag',
      name: 'Seife',
      maxQuantity: 5,
      trackingProduct: {
        productId: '4001',
        sku: '1',
        unitPrice: 2.95,
        brand: 'lindhag',
        name: 'Seife',
        categories: undefined,
      },
    },
  ]);
  const [address] = host.calls('Network', 'GET')[0] ?? [];
  // The country is in lower case. Each number is encoded by itself, so the slash is escaped while
  // the comma between the numbers stays. `false` is sent too, not dropped like an option left out.
  expect(address).toBe(
    'https://services.test.qv.example/products/product/at/products/gtins/4001,40%2F02?view=cartEntry&purchasableOnly=false',
  );
});

// The second answer has a good status but is no list, and must fail just the same.
test.each([complete(500, []), complete(200, { message: 'no list' })])(
  'an answer without products is a failure',
  async answer => {
    startHost({ routes: { [byGtins]: answer } });
    await expect(getProductsByGtins([4001])).rejects.toThrow();
  },
);

test('other features look up what the shop knows of article numbers', async () => {
  startHost({
    routes: {
      [tiles]: {
        products: {
          1: {
            wob: 1,
            gtin: 11,
            price,
            title: { tileHeadline: 'Seife, 100\\u00a0g' },
            images: [{ tileSrc: 'x' }],
            trackingData: { brand: 'lindhag' },
          },
          2: { wob: 2, gtin: 12, price, title: { tileHeadline: 'Bürste' }, images: [] },
        },
      },
    },
  });
  // Holds an unknown number, 3, and a repeated one, 2, to show that the first is dropped while
  // order and repetition are kept.
  const wobs = [2, 3, 1, 2];
  expect(await filterExistingWobs(wobs)).toEqual([2, 1, 2]);
  // Product 2 exists, but its list of images is empty.
  expect(await filterExistingWobs(wobs, { hasImage: true })).toEqual([1]);
  // The answer has the no-break space written out as an escape; the title must hold the real
  // character. The unknown number leaves no gap.
  expect(await getShoppingListShareableProducts([1, 3])).toEqual([
    { title: 'Seife, 100\u00a0g', brandName: 'lindhag' },
  ]);
  expect(await getProducts([3])).toEqual([]);
  expect(await getProducts([1])).toEqual([
    { wob: 1, gtin: 11, trackingProduct: expect.objectContaining({ sku: '1', unitPrice: 2.95, currency: 'EUR' }) },
  ]);
});

// A text gives each run of digits, whatever stands between them, and none gives an empty list.
// Numbers come back as texts.
test.each([
  ['4001, 4002;4003', ['4001', '4002', '4003']],
  ['none', []],
  [4001, ['4001']],
  [
    [1, '2'],
    ['1', '2'],
  ],
])('the numbers of %j', (ids, numbers) => {
  expect(idsToArray(ids)).toEqual(numbers);
});
