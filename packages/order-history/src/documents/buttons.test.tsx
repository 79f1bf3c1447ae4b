/*
 * Checks which document buttons an order offers and what a press leads to: the tracked action,
 * then either the host's PDF display or a page outside the app.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { getActions, ORDER_ID, openOrder, settle, startShop } from '../details/order.test.setup';

jest.useFakeTimers();
beforeAll(startShop);
// Takes back the spy on Linking, which would otherwise stay in place for later tests.
afterEach(() => jest.restoreAllMocks());

// The status comes before the flags: an OPEN order offers nothing although its receipt is
// available. RETURN still allows invoice and receipt, but no further return note.
test.each([
  [{ status: 'OPEN', fiscalReceiptAvailable: true }, []],
  [{ status: 'RETURN', fiscalReceiptAvailable: true }, ['Rechnung als PDF', 'Fiskalbon als PDF']],
  [{ status: 'SENT' }, ['Retourenschein als PDF', 'Rechnung als PDF']],
  [{ status: 'DELIVERED', invoiceAvailable: undefined }, ['Retourenschein als PDF']],
])('an order with %j offers %j', async (changes, labels) => {
  await openOrder(changes);
  expect(screen.queryAllByRole('button', { name: /PDF/ }).map(({ props }) => props.accessibilityLabel)).toEqual(labels);
});

test.each([
  ['Rechnung', 'INVOICE', 'order_invoice'],
  ['Fiskalbon', 'FISCALRECEIPT', 'order_fiscalreceipt'],
  ['Retourenschein', 'RETURN', 'order_returnnote'],
])('the host shows the document "%s"', async (name, type, action) => {
  const host = await openOrder({ fiscalReceiptAvailable: true, returnLinkUrl: '' });
  await userEvent.press(screen.getByRole('button', { name: `${name} als PDF` }));
  expect(getActions(host)).toEqual([action]);
  // The second argument is the document's title, for the invoice "Rechnung-41859116".
  expect(host.calls('PDFModule', 'showPDF')).toEqual([
    [expect.stringMatching(`/orders/v4/order/${ORDER_ID}/filecontent/${type}$`), `${name}-${ORDER_ID}`],
  ]);
});

test('a return label is asked for outside the app; that nothing opens there goes unmentioned', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'));
  const host = await openOrder({ returnLinkUrl: 'https://www.paket.example/retoure' });
  await userEvent.press(screen.getByRole('button', { name: 'Retourenetikett anfordern' }));
  // Gives the refused promise time to arrive; only then does the empty list of messages prove
  // anything.
  await settle();
  expect(openURL.mock.calls).toEqual([['https://www.paket.example/retoure']]);
  expect(host.calls('PDFModule', 'showPDF')).toEqual([]);
  expect(host.messages).toEqual([]);
});
