import { TabBarBadge } from '@qv/core';
import { createSlice, isAnyOf, isFulfilled, type UnknownAction } from '@reduxjs/toolkit';
import { forgetCartAction, resetCartAction, setEntriesInCartAction, setEventSourceAction } from '../store/actions';
import type { Reaction } from '../store/state';
import { addToCartThunk, deleteCartEntryThunk, getCartThunk, updateCartEntryThunk } from '../store/thunks';
import { closeAllStreams, initializeSourceForGetCart } from './cart-event-stream';

/** Holds nothing: the badge is the host's, and streams are no data. */
export const cartEventsSlice = createSlice({ name: 'cart/events', initialState: {}, reducers: {} });

const isReset = isAnyOf(resetCartAction, forgetCartAction);
const isChanged = isFulfilled(addToCartThunk, updateCartEntryThunk, deleteCartEntryThunk);

/** How many articles the cart holds after an action, if the action tells. */
function getArticleCount(action: UnknownAction) {
  if (isReset(action)) return 0;
  if (isChanged(action)) return action.payload?.totalEntryCount;
  if (setEntriesInCartAction.match(action)) return typeof action.payload === 'number' ? action.payload : 0;
  if (getCartThunk.fulfilled.match(action))
    return (action.payload?.entries ?? []).reduce((sum, { quantity }) => sum + quantity, 0);
  return undefined;
}

export const updateBadge: Reaction = action => {
  const count = getArticleCount(action);
  if (count === undefined) return;
  if (count > 0) TabBarBadge.setCartBadge(count);
  else TabBarBadge.clearCartBadge();
};

export const followStream: Reaction = (action, store) => {
  if (forgetCartAction.match(action)) closeAllStreams();
  if (setEventSourceAction.match(action))
    initializeSourceForGetCart(action.payload, store).catch(error => console.warn('The cart has no stream', error));
};
