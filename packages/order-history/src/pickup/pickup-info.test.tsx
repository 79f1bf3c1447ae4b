/*
 * Checks the pickup code from the single bars up to the whole details page. The first two tests
 * call drawBarcode and PickupBarcode directly. The others open orders in the simulated shop, which
 * startShop has to prepare, and read the page and what the host recorded.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { getActions, getOpenedPages, ORDER_ID, openOrder, startShop } from '../details/order.test.setup';
import { drawBarcode } from './barcode';
import { PickupBarcode } from './pickup-barcode';

jest.useFakeTimers();
beforeAll(startShop);

const waiting = { status: 'IN_STORE', orderType: 'STORE_PICKUP' };

test('the bars are those of Code 128, leading zeros included', () => {
  // The defaults only satisfy the types: if nothing was drawn, the bars stay empty and the
  // comparison fails.
  const { width = 0, bars = '' } = drawBarcode('0012') ?? {};
  // The code has 4 × 11 + 13 = 57 modules, and 300 / 57 rounded down makes each of them 5 wide.
  const modules = Array<number>(width / 5).fill(0);
  // Turns the path back into ones and zeros. A piece "M0 0h10" fills the modules 0 and 1, as the
  // end given to fill is exclusive.
  for (const [, x, length] of bars.matchAll(/M(\d+) 0h(\d+)/g))
    modules.fill(1, Number(x) / 5, (Number(x) + Number(length)) / 5);
  // Start C, 00, 12, the check value 26, stop.
  expect(modules.join('')).toBe(['11010011100', '11011001100', '10110011100', '11100100110', '1100011101011'].join(''));
});

test('a number that has no barcode is named instead', () => {
  render(<PickupBarcode orderId="№7" />);
  expect(screen.root).toHaveTextContent('Abholcode wird nicht angezeigt? Nutze bitte Deine Bestellnummer: №7');
});

test('an order that waits in the store shows its code and leads to the store; it cannot be returned yet', async () => {
  const host = await openOrder({ ...waiting, pickupOption: 'STANDARD', storeId: '../7' });
  expect(screen.getByText('Dein Abholcode:')).toBeOnTheScreen();
  // The number stands twice on the page: below the code and in the payment section.
  expect(screen.getAllByText(String(ORDER_ID))).toHaveLength(2);
  expect(screen.queryByTestId('order-detail-return-button')).toBeNull();
  await userEvent.press(screen.getByRole('link', { name: 'Öffnungszeiten Deines qv-Markts' }));
  expect(getActions(host)).toEqual(['orderhistory_storefinder']);
  // The slash of the id arrives as %2F, so the id stays one segment of the path.
  expect(getOpenedPages(host)).toEqual([expect.stringMatching(/^https:.*\w\/store\/\.\.%2F7$/)]);
});

// An express pickup keeps its code after DELIVERED, a store pickup does not.
test.each([
  ['STORE_PICKUP', 'DELIVERED', 0],
  ['EXPRESS_PICKUP', 'IN_STORE', 1],
  ['EXPRESS_PICKUP', 'DELIVERED', 1],
  ['EXPRESS_DELIVERY', 'IN_STORE', 0],
  ['DIRECT_DELIVERY', 'DELIVERED', 0],
])('%s in %s shows %i codes', async (orderType, status, count) => {
  await openOrder({ orderType, status });
  expect(screen.queryAllByText('Dein Abholcode:')).toHaveLength(count);
});

// The first case has no store id to link to. The second has one, and its text still shows no link.
test.each([
  [{ pickupOption: 'EMPTY' }, /^Die Abholung ist während der Öffnungszeiten Deines qv-Markts möglich/],
  [{ pickupOption: '24_7', storeId: 7 }, /^Die Abholung ist rund um die Uhr/],
])('%j has a text without a link', async (pickup, text) => {
  await openOrder({ ...waiting, ...pickup });
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByRole('link', { name: /Markt/ })).toBeNull();
});

test('an unknown way of picking up shows the code alone', async () => {
  await openOrder({ ...waiting, pickupOption: 'DRIVE_IN' });
  expect(screen.getByText('Dein Abholcode:')).toBeOnTheScreen();
  // Looking for "barcode" would also find a translation key shown in place of a text.
  expect(screen.queryByText(/Die Abholung|barcode/)).toBeNull();
});
