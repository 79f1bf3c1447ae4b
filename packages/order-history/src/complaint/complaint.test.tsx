/*
 * Runs the complaint layer from the order details to the sent request against a simulated host. A
 * test starts the host, optionally with changed answers, opens the layer, and acts through labels
 * and test ids as a customer would. What happened is then read from the screen and from the
 * recorded network and tracking calls.
 */
import { Navigator, startCore } from '@qv/core';
import {
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { registerOrderComplaintTile } from '@qv/integration';
import { act, fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import { View } from 'react-native';
import { registerOrderHistoryComponents, startOrderHistory } from '../index';
import type { ComplaintInfoDTO } from './complaint-order';

// Time moves only when a test lets it, so slow answers and a refresh after 31 seconds cost no real
// waiting.
jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startOrderHistory();
  registerOrderHistoryComponents();
  // The product tile is registered from outside this package. This bare one carries the article
  // number in its `testID` and renders `center`, where the form puts the stepper.
  registerOrderComplaintTile(({ wob, center }) => <View testID={`tile-${wob}`}>{center}</View>);
});

const ORDER = 'GET /orders/v8/order/:orderId';
const INFO = 'GET /orders/v2/order/:orderId/complaintinfo';
const SUBMIT = 'POST /orders/v3/order/:orderId/:kind';
const [FIRST, SECOND] = [285641, 479787];
/**
 * Lower case and blanks are part of the check: the request must carry the number in capitals and
 * without gaps.
 */
const IBAN = 'de89 3704 0044 0532 0130 00';

/**
 * Overwrites only the given fields of the usual answer, so a test states just what differs for it.
 */
const changed =
  (fields: object) =>
  async ({ usually }: ServiceRequest) => ({ ...((await usually()) as object), ...fields });
const offering = (info: Partial<ComplaintInfoDTO>) => ({ [INFO]: changed(info) });
/**
 * With this payment method the tests can submit without entering an IBAN.
 */
const paidByCard = { [ORDER]: changed({ orderPayment: 'VIS' }) };

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const choose = (name: string) => userEvent.press(screen.getByRole('radio', { name }));
const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text);
/**
 * The half second after the press belongs to the helper. A test about quick presses has to use
 * `press` or `fireEvent` for the first one.
 */
async function pressAndWait(testID: string) {
  await userEvent.press(screen.getByTestId(testID));
  await passTime(500);
}
const goOn = () => pressAndWait('complaint-continue-button');
const submit = () => pressAndWait('complaint-summary-submit-button');
const close = () => pressAndWait('design-system-layer-close-button');

/**
 * The pattern covers two languages because one test runs with a Serbian locale.
 */
async function openLayer() {
  await userEvent.press(await screen.findByRole('button', { name: /^(Produkte reklamieren|Reklamiraj proizvode)$/ }));
  await passTime(10);
}
async function start(routes = {}, locale = 'de-DE') {
  const host = startHost({ customer: customers.anna, routes, locale });
  host.show('OrderHistoryDetails', { orderId: 41762871 });
  await openLayer();
  return host;
}

/**
 * Fails with the number of items found, which says more than a later error about undefined.
 */
function nth<Item>(items: Item[], position: number): Item {
  const item = items[position];
  if (!item) throw new Error(`Only ${items.length} were found.`);
  return item;
}
/**
 * Two lines of one article share a `testID`, so the first tile is taken.
 */
const addOne = (wob: number) =>
  userEvent.press(
    within(nth(screen.getAllByTestId(`tile-${wob}`), 0)).getByRole('button', {
      name: /^(Menge erhöhen|Povećaj količinu)$/,
    }),
  );
/**
 * A dropdown is disabled while its product has count 0, so `addOne` has to come first. A chosen
 * reason replaces the label, which makes the next call reach the next product without one.
 */
async function giveReason(reason: string) {
  await userEvent.press(nth(screen.getAllByRole('button', { name: 'Grund auswählen', disabled: false }), 0));
  await choose(reason);
}
async function reachSummary(reason = 'Beschädigt erhalten') {
  await addOne(FIRST);
  await giveReason(reason);
  await goOn();
}

type Host = ReturnType<typeof startHost>;
/**
 * Reduces a request to the end of its path and its parsed body, for example
 * `41762871/complainproducts` and the object sent.
 */
const sent = (host: Host) =>
  host
    .calls('Network', 'POST')
    .map(([url, request]) => [String(url).split('/v3/order/')[1], JSON.parse((request as { body: string }).body)]);
const tracked = (host: Host) =>
  host.calls('EventTracker', 'trackUserAction').map(([type]) => String(type).replace('orderhistory_complaint_', ''));

test('a product is complained about once the IBAN is right', async () => {
  const host = await start();
  expect(screen.getByTestId('complaint-continue-button')).toBeDisabled();
  await reachSummary();
  expect(screen.getByText('Grund: Beschädigt erhalten')).toBeTruthy();
  // The summary leaves out products without a count.
  expect(screen.queryByTestId(`tile-${SECOND}`)).toBeNull();
  expect(screen.queryByRole('switch')).toBeNull();

  // The IBAN is judged on submitting; a valid entry then removes the message without another
  // press.
  type('complaint-iban-field', 'DE89 3704');
  await submit();
  expect(screen.getByText('Bitte gib eine gültige IBAN ein.')).toBeTruthy();
  type('complaint-iban-field', IBAN);
  expect(screen.queryByText('Bitte gib eine gültige IBAN ein.')).toBeNull();
  await submit();
  expect(screen.getByText('Vielen Dank!')).toBeTruthy();
  expect(sent(host)).toEqual([
    [
      '41762871/complainproducts',
      {
        products: [{ wob: '285641', quantity: 1, reason: '10', reasonText: 'Beschädigt erhalten' }],
        freetext: '',
        reimbursementType: 'REFUND',
        reimbursementText: '<strong>Kundenpräferenz:</strong> Rückerstattung vornehmen',
        iban: 'DE89370400440532013000',
      },
    ],
  ]);
  // `submit` was pressed twice but is tracked once, as the press with the incomplete IBAN sent
  // nothing.
  expect(tracked(host)).toEqual(['start', 'summary', 'submit']);
  // The order has three lines: one with reason 10 and two untouched ones, which count as
  // `no_reason`.
  expect(host.calls('EventTracker', 'trackUserAction').at(-1)).toContain(
    '{"complaintOrderType":"singleProductsComplaint","complaintOrderReasons":{"reason_no_reason_count":2,"reason_10_count":1}}',
  );
  await press('Zurück zur Bestellung');
  expect(screen.queryByText('Vielen Dank!')).toBeNull();
});

test('the entire order is complained about with a free text; after that only the service centre helps', async () => {
  const host = await start(paidByCard);
  await choose('Gesamte Bestellung');
  expect(screen.getByTestId('complaint-continue-button')).toBeDisabled();
  await giveReason('Kein Paket erhalten');
  await goOn();
  // For the entire order the summary lists all lines with their ordered quantities, although no
  // count was set.
  expect(screen.getAllByText(/^Menge/).map(line => line.children.join(''))).toEqual([
    'Menge: 2',
    'Menge: 1',
    'Menge: 3',
  ]);
  await choose('Prüfung einer Ersatzlieferung');
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  type('textinput-freetext-textarea', ' Nichts kam an. ');
  await submit();
  // The free text arrives trimmed, and the body has neither products nor an IBAN.
  expect(sent(host)).toEqual([
    [
      '41762871/complainorder',
      {
        freetext: 'Nichts kam an.',
        reason: '80',
        reasonText: 'Kein Paket erhalten',
        reimbursementType: 'REPLACEMENTDELIVERY',
        reimbursementText: '<strong>Kundenpräferenz:</strong> Prüfung einer Ersatzlieferung',
      },
    ],
  ]);

  // Opening the layer again loads the information anew; with no products left in it, the contact
  // view replaces the form.
  await close();
  await openLayer();
  await press('Kontakt aufnehmen');
  expect(host.calls('RaZavoDuridid', 'openExternally')).toEqual([[expect.stringMatching(/^https:.*\w\/contact$/)]]);
  expect(tracked(host)).toEqual(['start', 'entire_order', 'summary', 'submit', 'start', 'not_complainable', 'contact']);
});

test('a count without a reason holds the form until it has one', async () => {
  const warnings = () => screen.queryAllByText('Bitte wähle den Grund für die Reklamation');
  await start();
  await addOne(FIRST);
  await giveReason('Fehlt');
  await addOne(SECOND);
  // A missing reason alone raises no warning; it takes the attempt to go on. That attempt is
  // possible because the first product is complete.
  expect(warnings()).toHaveLength(0);
  await goOn();
  expect(warnings()).toHaveLength(1);
  await giveReason('Fehlt');
  expect(warnings()).toHaveLength(0);
});

test('two lines of one article show one count, and only known reasons are offered', async () => {
  // The leading zeros check the conversion to a number. Both lines become article 285641, so one
  // press on the first tile shows the count 1 twice.
  const line = { wob: `00${FIRST}`, quantity: 2 };
  await start(offering({ products: [line, line], reasons: ['50', '96', '10'] }));
  await addOne(FIRST);
  expect(screen.getAllByText('1')).toHaveLength(2);
  await userEvent.press(nth(screen.getAllByRole('button', { name: 'Grund auswählen' }), 0));
  const options = screen.getAllByRole('radio').map(({ props }) => props.accessibilityLabel);
  // The first two radios belong to the choice of complaint type. Of the three codes, `96` is
  // missing because it is not a product reason.
  expect(options.slice(2)).toEqual(['Grund auswählen', 'Fehlt', 'Beschädigt erhalten']);
});

test('what was entered outlasts going back and a failed refresh of the order, but not the layer', async () => {
  const host = await start();
  await reachSummary('Sonstiges');
  type('complaint-iban-field', IBAN);
  await choose('Prüfung einer Ersatzlieferung');
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  type('textinput-freetext-textarea', 'Riecht seltsam');
  await press('Zurück zur Auswahl');
  await goOn();
  // The refresh of the order fails while the summary is open, and this must not disturb the draft.
  host.answer({ [ORDER]: refuse(500) });
  await passTime(31_000);

  // The position of the switch is not part of the draft, so it is turned on again; the text is,
  // and reappears.
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(screen.getByDisplayValue(IBAN)).toBeTruthy();
  expect(screen.getByDisplayValue('Riecht seltsam')).toBeTruthy();
  expect(screen.getByRole('radio', { name: 'Prüfung einer Ersatzlieferung' })).toBeChecked();

  // Closing the layer unmounts the provider and its draft with it.
  await close();
  host.answerAsUsual();
  await openLayer();
  expect(screen.getByTestId('complaint-continue-button')).toBeDisabled();
});

test('an order that can no longer be complained about loses the area only when the layer closes', async () => {
  const host = await start(paidByCard);
  await reachSummary();
  await submit();
  // The refreshed order forbids complaints while the closing view is still shown. Its button must
  // remain usable, and the area may vanish only afterwards.
  host.answer({ [ORDER]: changed({ complaintPossible: false }) });
  await passTime(31_000);
  await press('Zurück zur Bestellung');
  expect(screen.queryByText('Produkte reklamieren')).toBeNull();
});

test('a double tap on "Weiter" leaves the summary to be read', async () => {
  const host = await start(paidByCard);
  await addOne(FIRST);
  await giveReason('Fehlt');
  // `press` lets no half second pass, so the following submit hits a summary that has only just
  // opened and is ignored. The one after it comes later and counts.
  await press('Weiter');
  await submit();
  expect(sent(host)).toEqual([]);
  await submit();
  expect(sent(host)).toHaveLength(1);
});

test('two presses that reach a busy phone together send one complaint', async () => {
  const host = await start(paidByCard);
  await reachSummary();
  const button = screen.getByTestId('complaint-summary-submit-button');
  // Inside one `act` both presses arrive before React renders again, so a disabled button alone
  // could not stop the second.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await passTime(500);
  expect(sent(host)).toHaveLength(1);
});

test("a complaint that ends after a login is not reported as the next customer's", async () => {
  // The answer takes 2000 ms and `submit` waits only 500, which leaves time for the login while
  // the request is under way.
  const host = await start({ ...paidByCard, [SUBMIT]: slowly(2000) });
  await reachSummary();
  await submit();
  // A phone closes her order a moment later, and until then it is drawn on.
  jest.spyOn(Navigator, 'navigateBack').mockImplementationOnce(() => {});
  host.logIn(customers.bela);
  await passTime(2000);
  // No `submit` is tracked, although the complaint was sent: the event would fall to the customer
  // who is logged in by then.
  expect(tracked(host)).toEqual(['start', 'summary']);
});

// A row holds the end of the title, what happens after the layer has closed, and the messages
// expected once the request fails.
test.each([
  ['the customer hears', () => {}, [expect.stringMatching(/^Beim Versenden der Reklamation/)]],
  ['the next customer hears nothing', (host: Host) => host.logIn(customers.bela), []],
])('of a complaint that fails after its layer was closed, %s', async (_, leave, texts) => {
  const host = await start({ ...paidByCard, [SUBMIT]: slowly(2000, refuse(500)) });
  await reachSummary();
  await submit();
  await close();
  jest.spyOn(Navigator, 'navigateBack').mockImplementationOnce(() => {});
  leave(host);
  await passTime(2000);
  expect(host.messages.map(({ text }) => text)).toEqual(texts);
});

test.each([refuse(500), complete(500)])('after the answer %j the complaint can be sent again', async answer => {
  const host = await start({ ...paidByCard, [SUBMIT]: slowly(1000, answer) });
  await reachSummary();
  await submit();
  // Half of the 1000 ms has passed, so the request is still running and neither sending nor going
  // back is possible.
  expect(screen.getByTestId('complaint-summary-submit-button')).toBeDisabled();
  expect(screen.getByTestId('complaint-summary-back-button')).toBeDisabled();
  await passTime(1000);
  expect(screen.getByTestId('complaint-request-failed-info')).toBeTruthy();
  host.answerAsUsual();
  await submit();
  expect(screen.getByText('Vielen Dank!')).toBeTruthy();
  // A failed attempt is tracked too, hence two entries.
  expect(tracked(host)).toEqual(['start', 'summary', 'submit', 'submit']);
});

// `VOUCHER` is unknown to the app and falls back to a refund; the second row shows a single known
// type being preselected.
test.each([
  [['VOUCHER'], /erstatten wir Dir den Betrag/, 'REFUND'],
  [['REPLACEMENTDELIVERY'], 'Prüfung einer Ersatzlieferung', 'REPLACEMENTDELIVERY'],
])('with %j alone the banner says what is asked for', async (reimbursementTypes, banner, reimbursementType) => {
  const host = await start({ ...paidByCard, ...offering({ reimbursementTypes }) });
  await reachSummary();
  expect(screen.getByTestId('complaint-reimbursement-type-info')).toHaveTextContent(banner);
  await submit();
  expect(sent(host)[0]?.[1]).toMatchObject({ reimbursementType });
});

test('Serbia asks for the personal id, and checks it after the IBAN', async () => {
  const hasError = () => Boolean(screen.getByTestId('complaint-personal-id-field').props.accessibilityHint);
  const host = await start({}, 'sr-RS');
  await addOne(FIRST);
  await userEvent.press(nth(screen.getAllByRole('button', { name: /razlog/i }), 0));
  // Position 3 is the first real reason: two radios for the complaint type and the entry for no
  // reason come before it.
  await userEvent.press(nth(screen.getAllByRole('radio'), 3));
  await goOn();
  await submit();
  // The first submit stops at the missing IBAN, so the personal id is not marked until the IBAN is
  // right.
  expect(hasError()).toBe(false);
  type('complaint-iban-field', IBAN);
  await submit();
  expect(hasError()).toBe(true);
  type('complaint-personal-id-field', ' 20:123456 ');
  await submit();
  expect(sent(host).map(([, body]) => body.personalId)).toEqual(['20:123456']);
});

test.each([refuse(500), complete(500, {}), {}])('after the answer %j the form can be loaded again', async answer => {
  // The plain `{}` arrives as a normal answer but lacks the lists, so converting it fails and the
  // error screen appears as well.
  const host = await start({ [INFO]: answer });
  host.answerAsUsual();
  await press('Erneut laden');
  expect(await screen.findByText('Einzelne Produkte')).toBeTruthy();
});
