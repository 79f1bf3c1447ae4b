/*
 * Serves the order history: a paged list of short entries, and the whole document of a single
 * order. Both come from the shared order store, which the checkout and the cancellations use as
 * well. The list keeps the order of the store and doesn't sort.
 */
import type { OrderDocument, OrderListEntry } from '@qv/order-history';
import { createOrderRoutes, createOrders } from './orders/orders';
import type { ServiceRequest } from './routes';
import type { SampleService } from './services';

/**
 * Leaves out the products, parcels and reasons, which come with the single order. The status goes
 * by the name deliverState here.
 */
const toListEntry = (order: OrderDocument): OrderListEntry => ({
  orderId: order.orderId,
  orderTimePlaced: order.orderTimePlaced,
  deliverState: order.status,
  orderType: order.orderType,
  shippingType: order.shippingType,
  parcelStatusHint: order.parcelStatusHint,
  fulfillmentTimeHint: order.fulfillmentTimeHint,
  currency: order.currency,
  totalPrice: order.totalPrice,
  openAmount: order.openAmount,
  secondaryCurrency: order.secondaryCurrency,
  exchangeRate: order.exchangeRate,
  totalPriceSecondaryCurrency: order.totalPriceSecondaryCurrency,
  openAmountSecondaryCurrency: order.openAmountSecondaryCurrency,
});

/** The customer's online orders. */
export const orderService: SampleService = ({ use }) => {
  const ordersOf = use(createOrders);
  const forOrder = use(createOrderRoutes);

  function list(request: ServiceRequest) {
    const size = Number(request.query.get('size'));
    // Pages count from 0: page 1 with a size of 5 covers the sixth to the tenth order. A page past
    // the end has empty content and is no error.
    const first = Number(request.query.get('page')) * size;
    return {
      orderListItems: {
        content: ordersOf(request)
          .slice(first, first + size)
          .map(toListEntry),
      },
      surveyLink: 'https://www.qv.example/umfrage/bestellung',
    };
  }

  // The single order is passed on unchanged, so every field of the stored document reaches the
  // app.
  return {
    'GET /orders/v8/orderhistory': list,
    'GET /orders/v8/order/:orderId': forOrder(order => order),
  };
};
