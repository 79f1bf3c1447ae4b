/*
 * Checks that the checkout turns the cart into exactly one order at the top of the customer's
 * list.
 */
import { customers, startHost } from '../testing';
import { createOrders } from './orders/orders';

test('what a customer orders at the checkout becomes their newest order, once', async () => {
  const host = startHost({ customer: customers.anna });
  // Fetched before the checkout and read after it, so the test also needs new orders to be put
  // into this same array.
  const orders = host.use(createOrders)({ customerId: customers.anna.id, locale: 'de-DE' });
  const before = orders.length;

  await host.post('/checkout/order');
  await expect(host.post('/checkout/order')).rejects.toMatchObject({ code: '404' });

  // Counting distinct ids shows both that the second, refused request added nothing and that the
  // new id isn't taken.
  expect(new Set(orders.map(({ orderId }) => orderId)).size).toBe(before + 1);
  expect(orders[0]).toMatchObject({
    status: 'OPEN',
    totalPrice: 15.6,
    products: expect.arrayContaining([{ wob: 649007, quantity: 2 }]),
  });
});
