import type { ServerCart } from '../service/records';
import type { CartRootState, CartState } from './state';

// Answers and events arrive in any order; the service's `lastModified` tells which is the newer.

export const isAfter = (time?: string, other?: string) => time !== undefined && other !== undefined && time > other;

/** A whole cart that came sooner has the change, and later ones: merging it would bring old lines and amounts back. */
export const isOvertaken = (state: CartState, cart?: ServerCart) => isAfter(state.completeUpTo, cart?.lastModified);

/** The time of the state after a change, which no older whole cart may undo. */
export const getTimeAfterChange = ({ lastModified }: CartState, cart: ServerCart) =>
  isAfter(cart.lastModified, lastModified) ? cart.lastModified : lastModified;

/** What happened while a load was under way, and `lastModified` can't tell. */
export function isLoadOvertaken(loaded: ServerCart | undefined, before: CartState, now: CartState) {
  // The loaded cart has been ordered, or there was none and an addition has begun one.
  if (before.cartId === loaded?.cartId && now.cartId !== loaded?.cartId) return true;
  if (now.doubt && now.doubt !== before.doubt) return true;
  // The calculation that the loaded cart waits for has come, and won't come again.
  const hasBeenCalculated = now.calculationState === 'CALCULATED' && now.totals !== before.totals;
  return hasBeenCalculated && loaded?.calculationState === 'PENDING' && loaded.lastModified === now.completeUpTo;
}

/** The held amounts, if there are any, are not those of the held lines. */
export const lacksCalculation = ({ calculationState, doubt, lastModified, completeUpTo }: CartState) =>
  calculationState !== 'CALCULATED' || doubt !== undefined || isAfter(lastModified, completeUpTo);

/** Until its product is known, a line isn't drawn. */
export const lacksProduct = ({ entries = [] }: CartState) => entries.some(({ productInfo }) => !productInfo);

/** What the cart shows may not be what the customer would order now. */
export const isUnsettled = ({ cart, 'cart/loading': { changes } }: CartRootState) =>
  changes > 0 || lacksCalculation(cart) || lacksProduct(cart);
