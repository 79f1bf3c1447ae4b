/*
 * Draws a list row for one sample order, with a few fields replaced in each test, and reads back
 * its status text, progress ring, description, amounts and what a press does. The clock is fixed,
 * because the descriptions speak of today and tomorrow.
 */
import { startCore } from '@qv/core';
import { theme } from '@qv/design-system';
import { startHost } from '@qv/host-simulator/testing';
import { render, screen, userEvent } from '@testing-library/react-native';
import { processColor } from 'react-native';
import { type ListedOrder, OrderListItem, startOrderHistory } from '../index';

/**
 * Local time goes in and a UTC string comes out, so the hours in the expected texts hold in any
 * time zone.
 */
const at = (day: number, hour = 12, minute = 0) => new Date(2024, 2, day, hour, minute).toISOString();

// It is noon on 5 March 2024: day 6 reads as "Morgen", day 5 as "heute", and day 7 is written out
// as a date.
jest.useFakeTimers({ now: new Date(at(5)) });

beforeAll(() => {
  startCore();
  startOrderHistory();
});

const order: ListedOrder = {
  orderId: 7,
  orderDate: at(1),
  localeDateStr: '01.03.2024',
  status: 'SENT',
  orderType: 'DIRECT_DELIVERY',
  amount: 12.5,
  amountOpen: 0,
  currency: 'EUR',
};

function show(fields: Partial<ListedOrder> = {}) {
  const host = startHost();
  render(<OrderListItem order={{ ...order, ...fields }} />);
  return host;
}

const hidden = { includeHiddenElements: true };
/**
 * The drawn arcs hold processed colours, so the palette has to go through `processColor` before it
 * can serve as a key.
 */
const signs = new Map([
  [processColor(theme.palette.success.hex), '+'],
  [processColor(theme.palette.error.hex), '!'],
]);
/**
 * Writes one character for each arc, with `-` for a colour that is neither success nor error:
 * `++-` is two green arcs and an open one.
 */
const ring = () =>
  screen
    .getAllByTestId(/^arc/, hidden)
    .map(({ props }) => signs.get(props.stroke.payload) ?? '-')
    .join('');

// The same status reads differently by order type: `SENT_STORE` is on its way for a delivery, but
// already collected for a pickup. A parcel hint may change the text, as `DESTROYED` does here, or
// leave it alone, as `LOST` does.
test.each<[ListedOrder['orderType'], string, string | undefined, string | RegExp, string]>([
  ['EXPRESS_DELIVERY', 'SENT_STORE', undefined, 'Auf dem Weg zu Dir', '++-'],
  ['STORE_PICKUP', 'SENT_STORE', undefined, 'Wurde von Dir abgeholt', '++++'],
  ['STORE_PICKUP', 'DELIVERED', undefined, 'Auf dem Weg in Deinen Markt', '++--'],
  ['STORE_PICKUP', 'RETURN', undefined, 'Deine Bestellung wurde zurückgesendet', '++++'],
  ['STORE_PICKUP', 'CANCEL', undefined, /storniert/, '----'],
  ['EXPRESS_PICKUP', 'DELIVERED', 'DESTROYED', 'Deine Bestellung ist beschädigt', '!!-'],
  ['DIRECT_DELIVERY', 'SENT', 'LOST', 'Auf dem Weg zu Dir', '++-'],
  ['DIRECT_DELIVERY', 'IN_STORE', 'DELAYED', 'Unbekannt', '---'],
])('%s in %s with the hint %s reads "%s"', (orderType, status, parcelStatusHint, text, arcs) => {
  show({ orderType, status, parcelStatusHint });
  expect(screen.getByTestId('order-info-status')).toHaveTextContent(text);
  expect(ring()).toBe(arcs);
});

// Without an end time the delivery hint names only the day. An unknown hint or an unreadable date
// falls back to the day of the order.
test.each([
  ['ESTIMATED_EXPRESS_PICKUP', at(6, 14, 30), undefined, 'Morgen ab 14:30 Uhr abholbar'],
  ['ESTIMATED_EXPRESS_DELIVERY', at(5, 18), at(5, 20), 'Lieferung heute 18:00-20:00 Uhr'],
  ['ESTIMATED_EXPRESS_DELIVERY', at(5, 18), undefined, 'Voraussichtliche Lieferung heute'],
  ['ESTIMATED_EXPRESS_DELIVERY', at(7), undefined, 'Voraussichtliche Lieferung am Do., 07.03.'],
  ['FINISHED', at(5), undefined, / 05\.03\.2024/],
  ['SOON', at(5), undefined, 'Bestellt am 01.03.2024'],
  ['FINISHED', 'gestern', undefined, 'Bestellt am 01.03.2024'],
])('the hint %s for %s until %s reads "%s"', (orderStatusHint, date, untilDate, text) => {
  show({ fulfillmentTimeHint: { orderStatusHint, date, untilDate } });
  expect(screen.getByTestId('order-info-description')).toHaveTextContent(text);
});

test('an open amount has a sign, and a second currency a line', () => {
  show({ secondaryCurrency: 'BGN', amountSecondaryCurrency: 0 });
  expect(screen.queryByTestId(/warning-sign|secondary-currency/, hidden)).toBeNull();
  // One cent is enough for the sign. `screen` follows the latest render, so the row drawn before
  // doesn't disturb `getByRole`.
  show({ amountOpen: 0.01, secondaryCurrency: 'BGN', amountSecondaryCurrency: 24.45 });
  expect(screen.getByTestId('open-amount-warning-sign')).toHaveAccessibleName('Zahlung steht noch aus.');
  expect(screen.getByRole('link')).toHaveTextContent(/12,50 €24,45 лв\./);
});

test('an unknown status is reported once for each drawing, and a double press opens the order once', async () => {
  const unknown = { ...order, status: 'ORDERED' };
  const host = startHost();
  // The second drawing gets the same order object and must not report the status again.
  render(<OrderListItem order={unknown} />).rerender(<OrderListItem order={unknown} />);
  for (const _ of ['one', 'two']) await userEvent.press(screen.getByRole('link'));
  expect(host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => [type, keyword])).toEqual([
    ['orderhistory_unknown_status', '{"orderStatus":"ORDERED","orderType":"DIRECT_DELIVERY"}'],
    ['order_details', 'ORDERED'],
  ]);
  expect(host.front).toMatchObject({
    key: 'OrderHistoryDetails',
    title: 'Bestellung vom 01.03.2024',
    launchParameters: '{"orderId":7}',
  });
});
