/*
 * Checks the parcel section of the order details on two levels: the rule that picks the view is
 * called directly, while texts, steps and links are read from a rendered order. The clock stands
 * at noon on 29 February 2024, because the age of an order decides whether its parcels still show.
 */
import { theme } from '@qv/design-system';
import { screen, userEvent } from '@testing-library/react-native';
import { Line } from 'react-native-svg';
import { getActions, getOpenedPages, openOrder, startShop } from '../details/order.test.setup';
import type { OrderDetails } from '../order/order';
import { getParcelInfoViewType } from './view-type';

jest.useFakeTimers({ now: new Date(2024, 1, 29, 12) });
beforeAll(startShop);

const sent = { status: 'SENT' } as const;
/**
 * Holds just enough for the view rule, hence the cast. Unchanged it would show a single parcel, so
 * each row names what tips the result.
 */
const order = {
  status: 'SENT',
  shippingType: 'POS',
  orderDate: '2024-02-27T12:00:00+01:00',
  parcelListComplete: true,
  parcels: [sent],
} as OrderDetails;

// An order exactly one year old is already hidden: noon on 1 March 2023 hides the parcel, one
// second later shows it. A date that can't be read hides nothing. With SENT_STORE a single parcel
// is hidden, but two are listed.
test.each<[Partial<OrderDetails>, string]>([
  [{ parcels: [] }, 'HIDDEN'],
  [{ shippingType: 'UNKNOWN' }, 'HIDDEN'],
  [{ status: 'IN_STORE' }, 'HIDDEN'],
  [{ status: 'SENT_STORE' }, 'HIDDEN'],
  [{ status: 'IN_STORE', shippingType: 'KUR' }, 'SINGLE_PARCEL'],
  [{ status: 'SENT_STORE', parcels: [sent, { status: 'CLOSED' }] }, 'PARCEL_LIST_COMPLETE'],
  [{ parcelListComplete: false }, 'PARCEL_LIST_PENDING'],
  // A year before 29 February is 1 March.
  [{ orderDate: new Date(2023, 2, 1, 12).toISOString() }, 'HIDDEN'],
  [{ orderDate: new Date(2023, 2, 1, 12, 0, 1).toISOString() }, 'SINGLE_PARCEL'],
  [{ orderDate: 'soon' }, 'SINGLE_PARCEL'],
])('the parcels of an order with %j are %s', (changes, viewType) => {
  // Set again for each row, as the two rows at the limit lie only a second apart.
  jest.setSystemTime(new Date(2024, 1, 29, 12));
  expect(getParcelInfoViewType({ ...order, ...changes })).toBe(viewType);
});

const { success, inactive, error } = theme.palette;

// After the text come the line colours from left to right, the number of badges, and whether the
// reference shows. There is one line fewer than steps, so the four steps of a STORE_PICKUP give
// three. CLOSED has no steps of its own for DIRECT_DELIVERY and therefore reads as unknown.
test.each([
  ['DIRECT_DELIVERY', 'DELIVERED', 'Zugestellt', [success, success], 0, false],
  ['DIRECT_DELIVERY', 'TRANSPORTDAMAGE', 'Verzögert sich', [success, inactive], 1, true],
  ['DIRECT_DELIVERY', 'CLOSED', 'Unbekannt', [inactive, inactive], 1, true],
  ['STORE_PICKUP', 'DELIVERED', 'Zugestellt', [success, success, inactive], 0, true],
  ['STORE_PICKUP', 'RETURN_KEP', 'Beschädigt: Geht zurück', [error, inactive], 2, true],
  ['EXPRESS_PICKUP', 'SENT_STORE', 'Im qv-Markt abgeholt', [success, success], 0, false],
])('the only parcel of a %s in %s reads "%s"', async (orderType, status, text, lines, badges, isTracked) => {
  await openOrder({ orderType, parcels: [{ status, reference: 'JJ1' }] });
  expect(screen.getByText('Deine Bestellung umfasst 1 Paket')).toBeOnTheScreen();
  // Number and status are two texts without a space between them, so they read as "Paket
  // 1Zugestellt".
  expect(screen.getByTestId('parcel-header')).toHaveTextContent(`Paket 1${text}`);
  expect(screen.UNSAFE_getAllByType(Line).map(line => line.props.stroke)).toEqual(lines.map(({ hex }) => hex));
  expect(screen.queryAllByTestId('progress-steps-badge')).toHaveLength(badges);
  expect(screen.queryAllByTestId('parcel-reference-plain-text')).toHaveLength(Number(isTracked));
});

test('several parcels fold out, and a reference leads to the carrier', async () => {
  const link = 'https://www.paket.example/JJ2';
  // Only the second parcel has a reference. `getByRole` below fails on more than one match, so it
  // also proves that a link without a reference is not drawn.
  const host = await openOrder({
    parcels: [
      { ...sent, link },
      { ...sent, reference: 'JJ2', link },
    ],
  });
  expect(screen.queryByText('Paket 1')).toBeNull();
  await userEvent.press(screen.getByText('Deine Bestellung umfasst mehrere Pakete (2)'));
  expect(screen.getByText('Paket 2')).toBeOnTheScreen();
  expect(screen.queryByTestId('parcel-info-further-packages-hint')).toBeNull();
  await userEvent.press(screen.getByRole('link', { name: 'Verfolge Dein Paket:' }));
  expect(getActions(host)).toEqual(['order_parcel_list_opened', 'orderhistory_order_track']);
  expect(getOpenedPages(host)).toEqual([link]);
});

test('while parcels are still being packed, none are counted', async () => {
  // One parcel of an unfinished list still gets the list view. `getByText` compares the whole
  // text, so a count behind the headline would fail the test.
  await openOrder({ parcels: [sent], parcelListComplete: false });
  await userEvent.press(screen.getByText('Deine Bestellung umfasst mehrere Pakete'));
  expect(screen.getByText('Weitere Pakete sind in Bearbeitung.')).toBeOnTheScreen();
});
