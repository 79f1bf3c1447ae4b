import { isFulfilled } from '@reduxjs/toolkit';
import type { Reaction } from '../store/state';
import { getCartThunk, removeLoyaltyCardThunk, setLoyaltyCardThunk } from '../store/thunks';

const EVENT_IS_OVERDUE_AFTER = 5000;

const isAccepted = isFulfilled(setLoyaltyCardThunk, removeLoyaltyCardThunk);

let overdue: ReturnType<typeof setTimeout> | undefined;

/** Only the stream tells of a changed card, and it can be dead unnoticed: a load then brings the card. */
export const catchUpOnCard: Reaction = (action, { dispatch, getState }) => {
  if (!isAccepted(action)) return;
  clearTimeout(overdue);
  overdue = setTimeout(() => {
    if (getState()['cart/loading'].isCardAwaited) void dispatch(getCartThunk({ isSilent: true }));
  }, EVENT_IS_OVERDUE_AFTER);
};
