import { createAsyncThunk, isAsyncThunkAction, isPending, type Middleware } from '@reduxjs/toolkit';
import { rememberCartOwner } from '../service/cart-owner';
import type { CartAccess, CartDispatch, CartRootState } from './state';

/** A way to dispatch that goes dead when the cart changes hands. */
export function forThisOwner({ dispatch, getState }: CartAccess): CartAccess {
  const stillTheirs = rememberCartOwner();
  const dispatchIfTheirs = (action: Parameters<CartDispatch>[0]) => (stillTheirs() ? dispatch(action) : undefined);
  return { getState, dispatch: dispatchIfTheirs as CartDispatch };
}

/** An asynchronous action whose rejection carries its failure unchanged. */
export const createCartThunk = <Result, Argument = void>(
  type: string,
  run: (argument: Argument, store: CartAccess) => Promise<Result>,
) =>
  createAsyncThunk<Result, Argument, { state: CartRootState; rejectValue: unknown }>(type, async (argument, api) => {
    try {
      return await run(argument, forThisOwner(api));
    } catch (failure) {
      return api.rejectWithValue(failure);
    }
  });

/** The end of an action that began for a former customer or country reaches no slice, no badge and no message. */
export function dropOutdatedAnswers(): Middleware {
  const running = new Map<string, () => boolean>();
  return () => next => action => {
    if (!isAsyncThunkAction(action)) return next(action);
    const { requestId } = action.meta;
    if (isPending(action)) {
      running.set(requestId, rememberCartOwner());
      return next(action);
    }
    const isOutdated = running.get(requestId)?.() === false;
    running.delete(requestId);
    return isOutdated ? action : next(action);
  };
}
