/*
 * Connects the cart's routes to the shopper's cart and turns that cart into an order. Apart from
 * the payment modes, which need only a country, each route goes through withCart, which finds the
 * cart or refuses. The handlers then translate the request into wishes, a card or a plain call,
 * and the cart itself does the work.
 */
import type { CartEntryRequest } from '@qv/cart';
import { createCarts } from './cart/carts';
import { createOrders, toPlacedOrder } from './orders/orders';
import { type Routes, refuse, type ServiceRequest } from './routes';
import type { Backend } from './services';

type Cart = ReturnType<ReturnType<typeof createCarts>>;

const everywhere = ['Credit card', 'Paypal', 'Wallet'];
const withCash = [...everywhere, 'Prepayment', 'Cash on Delivery'];
const paymentModes: Record<string, string[] | undefined> = {
  DE: [...everywhere, 'KlarnaV2', 'DirectDebit', 'PaybackPay', 'Prepayment'],
  AT: [...everywhere, 'KlarnaV2', 'Immediate transferV2'],
  IT: everywhere,
  MK: ['Credit card'],
  PL: [...everywhere, 'PayU', 'Cash on Delivery'],
};

/** The carts of Anna and Béla; `cart/examples.ts` says what can be tried with them. */
export function cartService({ use }: Backend): Routes {
  const cartOf = use(createCarts);
  const ordersOf = use(createOrders);

  // The customer is checked before a cart is looked up. A cart id is optional and the header's
  // goes before the query's, but one that belongs to somebody else is refused with 403.
  const withCart = (answer: (cart: Cart, request: ServiceRequest) => unknown) => (request: ServiceRequest) => {
    if (!request.customer) return refuse(401);
    const cart = cartOf(request);
    const namedId = request.headers.cartId || request.query.get('cartId');
    return namedId && !cart.owns(namedId) ? refuse(403) : answer(cart, request);
  };
  // The held quantity is known only inside the cart, so a function is passed instead of a number.
  // With 2 held and 3 requested, POST wishes for 5 and PUT for 3.
  const changeEntries = (getQuantity: (requested: number, held: number) => number) =>
    withCart((cart, { body }) =>
      cart.change(
        (body as CartEntryRequest[]).map(({ productId, requestedQuantity }) => [
          String(productId),
          held => getQuantity(requestedQuantity, held),
        ]),
      ),
    );

  const order = withCart((cart, request) => {
    // The lines must be read before cart.order() empties the basket.
    const lines = cart.getQuantities();
    if (!request.customer || lines.length === 0) return refuse(404);
    const orders = ordersOf(request);
    // One more than the highest former id: 7 and 9 lead to 10. The 0 makes the first order number
    // 1, as Math.max of nothing would be -Infinity.
    const orderId = Math.max(0, ...orders.map(former => Number(former.orderId))) + 1;
    orders.unshift(toPlacedOrder(orderId, lines, request.customer, request.locale.slice(-2)));
    return cart.order();
  });

  return {
    'GET /cart/cart': withCart(cart => [cart.get()].filter(Boolean)),
    'POST /cart/cart/entries': changeEntries((requested, held) => held + requested),
    'PUT /cart/cart/entries': changeEntries(requested => requested),
    'DELETE /cart/cart/entries': withCart((cart, { query }) =>
      cart.change((query.get('productIds')?.split(',') ?? []).map(productId => [productId, () => 0])),
    ),
    'PUT /cart/cart/loyaltyCard': withCart((cart, { query }) => cart.setCard(query.get('cardId') ?? '')),
    'DELETE /cart/cart/loyaltyCard': withCart(cart => cart.setCard(undefined)),
    'GET /cart/cart/validate': withCart(cart => cart.validate()),
    'GET /cart/cart/eventSource': withCart(cart => cart.connect()),
    'GET /cart/paymentmodes/:country': ({ params }: ServiceRequest) => paymentModes[params.country ?? ''] ?? withCash,
    'POST /checkout/order': order,
  };
}
