/*
 * Loads the cart when a change was accepted but no calculation has followed within five seconds.
 * Each such change starts the wait anew, and forgetting the cart ends it. The one timer is shared
 * by the whole module.
 */
import { isOnline } from '@qv/core';
import { isFulfilled } from '@reduxjs/toolkit';
import { forgetCartAction } from '../store/actions';
import { forThisOwner } from '../store/cart-thunk';
import { lacksCalculation } from '../store/order-of-answers';
import type { Reaction } from '../store/state';
import { addToCartThunk, deleteCartEntryThunk, getCartThunk, updateCartEntryThunk } from '../store/thunks';

const CALCULATION_IS_OVERDUE_AFTER = 5000;

const isLineChanged = isFulfilled(updateCartEntryThunk, deleteCartEntryThunk);
let overdue: ReturnType<typeof setTimeout> | undefined;

/** A stream can be dead unnoticed, as after a change of network: a load then replaces the former amount to pay. */
export const catchUpOnCalculation: Reaction = (action, access) => {
  if (forgetCartAction.match(action)) clearTimeout(overdue);
  const isAddedInCart = addToCartThunk.fulfilled.match(action) && action.meta.arg.shouldRecalculate;
  if (!isAddedInCart && !isLineChanged(action)) return;

  const { dispatch, getState } = forThisOwner(access);
  clearTimeout(overdue);
  overdue = setTimeout(async () => {
    // The state is read when the timer fires, not when it is set, so a calculation that came in
    // the meantime makes the load needless.
    if (lacksCalculation(getState().cart) && (await isOnline())) void dispatch(getCartThunk());
  }, CALCULATION_IS_OVERDUE_AFTER);
};
