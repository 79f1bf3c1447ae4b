import { Error as AppError, isAnswerLost } from '@qv/core';
import { isRejected, type UnknownAction } from '@reduxjs/toolkit';
import { isOfflineError } from '../service/perform';
import { isSilent } from './cart-thunk';
import type { Reaction } from './state';
import { addToCartThunk, deleteCartEntryThunk, getCartThunk } from './thunks';

const hasFailed = isRejected(addToCartThunk, deleteCartEntryThunk);

/** The service may have made an addition or a removal whose answer is lost. */
export const isLostChange = (action: UnknownAction) =>
  hasFailed(action) &&
  !isSilent(action) &&
  action.payload instanceof AppError &&
  !isOfflineError(action.payload) &&
  isAnswerLost(action.payload);

/** Only the cart can tell. */
export const askAfterLoss: Reaction = (action, { dispatch }) => {
  if (isLostChange(action)) void dispatch(getCartThunk({ isSilent: true }));
};
