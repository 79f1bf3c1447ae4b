/*
 * Listens to the outcome of the cart's thunks and passes it on to the tracking functions. Products
 * come from the argument a thunk was called with, while the cart id and the quantity that really
 * changed come from its result. The slice adds no state or reducers; the work happens in the
 * exported reaction, which matches an action against one thunk after another.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { CartModificationResult } from '../service/records';
import type { Reaction } from '../store/state';
import {
  type Addition,
  addToCartThunk,
  deleteCartEntryThunk,
  removeLoyaltyCardThunk,
  setLoyaltyCardThunk,
  updateCartEntryThunk,
} from '../store/thunks';
import {
  trackAddMultipleToCart,
  trackAddMultipleToCartFailed,
  trackAddPaybackCard,
  trackAddToCart,
  trackMultipleToCartButton,
  trackMultipleToCartButtonFailed,
  trackRemoveCartEntry,
  trackRemovePaybackCard,
  trackUpdateQuantity,
} from './track';

/** Holds nothing: what it hears goes to the trackers. */
export const cartTrackingSlice = createSlice({ name: 'cart/tracking', initialState: {}, reducers: {} });

/**
 * Reads the first modification alone, which suits thunks that concern one entry. Both values are
 * undefined when there is no result.
 */
const summarize = (result: CartModificationResult | undefined) => ({
  cartId: result?.cart?.cartId,
  change: result?.cartEntryModifications?.[0]?.quantityChange,
});

function trackAddition({ data, products, context }: Addition, result: CartModificationResult | undefined) {
  if (!result) return;
  const { cartId, change } = summarize(result);
  // The number of requested entries decides, not the number of known products. With several
  // entries the single change would not describe them all, so it is left out here.
  if (data.length > 1) {
    trackAddMultipleToCart(products, cartId);
    trackMultipleToCartButton(context?.position);
  } else if (result.cart && change !== undefined) {
    trackAddToCart(products[0], cartId, change);
  }
}

/**
 * A rejected addition brings no cart, so the cart id falls back to the empty default.
 */
function trackFailedAddition({ data, products, context }: Addition) {
  trackAddMultipleToCartFailed(products);
  if (data.length > 1) trackMultipleToCartButtonFailed(context?.position);
}

export const trackChange: Reaction = action => {
  if (addToCartThunk.fulfilled.match(action)) trackAddition(action.meta.arg, action.payload);
  if (addToCartThunk.rejected.match(action)) trackFailedAddition(action.meta.arg);
  if (updateCartEntryThunk.fulfilled.match(action)) {
    const { cartId, change } = summarize(action.payload);
    if (change !== undefined) trackUpdateQuantity(action.meta.arg.products[0]?.productInfo, change, cartId);
  }
  if (deleteCartEntryThunk.fulfilled.match(action)) {
    const { cartId, change } = summarize(action.payload);
    // A removal lowers the quantity, so a change of -3 is reported as 3 removed.
    if (change !== undefined) trackRemoveCartEntry(action.meta.arg.product?.productInfo, cartId, -change);
  }
  if (setLoyaltyCardThunk.fulfilled.match(action)) trackAddPaybackCard();
  if (removeLoyaltyCardThunk.fulfilled.match(action)) trackRemovePaybackCard();
};
