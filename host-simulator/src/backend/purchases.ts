/*
 * Answers requests for a customer's purchase history and for single receipts. Receipts and orders
 * are first brought into one common shape, then merged, sorted from new to old and cut into pages.
 * The client asks for the next page with a point in time, not with a page number.
 */
import type { OrderDocument } from '@qv/order-history';
import type { PurchaseHistoryItem, PurchaseHistoryResponse } from '@qv/purchase-history';
import { createOrders } from './orders/orders';
import { createReceipts, type Receipt } from './purchases/receipts';
import { refuse, type ServiceRequest } from './routes';
import type { SampleService } from './services';

const fromReceipt = (receipt: Receipt): PurchaseHistoryItem => ({
  id: receipt.id,
  purchaseType: 'MARKET',
  dateTimePlaced: receipt.placedAt,
  currency: receipt.currency,
  totalAmount: receipt.totalAmount,
  secondaryCurrency: receipt.secondaryCurrency,
  totalAmountSecondaryCurrency: receipt.totalAmountSecondaryCurrency,
  exchangeRate: receipt.exchangeRate,
  ebonData: { followUpOrder: receipt.followUpOrder },
});

/**
 * The order number becomes text because receipts and orders share one id field.
 */
const fromOrder = (order: OrderDocument): PurchaseHistoryItem => ({
  id: String(order.orderId),
  purchaseType: 'ONLINE',
  dateTimePlaced: order.orderTimePlaced,
  currency: order.currency,
  totalAmount: order.totalPrice,
  secondaryCurrency: order.secondaryCurrency,
  totalAmountSecondaryCurrency: order.totalPriceSecondaryCurrency,
  exchangeRate: order.exchangeRate,
  orderData: {
    orderType: order.orderType,
    shippingType: order.shippingType,
    deliveryState: order.status,
    openAmount: order.openAmount,
    openAmountSecondaryCurrency: order.openAmountSecondaryCurrency,
    parcelStatusHint: order.parcelStatusHint,
    fulfillmentTimeHint: order.fulfillmentTimeHint,
  },
});

/**
 * Times are compared as milliseconds, not as text, so different offsets do no harm. A time that
 * cannot be parsed gives NaN, which fails the comparison in the list and leaves the purchase out.
 */
const timeOf = ({ dateTimePlaced }: PurchaseHistoryItem) => Date.parse(dateTimePlaced);

/** The list that mixes receipts and orders, and the receipts themselves. */
export const purchaseServices: SampleService = ({ use }) => {
  // Both sources are set up once per service and then asked anew with each request.
  const ordersOf = use(createOrders);
  const receiptsOf = use(createReceipts);

  function list(request: ServiceRequest) {
    const cursor = request.query.get('untilDateTimePlaced');
    // Without a cursor everything counts as older, which gives the first page. An empty or
    // unreadable one becomes NaN and is refused with 400.
    const until = cursor === null ? Number.POSITIVE_INFINITY : Date.parse(cursor);
    if (Number.isNaN(until)) return refuse(400);
    const size = Number(request.query.get('size'));
    // Keeps all matches, not just one page, because the answer also tells whether more follow.
    const older = [...receiptsOf(request).map(fromReceipt), ...ordersOf(request).map(fromOrder)]
      .filter(purchase => timeOf(purchase) < until)
      .sort((one, other) => timeOf(other) - timeOf(one));
    // With five older purchases, size 2 returns the two newest and reports more; size 5 returns
    // all and reports none.
    return {
      purchaseHistoryItems: older.slice(0, size),
      hasMoreElements: older.length > size,
      ebonSurveyLink: 'https://www.qv.example/umfrage/markt',
      orderHistorySurveyLink: 'https://www.qv.example/umfrage/bestellung',
    } satisfies PurchaseHistoryResponse;
  }

  // The second route finds receipts only; the id of an order leads to 404 unless a receipt has the
  // same one.
  return {
    'GET /purchases/v1/purchasehistory': list,
    'GET /receipts/api/customer/ebons/:id': (request: ServiceRequest) =>
      receiptsOf(request).find(({ id }) => id === request.params.id) ?? refuse(404),
  };
};
