import type { OrderDocument } from '@qv/order-history';
import { type Customer, customers, stores } from '../../host/customers';
import { assortment } from '../../pictures';
import { getMoney } from '../products/prices';
import { refuse, type ServiceRequest } from '../routes';
import { type Backend, perShopper } from '../services';
import { type Moment, type OrderKind, orderKinds, orderStates, type SampleOrder, sampleOrders } from './examples';

const HOUR = 3_600_000;
// In euro cents.
const SHIPPING = 495;
const FREE_SHIPPING_FROM = 4900;
const PRICE_OF_A_FORMER_ARTICLE = 345;

/** The services write their times with a zone. */
export const toServiceTime = (time: number) => `${new Date(time + HOUR).toISOString().slice(0, 19)}+01:00`;

/**
 * Days count from today, and the hour is local to the machine. Date carries surplus days into the
 * next month: on 30 January, [3, 10] means 2 February, 10:00.
 */
function at([days, hour]: Moment) {
  const now = new Date();
  return toServiceTime(new Date(now.getFullYear(), now.getMonth(), now.getDate() + days, hour).getTime());
}

/**
 * An article missing from the assortment costs 345 cents, since an undefined price would turn the
 * whole sum into NaN.
 */
export const priceOf = (wob: number) =>
  assortment.find(article => article.wob === wob)?.price ?? PRICE_OF_A_FORMER_ARTICLE;

function getAmounts({ lines }: SampleOrder, kind: OrderKind, country: string) {
  const { code, second, fromEuroCents } = getMoney(country);
  // Converts the price of one piece before multiplying. Sums stay in hundredths of the country's
  // currency until the return divides them.
  const goods = lines.reduce((sum, [wob, quantity]) => sum + fromEuroCents(priceOf(wob)) * quantity, 0);
  // The limit is inclusive and counts goods without shipping. Where euro cents stay unchanged, two
  // pieces at 345 make 690, shipping adds 495, and totalPrice becomes 11.85.
  const isFree = kind === 'inStore' || goods >= fromEuroCents(FREE_SHIPPING_FROM);
  const total = goods + (isFree ? 0 : fromEuroCents(SHIPPING));
  const open = kind === 'unpaid' ? total : 0;
  return {
    currency: code,
    totalPrice: total / 100,
    openAmount: open / 100,
    ...(second && {
      secondaryCurrency: second.currency,
      exchangeRate: second.rate,
      totalPriceSecondaryCurrency: Math.round(total * second.rate) / 100,
      openAmountSecondaryCurrency: Math.round(open * second.rate) / 100,
    }),
  };
}

function toAddress({ name, address }: Customer, country: string) {
  // Takes the first two words of the name; a single word leaves lastName empty.
  const [firstName = '', lastName = ''] = name.split(' ');
  const { street = '', zip = '', city = '' } = address ?? {};
  return { firstName, lastName, street, zipCode: zip, city, country };
}

function toDocument(kind: OrderKind, sample: SampleOrder, customer: Customer, country: string): OrderDocument {
  // The sample's own fields win over those of its kind. hint and parcels are split off because
  // they need converting; the rest enters the document unchanged.
  const { hint, parcels, ...state } = { ...orderStates[kind], ...sample.own };
  const { orderId, hoursAgo, lines, partPayment, payment = state.orderPayment } = sample;
  const isBela = customer.id === customers.bela.id;
  const address = toAddress(customer, country);
  // The order of the spreads matters: state may override the defaults above it, while the amounts
  // and orderPayment come later and override state. The id sets the order time back by at most
  // 1799 seconds, so 4000 gives 4000 % 1800 = 400.
  return {
    orderId,
    // Not on the same minute as every other order.
    orderTimePlaced: toServiceTime(Date.now() - hoursAgo * HOUR - (orderId % 1800) * 1000),
    orderType: 'DIRECT_DELIVERY',
    shippingType: isBela ? 'HLG' : 'POS',
    billingAddress: address,
    shippingAddress: { ...address, suffix: isBela ? 'Hinterhaus, 2. Stock' : undefined },
    parcelListComplete: true,
    cancellationPossible: false,
    complaintPossible: false,
    invoiceAvailable: true,
    fiscalReceiptAvailable: country === 'RS' || country === 'BA',
    ...state,
    ...getAmounts(sample, kind, country),
    orderPayment: payment,
    payments: (partPayment ? [payment, partPayment] : [payment]).map(type => ({ type })),
    products: lines.map(([wob, quantity]) => ({ wob, quantity })),
    parcels: parcels.map((status, index) => {
      // The position keeps references within an order distinct: order 123 gets 0034012317 and
      // 0034012327.
      const reference = `00340${orderId}${index + 1}7`;
      return { status, reference, link: `https://www.paket.example/sendung/${reference}` };
    }),
    fulfillmentTimeHint: hint && { orderStatusHint: hint[0], date: at(hint[1]), untilDate: hint[2] && at(hint[2]) },
    ...(kind === 'inStore' && { storeId: stores[isBela ? 1 : 0].storeId }),
    ...(kind === 'unpaid' && {
      bankInfoDetails: {
        recipient: 'qv Drogerie GmbH',
        iban: 'DE36 0000 0000 0000 0000 00',
        bic: 'QVBKDEK1XXX',
        usagePurpose: `${orderId} ${address.lastName}`,
      },
    }),
  };
}

/** What the checkout makes of a cart's lines. */
export const toPlacedOrder = (orderId: number, lines: SampleOrder['lines'], customer: Customer, country: string) => ({
  ...toDocument('open', { orderId, hoursAgo: 0, lines }, customer, country),
  orderTimePlaced: toServiceTime(Date.now()),
});

/** The orders of a shopper, the newest first. Services share them with `use(createOrders)`, and change them in place. */
export const createOrders = () =>
  perShopper(({ customerId = '', locale }): OrderDocument[] => {
    const customer = Object.values(customers).find(({ id }) => id === customerId);
    const samples = sampleOrders[customerId];
    if (!customer || !samples) return [];
    // Sorts a copy, because sort would reorder the shared orderKinds. Fewer hours ago means newer.
    return [...orderKinds]
      .sort((one, other) => samples[one].hoursAgo - samples[other].hoursAgo)
      .map(kind => toDocument(kind, samples[kind], customer, locale.slice(-2)));
  });

/** Makes routes for the order that their path names, which must be the shopper's own. */
export const createOrderRoutes =
  ({ use }: Backend) =>
  (serve: (order: OrderDocument, body: unknown) => unknown) =>
  (request: ServiceRequest) => {
    // Path parameters are text, so the id is compared as a string. Another shopper's order is not
    // in this list and ends in a 404.
    const order = use(createOrders)(request).find(({ orderId }) => String(orderId) === request.params.orderId);
    return order ? serve(order, request.body) : refuse(404);
  };
