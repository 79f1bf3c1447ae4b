/*
 * Assembles the cart's Redux store from five slices and two middlewares placed after the toolkit's
 * defaults. An action first meets dropOutdatedAnswers, which can stop it; what passes goes on to
 * the reducers, and then runReactions hands it to the reactions in list order. These therefore
 * read a state that already contains the action, and may dispatch further ones.
 */
import { subscribeSession } from '@qv/core';
import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { cartEventsSlice, followStream, updateBadge } from '../events/events-slice';
import { catchUpOnCard } from '../events/missed-card';
import { changeCartOwner } from '../service/cart-owner';
import { cartTrackingSlice, trackChange } from '../tracking/tracking-slice';
import { forgetCartAction } from './actions';
import { cartSlice } from './cart-slice';
import { dropOutdatedAnswers } from './cart-thunk';
import { showFailure } from './failure-message';
import { cartHintsSlice } from './hints-slice';
import { cartLoadingSlice } from './loading-slice';
import type { CartDispatch, CartRootState, Reaction } from './state';
import { removeUnknownArticle } from './unknown-articles';

const endOwnership: Reaction = action => {
  // The reducers have handled the action by now. Being first in the list, this changes the owner
  // before the other reactions run.
  if (forgetCartAction.match(action)) changeCartOwner();
};

const runReactions =
  (reactions: readonly Reaction[]): Middleware<object, CartRootState, CartDispatch> =>
  store =>
  next =>
  action => {
    const result = next(action);
    for (const react of reactions) {
      // Each call has its own guard, so a reaction that throws neither stops those after it nor
      // reaches the caller of dispatch.
      try {
        react(action as UnknownAction, store);
      } catch (error) {
        console.warn('A reaction to a change of the cart failed', error);
      }
    }
    return result;
  };

export function createCartStore() {
  const store = configureStore({
    reducer: {
      cart: cartSlice.reducer,
      'cart/events': cartEventsSlice.reducer,
      'cart/tracking': cartTrackingSlice.reducer,
      'cart/loading': cartLoadingSlice.reducer,
      'cart/cartHints': cartHintsSlice.reducer,
    },
    // Rejections carry errors, and the state is frozen anyway.
    middleware: getDefault =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(
        dropOutdatedAnswers(),
        runReactions([
          endOwnership,
          followStream,
          catchUpOnCard,
          removeUnknownArticle,
          updateBadge,
          showFailure,
          trackChange,
        ]),
      ),
    devTools: false,
  });
  subscribeSession(() => store.dispatch(forgetCartAction()));
  return store;
}
