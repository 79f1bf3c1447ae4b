/*
 * Opens whole orders in the simulated shop and checks the payment part of the details page. The
 * tests cover the names of the payment types and their links, the amounts in two currencies, and
 * the copying of bank data. startShop has to run before the first openOrder. The host that
 * openOrder returns records tracked actions, opened pages and messages, which the tests read
 * afterwards.
 */
import Clipboard from '@react-native-clipboard/clipboard';
import { screen, userEvent } from '@testing-library/react-native';
import { getActions, getOpenedPages, openOrder, startShop } from '../details/order.test.setup';

jest.useFakeTimers();
beforeAll(startShop);
// Gives the clipboard back its real setString after the test that makes it throw.
afterEach(() => jest.restoreAllMocks());

/**
 * What a press on the link leaves behind: first the tracked action, then the opened page.
 */
const giftCard = ['orderhistory_giftcardlink', expect.stringMatching(/^https:.*\w\/gift-card$/)];
const klarna = ['orderhistory_klarnalink', expect.stringMatching(/^https:.*klarna.*\/to-do$/)];

// In the first case MAK stands both as the payment of the order and in the list, yet its name is
// read once. GEK and MAK share one name, too. The last column is empty where no link may appear.
test.each([
  ['MAK', ['GEK', 'MAK', 'PAY'], 'qv-Geschenkkarte, PayPal', []],
  ['PYB', ['MAK', 'PYB'], 'PAYBACK °Punkte, qv-Geschenkkarte', giftCard],
  ['PYB', ['PYB'], 'PAYBACK °Punkte', []],
  ['UNK', ['GEK'], 'Unbekannt, qv-Geschenkkarte', []],
  ['VIS', ['KLA'], 'VISA, Klarna', klarna],
])('paid with %s and %j reads "%s"', async (orderPayment, types, text, followed) => {
  const host = await openOrder({ orderPayment, payments: types.map(type => ({ type })) });
  expect(screen.getByText(text)).toBeOnTheScreen();
  // Where there is no link the loop does nothing, and the comparison with an empty list proves its
  // absence.
  for (const link of screen.queryAllByTestId(/giftcard_link|klarnalink/)) await userEvent.press(link);
  expect([...getActions(host), ...getOpenedPages(host)]).toEqual(followed);
});

test('an open amount is named in both currencies, with the rate of the one that is not the euro', async () => {
  // The amounts fit the rate: 39.12 / 1.95583 is about 20, and 19.56 / 1.95583 about 10. The euro
  // is the second currency here, so the rate is quoted for the first.
  await openOrder({
    currency: 'BGN',
    totalPrice: 39.12,
    openAmount: 19.56,
    secondaryCurrency: 'EUR',
    totalPriceSecondaryCurrency: 20,
    openAmountSecondaryCurrency: 10,
    exchangeRate: 1.95583,
  });
  expect(screen.getByTestId('order-info-amount')).toHaveTextContent('39,12 лв. | 20,00 €');
  expect(screen.getByText('Offener Betrag: 19,56 лв. | 10,00 €')).toBeOnTheScreen();
  expect(screen.getByText('Zahlung steht noch aus.')).toBeOnTheScreen();
  expect(screen.getByRole('image', { name: 'Zahlung steht noch aus.' })).toBeOnTheScreen();
  expect(screen.getByText('Fester Wechselkurs: 1 € = 1,95583 лв.')).toBeOnTheScreen();
});

// An order opened without changes has no open amount, no rate and no bank data.
test('a paid order asks for nothing', async () => {
  await openOrder();
  expect(screen.queryByText(/Offener Betrag|Zahlung steht|Wechselkurs|IBAN/)).toBeNull();
  expect(screen.queryByLabelText('Zahlung steht noch aus.')).toBeNull();
});

test('a field of the bank data is copied, or the customer hears that it was not', async () => {
  const host = await openOrder({ bankInfoDetails: { recipient: 'qv', iban: 'DE36 00', bic: 'QV', usagePurpose: '' } });
  await userEvent.press(screen.getByRole('button', { name: 'IBAN' }));
  expect(await Clipboard.getString()).toBe('DE36 00');
  // Set up only after the IBAN has been copied, so that one test sees a success and then a
  // failure.
  jest.spyOn(Clipboard, 'setString').mockImplementation(() => {
    throw new Error('No clipboard');
  });
  await userEvent.press(screen.getByRole('button', { name: 'BIC' }));
  expect(host.messages).toMatchObject([
    { feature: 'OrderHistoryDetails', text: 'IBAN wurde erfolgreich kopiert', style: 'Success' },
    { feature: 'OrderHistoryDetails', text: 'BIC konnte nicht kopiert werden', style: 'Failure' },
  ]);
});
