/*
 * Checks how list entries and full documents of the order service become the app's records. Two
 * valid fixtures are spread into the cases and overridden only in the fields under test, so a
 * failure points at those fields. A bad entry may cost a list one record, while a document without
 * a required part has to throw.
 */
import { expectConsoleError } from '@qv/host-simulator/testing';
import { convertToOrderDetails, convertToOrderInfo, convertToOrderList } from './convert';
import type { OrderDocument, OrderListEntry } from './documents';

const entry: OrderListEntry = {
  orderId: 7,
  orderTimePlaced: '2024-03-05T12:00:00+01:00',
  deliverState: 'SENT',
  orderType: 'STORE_PICKUP',
  totalPrice: 12.5,
  openAmount: 0,
  currency: 'EUR',
};
const address = { firstName: 'Anna', lastName: 'Lindner', street: 'Gartenweg 12', zipCode: '76135', city: 'Karlsruhe' };
/**
 * The spread brings along `deliverState: 'SENT'`, which differs from `status` on purpose of the
 * check below: details have to read DELIVERED.
 */
const document: OrderDocument = {
  ...entry,
  status: 'DELIVERED',
  orderPayment: 'NAC',
  payments: [],
  parcels: [],
  products: [],
  billingAddress: address,
  parcelListComplete: true,
  cancellationPossible: false,
  complaintPossible: false,
};

// A rate of 0 has to survive as the text '0' instead of counting as missing. The hint SOON is no
// known key and gives no hint, whatever its date; for a known key the date is rewritten in UTC, so
// 10:00+01:00 becomes 09:00Z, and an empty `untilDate` goes.
test.each<[Partial<OrderListEntry>, object]>([
  [{ deliverState: 'OPEN_HOLD' }, { status: 'OPEN' }],
  [{ deliverState: 'PARTRETURN' }, { status: 'PART_RETURN' }],
  [
    { shippingType: 'XYZ', parcelStatusHint: 'LOST' },
    { shippingType: 'UNKNOWN', parcelStatusHint: undefined },
  ],
  [{ exchangeRate: 0 }, { exchangeRate: '0', localeDateStr: '05.03.2024' }],
  [{ orderTimePlaced: 'gestern' }, { localeDateStr: 'gestern' }],
  [{ fulfillmentTimeHint: { orderStatusHint: 'SOON', date: '?' } }, { fulfillmentTimeHint: undefined }],
  [
    { fulfillmentTimeHint: { orderStatusHint: 'FINISHED', date: '2024-03-05T10:00:00+01:00', untilDate: '' } },
    { fulfillmentTimeHint: { orderStatusHint: 'FINISHED', date: '2024-03-05T09:00:00.000Z' } },
  ],
])('%j becomes %j', (fields, record) => {
  expect(convertToOrderInfo({ ...entry, ...fields })).toEqual(expect.objectContaining(record));
});

test('codes that the app does not know fall back, and are logged', () => {
  for (const line of ['Unknown order status LOST', 'Unknown order type', 'Unknown payment type BTC'])
    expectConsoleError(line);
  expect(
    convertToOrderDetails({ ...document, status: 'LOST', orderType: undefined, payments: [{ type: 'BTC' }] }),
  ).toMatchObject({
    status: 'UNKNOWN',
    orderType: 'DIRECT_DELIVERY',
    payments: [{ type: 'UNK' }],
  });
});

test('an entry with an unreadable hint costs only that entry', () => {
  // FINISHED is a known key, so its date does get read, and "bald" makes the conversion of order 8
  // throw.
  const broken = { ...entry, orderId: 8, fulfillmentTimeHint: { orderStatusHint: 'FINISHED', date: 'bald' } };
  expect(convertToOrderList([entry, broken, { ...entry, orderId: 9 }]).map(({ orderId }) => orderId)).toEqual([7, 9]);
});

test('parcels are tidied, and what a document may leave out is filled in', () => {
  // `toStrictEqual` also tells a missing key from an undefined one: a blank or absent link must
  // leave no `link` key at all.
  const parcels = [{ status: 'LOST', reference: ' 0034 ', link: '  ' }, { reference: 340434 }];
  const order = convertToOrderDetails({ ...document, parcels });
  expect(order.parcels).toStrictEqual([
    { status: 'UNKNOWN', reference: '0034' },
    { status: 'UNKNOWN', reference: '340434' },
  ]);
  expect(order).toMatchObject({
    status: 'DELIVERED',
    billingAddress: { streetWithNumber: 'Gartenweg 12', postalCode: '76135', suffix: '' },
    deliveryAddress: undefined,
    cancellationReasons: [],
    fiscalReceiptAvailable: false,
  });
});

test.each(['payments', 'parcels', 'products', 'billingAddress'])('a document without %s is no order', field => {
  expect(() => convertToOrderDetails({ ...document, [field]: undefined })).toThrow();
});
