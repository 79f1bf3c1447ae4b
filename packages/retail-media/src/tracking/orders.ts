/*
 * Turns a finished purchase into an order and posts it to the service of the current country. The
 * order is created first, because that step waits for the customer's token, and is then sent to
 * the path for guests or for customers.
 */
import { getCountryUrl } from '../service/config';
import { fetchGlobally } from '../service/requests';
import { TokenUtils } from '../service/tokens';

export const SESSION_TOKEN_TYPE = 'retail-media-session-id';

export interface PurchaseConversion {
  orderId: string;
  cart: { items: readonly { productId: string; quantity?: number; unitPrice?: number }[] };
  /** "GUEST_USER" for a guest's checkout. */
  checkoutUserType?: string;
}

export interface RetailMediaOrder {
  customerId: string;
  sessionId?: string;
  orderDate: string;
  id: string;
  orderItems: {
    gtin: string;
    quantity?: number;
    regularUnitPrice?: string;
    totalOrderItemPriceAfterDiscounts?: string;
  }[];
}

export async function createOrder({ orderId, cart }: PurchaseConversion): Promise<RetailMediaOrder> {
  // Taken before the wait for the token, so that the wait doesn't move the order's date.
  const orderDate = new Date().toISOString();
  const customerId = await TokenUtils.getPersonalizedToken();
  // This gives undefined, which is passed on as the session, and JSON.stringify then leaves the
  // field out.
  const sessionToken = TokenUtils.getRandomizedToken({ tokenId: SESSION_TOKEN_TYPE, createIfMissing: false });
  // Prices are sent as text: 2 pieces at 2.5 give a total of "5". A missing or zero price or
  // quantity gives no total.
  return {
    customerId,
    sessionId: sessionToken === '' ? customerId : sessionToken,
    orderDate,
    id: `online_${orderId}`,
    orderItems: cart.items.map(({ productId, quantity, unitPrice }) => ({
      gtin: productId,
      quantity,
      regularUnitPrice: unitPrice?.toString(),
      totalOrderItemPriceAfterDiscounts: unitPrice && quantity ? String(unitPrice * quantity) : undefined,
    })),
  };
}

/**
 * A failed request is swallowed and the answer's status is not read, so the caller carries on
 * either way.
 */
export async function trackRetailMediaOrder({ order, type }: { order: RetailMediaOrder; type?: string }) {
  await fetchGlobally(`${getCountryUrl()}/${type === 'GUEST_USER' ? 'guest-orders' : 'orders'}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(order),
  }).catch(() => {});
}
