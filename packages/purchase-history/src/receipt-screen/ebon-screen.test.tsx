/*
 * Runs the receipt screen against a simulated host and checks what a customer reads and what the
 * host is asked to do. Each test opens the screen through `open`, which sets the answer of the
 * receipt route and lets the first load finish. `lines`, `read` and `requests` then turn the
 * screen and the host's record into plain lists to compare. The timers are fake, so time passes
 * only when a test or a simulated press moves it.
 */
import { Navigator, startCore } from '@qv/core';
import {
  complete,
  customers,
  expectConsoleError,
  passTime,
  refuse,
  type SimulatedHost,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { registerPriceLegend, registerPurchaseHistoryTile, resetPriceLegend } from '@qv/integration';
import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { registerPurchaseHistoryComponents, startPurchaseHistory } from '../index';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startPurchaseHistory();
  registerPurchaseHistoryComponents();
});
// One test registers a legend that throws, which would break the products in the tests after it.
afterEach(resetPriceLegend);

const RECEIPT = 'GET /receipts/api/customer/ebons/:id';
const PDF = 'Kassenbon als PDF';
/**
 * Has no discount, points, second currency or `followUpOrder`; tests add the fields they are
 * about.
 */
const receipt = {
  id: '77',
  date: '2024-03-05',
  time: '14:07:59',
  totalAmount: 12.5,
  currency: 'EUR',
  hasDownloadableReceipt: true,
  address: { street: 'Kaiserstraße 41', zip: '76133', city: 'Karlsruhe' },
  bonItems: [],
};

/**
 * `options` are spread last and so win over the defaults: `customer: undefined` opens the screen
 * as a guest.
 */
async function open(answer: object = receipt, ebonId = '77', options?: Parameters<typeof startHost>[0]) {
  const host = startHost({ customer: customers.anna, routes: { [RECEIPT]: answer }, ...options });
  host.show('EbonDetails', { ebonId });
  await passTime(10);
  return host;
}
/**
 * A text such as `{zip} {city}` has several children, so they are joined. Formatted amounts can
 * hold no-break spaces, which become plain ones to match the expected strings.
 */
const read = (testID: string) =>
  screen.queryAllByTestId(testID).map(text => text.children.join('').replace(/\s/g, ' '));
/**
 * Pairs keys and values by their position on the screen. The key brings its own colon, which gives
 * "Summe: 12,50 €".
 */
const lines = () =>
  read('ebon-key-value-text-left').map((key, index) => `${key} ${read('ebon-key-value-text-right')[index]}`);
const requests = (host: SimulatedHost) => host.calls('Network', 'GET').map(([url]) => url);

// No discount is a dash, but a discount of 0 is an amount. 0 points have no line, 1234 have one.
// The second currency needs an amount of its own: with only the rate given, the total stays "12,50
// €" and the rate gets a line.
test.each([
  [{ discount: null, totalPaybackPoints: 0 }, ['Summe: 12,50 €', 'Erhaltener Preisvorteil: -']],
  [
    { discount: 0, totalPaybackPoints: 1234 },
    ['Summe: 12,50 €', 'Erhaltener Preisvorteil: 0,00 €', 'Erhaltene PAYBACK Punkte: 1.234 °P'],
  ],
  [
    { secondaryCurrency: 'BGN', totalAmountSecondaryCurrency: 24.45, discount: 1, discountSecondaryCurrency: 1.96 },
    ['Summe: 12,50 € | 24,45 лв.', 'Erhaltener Preisvorteil: 1,00 € | 1,96 лв.'],
  ],
  [
    { secondaryCurrency: 'BGN', exchangeRate: 1.95583 },
    ['Summe: 12,50 €', 'Erhaltener Preisvorteil: -', 'Fester Wechselkurs: 1 € = 1,95583 лв.'],
  ],
])('the amounts of a receipt with %j', async (fields, expected) => {
  await open({ ...receipt, ...fields });
  expect(lines()).toEqual(expected);
});

// The button has the same name as the heading, so it is found by its role.
test('the sign beside the products says why some may be missing', async () => {
  await open();
  expect(screen.queryByText(/nur in der Filiale verkauft/)).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Gekaufte Produkte' }));
  expect(screen.getByText(/nur in der Filiale verkauft/)).toBeTruthy();
});

// "649007" becomes a number; null becomes 0 and a missing `wob` becomes NaN, and both are dropped.
test('a line that names no article is none', async () => {
  registerPurchaseHistoryTile(({ wob }) => <Text testID="article">{wob}</Text>);
  await open({ ...receipt, bonItems: [{ wob: '649007' }, { wob: null }, {}] });
  expect(read('article')).toEqual(['649007']);
});

test('a receipt without document and address offers neither', async () => {
  await open({ ...receipt, hasDownloadableReceipt: false, address: null });
  expect(screen.getByText('Gekaufte Produkte')).toBeTruthy();
  expect(screen.queryByText(PDF)).toBeNull();
  expect(screen.queryByText('qv-tolvane')).toBeNull();
});

// The legend throws while it is drawn, which takes the products' heading with it. The download
// button lies outside that part, and the address returns as its fallback.
test('a failure among the products costs only them', async () => {
  expectConsoleError('no legend');
  registerPriceLegend(() => {
    throw new Error('no legend');
  });
  await open();
  expect(screen.queryByText('Gekaufte Produkte')).toBeNull();
  expect(screen.getByText(PDF)).toBeTruthy();
  expect(read('ebon-address-city')).toEqual(['76133 Karlsruhe']);
});

// The id is encoded for the path, so "../7?x#" stays one segment. In the file name, colons and
// both kinds of slash become hyphens: "05/03\2024" gives "05-03-2024". A receipt without
// `followUpOrder` is reported as STANDARD.
describe('the PDF', () => {
  test.each([
    [{}, '77', 'qv-eBon_2024-03-05_14-07-59.pdf', 'STANDARD'],
    [
      { id: '../7?x#', date: '05/03\\2024', followUpOrder: true },
      '..%2F7%3Fx%23',
      'qv-eBon_05-03-2024_14-07-59.pdf',
      'FOLLOW_UP_ORDER',
    ],
  ])('of a receipt with %j', async (fields, path, fileName, type) => {
    const host = await open({ ...receipt, ...fields });
    await userEvent.press(screen.getByText(PDF));
    expect(host.calls('PDFModule', 'showPDF')).toEqual([
      [expect.stringContaining(`/api/customer/ebons/${path}/download`), fileName],
    ]);
    expect(host.calls('EventTracker', 'trackUserAction')).toEqual([
      ['ebons_download_file', null, null, `{"type":"${type}"}`, true],
    ]);
  });

  test('is handed over once at a time, and again after a failure', async () => {
    const host = await open();
    // Stays pending for 1000 ms and then fails, which leaves time for a second press.
    const viewer = jest
      .spyOn(host.modules.PDFModule, 'showPDF')
      .mockImplementation(() => new Promise((_, reject) => setTimeout(reject, 1000)));
    await userEvent.press(screen.getByText(PDF));
    // Meets the disabled button, so the viewer is still called only once.
    await userEvent.press(screen.getByText(PDF));
    expect(viewer).toHaveBeenCalledTimes(1);
    await passTime(1000);
    expect(host.calls('ErrorMessage', 'displayTemporary')).toEqual([
      ['EbonDetails', expect.stringMatching(/^Beim Laden der Datei/), 'Default'],
    ]);
    await userEvent.press(screen.getByText(PDF));
    expect(viewer).toHaveBeenCalledTimes(2);
    // Lets the second call fail within this test, so that no timer is left over from it.
    await passTime(1000);
  });
});

const NOT_FOUND = ['Es konnte kein Einkauf mit der Nummer 77 gefunden werden.', 'Zur Einkaufsübersicht'] as const;
const GENERAL = [/^Beim Laden der Seite/, 'Zurück zu Mein Konto'] as const;

// A 404 and an answer that is no record both mean that there is no such receipt. A record without
// a total, such as one with only an id, is a general failure instead.
test.each([
  [refuse(404), ...NOT_FOUND],
  [complete(404), ...NOT_FOUND],
  [complete(200, 'no record'), ...NOT_FOUND],
  [refuse(500), ...GENERAL],
  [complete(200), ...GENERAL],
  [{ id: '77' }, ...GENERAL],
])('the answer %j shows a hint that leads back', async (answer, text, button) => {
  const host = await open(answer);
  expect(screen.getByText(text)).toBeTruthy();
  await userEvent.press(screen.getByText(button));
  // Both hints lead back by closing this screen, whatever their buttons say.
  expect(host.front?.key).not.toBe('EbonDetails');
});

// Special characters are encoded into a single segment. Encoding can't help with ".." or an empty
// id, so these end in the not-found hint without a request.
test.each([
  ['../7?x#', [expect.stringMatching(/\/ebons\/\.\.%2F7%3Fx%23$/)]],
  ['..', []],
  ['', []],
])('the id "%s" of a link leads to no other path', async (id, expected) => {
  expect(requests(await open(refuse(404), id))).toEqual(expected);
  expect(screen.getByText('Zur Einkaufsübersicht')).toBeTruthy();
});

// Nothing is pressed here: once the route answers and the network is there, the receipt has to
// arrive by itself.
test.each([
  ['offline', receipt, false],
  ['on a network that lets nothing through', refuse(904), true],
])('a receipt that is opened %s comes with the network', async (_, answer, isOnline) => {
  const host = await open(answer, '77', { isOnline });
  expect(screen.getByText('Keine Internetverbindung')).toBeTruthy();
  host.answer({ [RECEIPT]: receipt });
  host.setOnline(true);
  await passTime(10);
  expect(lines()).toContain('Summe: 12,50 €');
});

test('a late receipt never shows to the next customer', async () => {
  // `open` lets only 10 ms pass, so the receipt is still on its way when the customer changes.
  const host = await open(slowly(100, receipt));
  // A phone closes a screen a moment later, and until then it is drawn on.
  const close = jest.spyOn(Navigator, 'navigateBack').mockImplementation();
  host.logIn(customers.bela);
  // Long enough for the slow answer to arrive while the screen, whose closing is mocked, is still
  // there.
  await passTime(200);
  // Neither the total nor the number of the first customer's receipt may be seen.
  expect(screen.queryByText(/12,50|77/)).toBeNull();
  expect(close).toHaveBeenCalledTimes(1);
  close.mockRestore();
});

test('after a logout, the receipt is not asked for again', async () => {
  const host = await open();
  host.logOut();
  await passTime(10);
  expect(screen.getByText('Jetzt anmelden')).toBeTruthy();
  // The one request is the one that `open` caused.
  expect(requests(host)).toHaveLength(1);
});

// The hint is handed three benefits in each locale, and only those with a bullet on the screen are
// counted.
test.each([
  ['de-DE', 3],
  ['sr-Latn-RS', 2],
])('a guest in %s reads %i benefits, and nothing is loaded', async (locale, benefits) => {
  const host = await open(receipt, '77', { customer: undefined, locale });
  expect(screen.getAllByText(/^•/)).toHaveLength(benefits);
  expect(requests(host)).toEqual([]);
});
