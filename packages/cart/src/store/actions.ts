import { createAction } from '@reduxjs/toolkit';
import type { CartModificationResult, ServerCart } from '../service/records';

export const resetCartAction = createAction('cart/resetCartAction');
/** Another customer or country: resets all slices, closes the streams and drops the answers that are under way. */
export const forgetCartAction = createAction('cart/forgetCartAction');
/** Takes over the quantities and prices that the validation before the checkout has changed. */
export const updateCartEntryAction = createAction<ServerCart>('cart/updateCartEntryAction');

/** A change may have arrived that no answer tells of. */
export const doubtCartAction = createAction('cart/doubtCartAction');

export const addCartHint = createAction<ServerCart>('cart/cartHints/addCartHint');
export const resetCartHints = createAction('cart/cartHints/resetCartHints');

/** Opens a stream of events for the cart with this id. */
export const setEventSourceAction = createAction<string>('cart/events/setEventSourceAction');
export const setEntriesInCartAction = createAction<unknown>('cart/events/setEntriesInCartAction');

// What the stream reports.
export const addToCartAction = createAction<CartModificationResult>('cart/addToCartAction');
export const quantityChangeMessageAction = createAction<CartModificationResult>('cart/quantityChangeMessageAction');
export const quantityCorrectionMessageAction = createAction<CartModificationResult>(
  'cart/quantityCorrectionMessageAction',
);
export const calculatedCartMessageAction = createAction<ServerCart>('cart/calculatedCartMessageAction');
export const setLoyaltyCardMessageAction = createAction<{ cart?: ServerCart }>('cart/setLoyaltyCardMessageAction');
