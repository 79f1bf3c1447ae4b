/*
 * Handles requests to cancel an order and to complain about one. A cancellation changes the order
 * itself, while complaints are kept beside it, as the quantities still open for each article. The
 * info for the complaint form and both kinds of complaint start from those quantities, so what was
 * complained about once isn't offered again.
 */
import type { ComplaintInfoDTO, ComplaintProductsRequestDTO, OrderDocument } from '@qv/order-history';
import { createOrderRoutes } from './orders/orders';
import { complete, refuse } from './routes';
import type { SampleService } from './services';

const PRODUCT_REASONS = ['10', '30', '50', '60', '140', '170', '70'];
const ORDER_REASONS = ['96', '80', '90', '70'];

type Line = ComplaintInfoDTO['products'][number];

/** Cancellations of orders, and complaints about them. */
export const orderRequestService: SampleService = ({ use }) => {
  const forOrder = use(createOrderRoutes);
  // An order without an entry has had no complaint yet, and its own products count. The key is the
  // order object itself, not its id.
  const afterComplaints = new WeakMap<OrderDocument, Line[]>();

  // Each piece can be complained about once.
  const getOpenLines = (order: OrderDocument): Line[] =>
    (afterComplaints.get(order) ?? (order.complaintPossible ? order.products : []))
      .map(({ wob, quantity = 0 }) => ({ wob, quantity }))
      .filter(({ quantity }) => quantity > 0);

  function cancel(order: OrderDocument, body: unknown) {
    // A cancelled order isn't cancellable any more, so repeating the request gives 409.
    if (!order.cancellationPossible) return refuse(409);
    if (!order.cancellationReasons?.includes((body as { reason: string }).reason)) return refuse(400);
    Object.assign(order, { status: 'CANCEL_PENDING', cancellationPossible: false, fulfillmentTimeHint: undefined });
    return complete(202);
  }

  const describe = (order: OrderDocument): ComplaintInfoDTO => ({
    orderId: order.orderId,
    reasons: PRODUCT_REASONS,
    reasonsEntireOrder: ORDER_REASONS,
    reimbursementTypes: ['REFUND', 'REPLACEMENTDELIVERY'],
    products: getOpenLines(order),
  });

  function complainAboutProducts(order: OrderDocument, body: unknown) {
    // These are fresh copies. A request refused halfway leaves the stored quantities as they were,
    // since they are saved after the loop.
    const lines = getOpenLines(order);
    for (const { wob, quantity, reason } of (body as ComplaintProductsRequestDTO).products) {
      const line = lines.find(line => String(line.wob) === wob);
      // Compares with what earlier lines of the same request have left: of 3 pieces, 2 and then 2
      // more are refused at the second line.
      if (!line || quantity > line.quantity || !PRODUCT_REASONS.includes(reason)) return refuse(400);
      line.quantity -= quantity;
    }
    afterComplaints.set(order, lines);
    return complete(202);
  }

  function complainAboutOrder(order: OrderDocument, body: unknown) {
    // Also the answer for an order that never allowed complaints, because it has no open lines
    // either.
    if (getOpenLines(order).length === 0) return refuse(409);
    if (!ORDER_REASONS.includes((body as { reason: string }).reason)) return refuse(400);
    // Stores an empty list and doesn't delete the entry, as a missing entry would open all
    // products again.
    afterComplaints.set(order, []);
    return complete(202);
  }

  return {
    'POST /orders/cancel/order/:orderId': forOrder(cancel),
    'GET /orders/v2/order/:orderId/complaintinfo': forOrder(describe),
    'POST /orders/v3/order/:orderId/complainproducts': forOrder(complainAboutProducts),
    'POST /orders/v3/order/:orderId/complainorder': forOrder(complainAboutOrder),
  };
};
