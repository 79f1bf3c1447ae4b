/*
 * Keeps two things outside the store in step with the cart's actions: the number on the tab bar
 * badge and the event streams. Both reactions look at an action and do nothing unless it concerns
 * them. The badge is worked out from the action and the cart's state, while streams are opened and
 * closed by the stream module.
 */
import { TabBarBadge } from '@qv/core';
import { createSlice, isAnyOf, isFulfilled, type UnknownAction } from '@reduxjs/toolkit';
import {
  calculatedCartMessageAction,
  forgetCartAction,
  resetCartAction,
  setEntriesInCartAction,
  setEventSourceAction,
} from '../store/actions';
import { isOvertaken } from '../store/order-of-answers';
import type { CartState, Reaction } from '../store/state';
import { addToCartThunk, deleteCartEntryThunk, getCartThunk, updateCartEntryThunk } from '../store/thunks';
import { closeAllStreams, initializeSourceForGetCart } from './cart-event-stream';

/** Holds nothing: the badge is the host's, and streams are no data. */
export const cartEventsSlice = createSlice({ name: 'cart/events', initialState: {}, reducers: {} });

const isReset = isAnyOf(resetCartAction, forgetCartAction);
const isChanged = isFulfilled(addToCartThunk, updateCartEntryThunk, deleteCartEntryThunk);
const isWhole = isAnyOf(getCartThunk.fulfilled, calculatedCartMessageAction);

/** How many articles the cart holds after an action, if the action tells. */
function getArticleCount(action: UnknownAction, cart: CartState) {
  if (isReset(action)) return 0;
  // Sums quantities, not lines: two lines with 2 and 3 articles give 5. No entries give 0.
  if (isWhole(action)) return (cart.entries ?? []).reduce((sum, { quantity }) => sum + quantity, 0);
  // An overtaken answer gives undefined, so that an older count can't replace a newer one.
  if (isChanged(action)) return isOvertaken(cart, action.payload?.cart) ? undefined : action.payload?.totalEntryCount;
  if (setEntriesInCartAction.match(action)) return typeof action.payload === 'number' ? action.payload : 0;
  return undefined;
}

export const updateBadge: Reaction = (action, { getState }) => {
  const count = getArticleCount(action, getState().cart);
  // Undefined leaves the badge as it is, whereas 0 goes on and clears it.
  if (count === undefined) return;
  if (count > 0) TabBarBadge.setCartBadge(count);
  else TabBarBadge.clearCartBadge();
};

export const followStream: Reaction = (action, store) => {
  if (forgetCartAction.match(action)) closeAllStreams();
  if (setEventSourceAction.match(action))
    initializeSourceForGetCart(action.payload, store).catch(error => console.warn('The cart has no stream', error));
};
