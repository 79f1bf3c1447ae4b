import { withTimeout } from '@qv/core';
import { createAsyncThunk, isAsyncThunkAction, isPending, type Middleware } from '@reduxjs/toolkit';
import { rememberCartOwner } from '../service/cart-owner';
import { createCartError } from '../service/perform';
import type { CartAccess, CartDispatch, CartRootState } from './state';

/** The host can forget a request. Nothing that waits for the end of one, such as the way to the checkout, waits longer. */
export const LONGEST_REQUEST = 60_000;

/** A way to dispatch that goes dead when the cart changes hands. */
export function forThisOwner({ dispatch, getState }: CartAccess): CartAccess {
  const stillTheirs = rememberCartOwner();
  const dispatchIfTheirs = (action: Parameters<CartDispatch>[0]) => (stillTheirs() ? dispatch(action) : undefined);
  return { getState, dispatch: dispatchIfTheirs as CartDispatch };
}

/** What the app does by itself: its failure isn't told, and no warning goes for it. */
export interface Unasked {
  isSilent?: boolean;
}
export const isSilent = ({ meta }: { meta: { arg: unknown } }) => (meta.arg as Unasked | undefined)?.isSilent === true;

/** An asynchronous action whose rejection carries its failure unchanged. It doesn't even begin unless it is needed. */
export const createCartThunk = <Result, Argument = void>(
  type: string,
  run: (argument: Argument, store: CartAccess) => Promise<Result>,
  isNeeded: (state: CartRootState, argument: Argument) => boolean = () => true,
) =>
  createAsyncThunk<Result, Argument, { state: CartRootState; rejectValue: unknown }>(
    type,
    async (argument, api) => {
      try {
        return await withTimeout(run(argument, forThisOwner(api)), LONGEST_REQUEST, createCartError);
      } catch (failure) {
        return api.rejectWithValue(failure);
      }
    },
    { condition: (argument, { getState }) => isNeeded(getState(), argument) },
  );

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
