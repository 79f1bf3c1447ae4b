import type { Reducer } from '@qv/core';

// The product page's stepper and its button stand apart, and meet in this slice of the app's store.

export const reducerName = 'cart-quantity';
export const UPDATE_QUANTITY_FOR_WOB = 'cart/quantity/UPDATE_QUANTITY_FOR_WOB';

interface ChosenQuantities {
  /** By article number. */
  quantity: Record<string, number | undefined>;
}

export const cartQuantityReducer: Reducer<ChosenQuantities> = (state = { quantity: {} }, { type, wob, quantity }) =>
  type === UPDATE_QUANTITY_FOR_WOB ? { quantity: { ...state.quantity, [String(wob)]: Number(quantity) } } : state;

export const getChosenQuantity = (state: { [reducerName]?: ChosenQuantities } | undefined, wob: number) =>
  state?.[reducerName]?.quantity[wob] || 1;
