import { isAnyOf, isFulfilled, isPending } from '@reduxjs/toolkit';
import { forgetCartAction, setLoyaltyCardMessageAction } from '../store/actions';
import type { Reaction } from '../store/state';
import { getCartThunk, removeLoyaltyCardThunk, setLoyaltyCardThunk } from '../store/thunks';

const EVENT_IS_OVERDUE_AFTER = 5000;

const isPressed = isPending(setLoyaltyCardThunk, removeLoyaltyCardThunk);
const isAccepted = isFulfilled(setLoyaltyCardThunk, removeLoyaltyCardThunk);
const isSettled = isAnyOf(setLoyaltyCardMessageAction, forgetCartAction);

let isAwaited = false;
let overdue: ReturnType<typeof setTimeout> | undefined;

/** Only the stream tells of a changed card, and it can be dead unnoticed: a load then brings the card. */
export const catchUpOnCard: Reaction = (action, { dispatch }) => {
  if (isPressed(action)) isAwaited = true;
  if (isSettled(action)) isAwaited = false;
  if (!isAccepted(action)) return;

  clearTimeout(overdue);
  overdue = setTimeout(() => {
    if (isAwaited) void dispatch(getCartThunk({ isSilent: true }));
  }, EVENT_IS_OVERDUE_AFTER);
};
