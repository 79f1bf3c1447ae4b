/*
 * Runs the product page from launch to display against a simulated host whose one product route
 * gives a chosen answer. The tests check what the customer sees, which requests go out and what is
 * tracked. The cache is cleared before each test, as a product left over from the previous one
 * would save the request that is being counted.
 */
import { clearSharedCache, startCore } from '@qv/core';
import { complete, customers, refuse, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { followQvLink } from '@qv/integration';
import { act, screen, userEvent } from '@testing-library/react-native';
import { initCategoryList } from '../start';
import { preloadProductDetailPage } from './loading/use-product-detail-page';

/**
 * Serves as the key for both the first answer and later replacements, so a test can change the
 * server's behaviour while the page is open.
 */
const route = 'GET /products/product/:country/products/detail/:kind/:number';
/**
 * The doubled backslash puts the escape sequence itself into the headline, as plain characters.
 * The page has to turn it into a real non-breaking space, which the tracking test expects in the
 * name.
 */
const soap = {
  gtin: 4001,
  wob: 7,
  title: { brand: 'lindhag', headline: 'Seife, 100\\u00a0g' },
  breadcrumbs: ['Körper'],
  price: { price: 1.95, priceLocalized: '1,95 €', priceCurrencyIso: 'EUR' },
};

/**
 * The default answer applies only when none is passed; a product of undefined is handed on and
 * launches the page without a target.
 */
function open(product: object | undefined, answer: object = soap) {
  const host = startHost({ routes: { [route]: answer } });
  host.show('ProductDetailLauncher', { product });
  return host;
}
/**
 * Cuts each address down to the part from the country on, such as DE/products/detail/wob/7.
 * Requests to other addresses add nothing to the list.
 */
const asked = (host: SimulatedHost) =>
  host.calls('Network', 'GET').flatMap(([url]) => String(url).match(/\w+\/products\/detail.*/) ?? []);
const pageInfos = (host: SimulatedHost) => host.calls('EventTracker', 'trackPageMetaInfo');
/**
 * Finding the header isn't enough: the act after it lets the remaining updates finish, so that
 * tracking and requests can be compared exactly.
 */
async function findPage() {
  await screen.findByRole('header', { name: 'Produkt: Seife, 100 g' });
  await act(async () => {});
}

beforeAll(() => {
  startCore();
  initCategoryList();
});
beforeEach(clearSharedCache);

// Covers the order of precedence: wob beats gtin, id beats wob, and barcode beats id. Ids and
// barcodes share an endpoint and lose their leading zeros.
test.each([
  [{ gtin: '4001' }, 'gtin/4001'],
  [{ gtin: 4001, wob: 7 }, 'wob/7'],
  [{ wob: 7, id: '0815' }, 'barcode/815'],
  [{ id: 1, barcode: '04001' }, 'barcode/4001'],
])('%j is loaded with one request for %s', async (product, path) => {
  const host = open(product);
  await findPage();
  expect(screen.getByText('1,95 €')).toBeVisible();
  expect(screen.getByRole('header', { name: 'Produktdetailseite: Seife, 100 g' })).toBeVisible();
  expect(asked(host)).toEqual([`DE/products/detail/${path}`]);
});

// The number stays a string on its way through the link, so the zero in 0123 survives.
test.each(['wob', 'gtin'])('a link opens the product by its %s', kind => {
  const host = startHost();
  followQvLink(`qvLink://productdetailpage/${kind}/0123`);
  expect(host.calls('Navigation', 'start')).toEqual([['ProductDetailLauncher', '', `{"product":{"${kind}":"0123"}}`]]);
});

// The preload uses a string and the launch a number, yet both lead to the key wob-7 and thus to
// one request.
test('a preloaded product is not asked for again', async () => {
  const host = startHost({ routes: { [route]: soap } });
  void preloadProductDetailPage({ wob: '7' });
  host.show('ProductDetailLauncher', { product: { wob: 7 } });
  await findPage();
  expect(asked(host)).toHaveLength(1);
});

// The target carries just a barcode; the product id 4001 and the sku 7 in the report come from the
// loaded record.
test('a scanned product is reported once, and again when the customer comes back to it', async () => {
  const host = open({ barcode: '4001' });
  await findPage();
  const report = [
    ['product_details', '4001', null, null],
    ['product_scanning', '4001', null, '200'],
  ];
  expect(pageInfos(host)).toEqual(report);
  expect(host.calls('TrackingApi', 'productView')).toEqual([
    [
      {
        productId: '4001',
        sku: '7',
        brand: 'lindhag',
        name: 'Seife, 100\u00a0g',
        categories: ['Körper'],
        unitPrice: 1.95,
        currency: 'EUR',
        metadata: { source: 'product-detail-page' },
      },
    ],
  ]);

  // Covering the page reports nothing. Only closing the other screen does, and then both entries
  // are sent again.
  host.open('Settings');
  expect(pageInfos(host)).toEqual(report);
  await act(async () => host.close());
  expect(pageInfos(host)).toEqual([...report, ...report]);
});

test('a page that stayed open for over an hour asks for its price again, and stays if that fails', async () => {
  const host = open({ wob: 7 });
  await findPage();
  // The clock is moved instead of waiting. The second return adds its hour to the already mocked
  // time, so it lies two hours after the start.
  const now = jest.spyOn(Date, 'now');
  const returnAnHourLater = async (answer: object) => {
    host.answer({ [route]: answer });
    host.open('Settings');
    now.mockReturnValue(Date.now() + 3_600_000);
    await act(async () => host.close());
  };
  // The failed reload leaves an error next to the old model, and the model wins.
  await returnAnHourLater(refuse(500));
  expect(screen.getByText('1,95 €')).toBeVisible();
  await returnAnHourLater({ ...soap, price: { ...soap.price, price: 2.45, priceLocalized: '2,45 €' } });
  expect(await screen.findByText('2,45 €')).toBeVisible();
  // The first load, the failed reload and the successful one.
  expect(asked(host)).toHaveLength(3);
  now.mockRestore();
});

test("a login keeps the page; in another country the former country's price is never shown", async () => {
  const host = open({ wob: 7 });
  await findPage();
  await act(async () => host.logIn(customers.anna));
  expect(asked(host)).toHaveLength(1);

  // A promise that never settles holds the page in its loading state, so an old price would have
  // time to show up.
  host.answer({ [route]: () => new Promise(() => {}) });
  await act(async () => host.setLocale('cs-CZ'));
  expect(screen.queryByText('1,95 €')).toBeNull();
  expect(screen.getByRole('progressbar')).toBeVisible();
  expect(asked(host)[1]).toBe('CZ/products/detail/wob/7');
});

// Each status has its own text. The report keeps the barcode as scanned, with its zero, and no
// general alert goes out beside it.
test.each([
  [400, 'Der gescannte Barcode ist uns nicht bekannt.'],
  [404, 'Dieses Produkt ist nicht bei qv erhältlich.'],
  [482, 'Dieses Produkt ist nur vor Ort in einem qv-Markt erhältlich.'],
])('a scan that is answered with %i says so, and offers no second try', async (status, text) => {
  const host = open({ barcode: '0123' }, refuse(status));
  expect(await screen.findByText(text)).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();
  expect(pageInfos(host)).toEqual([['product_scanning', '0123', null, String(status)]]);
  expect(host.calls('EventTracker', 'trackAlertView')).toEqual([]);
});

// A refused 404 arrives as an error and is reported with cause 40. A completed one ends as an
// empty result, as does a price without its localized text and currency, and those report no
// alert. All of them show the same message.
test.each([
  ['a refused 404', { wob: 7 }, refuse(404), [['84', '40']]],
  ['a completed 404', { wob: 7 }, complete(404), []],
  ['a record without a price', { wob: 7 }, { ...soap, price: { price: 1 } }, []],
  ['a launch without a product', undefined, soap, []],
])('%s finds no product', async (_, product, answer, alerts) => {
  const host = open(product, answer);
  expect(await screen.findByText(/keine Produkte gefunden/)).toBeVisible();
  expect(host.calls('EventTracker', 'trackAlertView')).toEqual(alerts);
  expect(pageInfos(host)).toEqual([]);
});

// A 482 has a text of its own only after a scan; here it falls through to the general error.
test.each([
  ['a refused 503', refuse(503), '50'],
  ['a completed 500', complete(500), '50'],
  ['a 482 without a scan', refuse(482), '40'],
])('%s is a technical error, reported once, and can be tried again', async (_, answer, cause) => {
  const host = open({ gtin: 4001 }, answer);
  expect(await screen.findByText(`(84-${cause})`, { exact: false })).toBeVisible();
  // Covering the error and coming back must not report it a second time, which the final check on
  // a single alert proves.
  host.open('Settings');
  host.close();

  host.answer({ [route]: soap });
  await userEvent.press(screen.getByRole('button', { name: 'Erneut versuchen' }));
  await findPage();
  expect(host.calls('EventTracker', 'trackAlertView')).toEqual([['84', cause]]);
});

// The missing brand is tracked as unknown rather than holding up the page or its report.
test('a record without a title still shows its price', async () => {
  const host = open({ wob: 7 }, { ...soap, title: null });
  await act(async () => {});
  expect(await screen.findByText('1,95 €')).toBeVisible();
  expect(host.calls('TrackingApi', 'productView')).toEqual([[expect.objectContaining({ brand: 'unknown' })]]);
});
