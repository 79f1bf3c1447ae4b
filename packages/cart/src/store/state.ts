import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { CartErrorItem, ServerCart } from '../service/records';

export interface CartState extends ServerCart {
  /**
   * The `lastModified` of the last whole cart: whatever was changed before is in the state already. Absent until the
   * service has told what the cart holds, be it nothing.
   */
  completeUpTo?: string;
  /** Something has happened to the lines that no answer tells of. Each time it is another object, until a whole cart comes. */
  doubt?: object;
}

export interface CartLoadingState {
  /** The customer waits for the cart. */
  entryListLoading: boolean;
  /** How many loads are under way, also those that nobody waits for. */
  loads: number;
  /** A load is under way that began after all that has happened to the cart. */
  isLoadFresh: boolean;
  /** Why the last load has failed, if the service hasn't told what the cart holds since. */
  failure?: unknown;
  /** The GTINs of the lines that are being changed or removed. */
  entriesLoading: string[];
  /** How many additions, changes of quantity and removals are on their way. */
  changes: number;
  /** The GTINs of unknown articles that the app has tried to remove since the customer last asked for the cart. */
  triedRemovals: string[];
  /** The loyalty card has been changed, and its new state is still to come. */
  isCardAwaited: boolean;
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
