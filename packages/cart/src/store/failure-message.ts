/*
 * Turns failed cart requests into a temporary message for the customer. As a reaction it runs
 * after the reducers: it picks rejections of the listed thunks, drops silent and offline ones, and
 * derives the text from the payload. A payload without a text goes to the console only.
 */
import { Error as AppError, ErrorMessage, TemporaryOverlayStyle } from '@qv/core';
import { isRejected } from '@reduxjs/toolkit';
import { isOfflineError, MODULE_NAME } from '../service/perform';
import { t } from '../texts/translations';
import { isSilent } from './cart-thunk';
import { getPlainHintText } from './hint-text';
import type { CartRootState, Reaction } from './state';
import {
  addToCartThunk,
  deleteCartEntryThunk,
  getAdditionalCartDataThunk,
  getCartThunk,
  updateCartEntryThunk,
} from './thunks';

const hasFailed = isRejected(
  getCartThunk,
  getAdditionalCartDataThunk,
  addToCartThunk,
  updateCartEntryThunk,
  deleteCartEntryThunk,
);

function describe(failure: unknown, state: CartRootState) {
  if (failure instanceof AppError) return t('cart.technicalError.title');
  // Only the first problem of a list is told, and an empty list has no text.
  if (Array.isArray(failure) && failure[0]) return getPlainHintText(failure[0], state['cart/cartHints'].productNames);
  return undefined;
}

export const showFailure: Reaction = (action, { getState }) => {
  if (!hasFailed(action) || isSilent(action) || isOfflineError(action.payload)) return;
  // Without a line to show, the cart's page says itself that it couldn't be loaded.
  const hasLines = Boolean(getState().cart.entries?.length);
  // A failed load is told only if it has a payload and lines are held; failed changes skip this
  // test.
  if (getCartThunk.rejected.match(action) && !(action.payload && hasLines)) return;
  const message = describe(action.payload, getState());
  if (message) ErrorMessage.displayTemporary(MODULE_NAME, message, TemporaryOverlayStyle.Failure);
  else console.warn('catched error', action.payload);
};
