import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { CartErrorItem, ServerCart } from '../service/records';

export interface CartState extends ServerCart {
  /** The `lastModified` of the last whole cart: whatever was changed before is in the state already. */
  completeUpTo?: string;
}

export interface CartLoadingState {
  entryListLoading: boolean;
  /** The last load has failed, and the service hasn't told what the cart holds since. */
  hasFailed: boolean;
  /** The GTINs of the lines that are being changed or removed. */
  entriesLoading: string[];
}

export interface CartHintsState {
  validationHints: CartErrorItem[];
  /** By GTIN, also of lines that are gone: a hint names the article that the service has removed. */
  productNames: Record<string, string>;
}

export interface CartRootState {
  cart: CartState;
  'cart/events': object;
  'cart/tracking': object;
  'cart/loading': CartLoadingState;
  'cart/cartHints': CartHintsState;
}

export type CartDispatch = ThunkDispatch<CartRootState, unknown, UnknownAction>;

export interface CartAccess {
  getState: () => CartRootState;
  dispatch: CartDispatch;
}

/** What an action causes outside the store. It runs after the slices, so that its failure loses no change. */
export type Reaction = (action: UnknownAction, store: CartAccess) => void;
