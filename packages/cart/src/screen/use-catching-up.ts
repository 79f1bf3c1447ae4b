import { mayHeal, useAskAgain } from '@qv/core';
import { lacksCalculation, lacksProduct } from '../store/order-of-answers';
import { useCartDispatch, useCartSelector } from '../store/provider';
import type { CartRootState } from '../store/state';
import { getCartThunk } from '../store/thunks';

/** The last load has failed, or something of what the cart shows is still to come. */
function isSomethingMissing({ cart, 'cart/loading': { failure } }: CartRootState) {
  if (failure) return mayHeal(failure);
  const { entries = [], completeUpTo, doubt } = cart;
  const isUntold = completeUpTo === undefined || doubt !== undefined;
  return isUntold || (entries.length > 0 && (lacksCalculation(cart) || lacksProduct(cart)));
}

/** Not only loads fail: the stream that brings the amounts after a change can be dead unnoticed. */
export function useCatchingUp(isLoggedIn = false) {
  const dispatch = useCartDispatch();
  const isMissing = useCartSelector(isSomethingMissing);
  // Each change is a question of its own: with a dead stream, each would else wait twice as long as the one before.
  const question = useCartSelector(({ cart }) => cart.doubt ?? `cart ${cart.lastModified}`);
  useAskAgain(isLoggedIn && isMissing, () => dispatch(getCartThunk({ isSilent: true, mayJoin: true })), question);
}
