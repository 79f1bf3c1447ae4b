/*
 * Holds the cart and folds into it the answers of the thunks, the events of the stream and the
 * resets. The reducers mostly choose which merge function suits an action; the rules for combining
 * old and new data lie in those functions. An action runs through its case first and then through
 * the matchers that fit it, each starting from the state the one before has left.
 */
import { createSlice, isAnyOf, isFulfilled, isPending } from '@reduxjs/toolkit';
import {
  addToCartAction,
  calculatedCartMessageAction,
  doubtCartAction,
  forgetCartAction,
  quantityChangeMessageAction,
  quantityCorrectionMessageAction,
  resetCartAction,
  setLoyaltyCardMessageAction,
  updateCartEntryAction,
} from './actions';
import { isSilent } from './cart-thunk';
import { addAdditionalInfoToCartEntries, updateCartEntries } from './entries';
import {
  mergeCalculatedCart,
  mergeCheckedCart,
  mergeLoadedCart,
  mergeModification,
  mergeRemoval,
  mergeReportedLine,
  mergeReportedQuantity,
  withDoubt,
  withoutProblems,
} from './merges';
import { getTimeAfterChange } from './order-of-answers';
import type { CartState } from './state';
import {
  addToCartThunk,
  deleteCartEntryThunk,
  getAdditionalCartDataThunk,
  getCartThunk,
  updateCartEntryThunk,
} from './thunks';

/**
 * The state before a load and after a reset. CartStoreComponent loads on its own only while
 * calculationState is "INITIAL", so another value here would keep the cart from being loaded
 * early. The dashes stand in for amounts that aren't known yet.
 */
export const initialCartState: CartState = {
  calculationState: 'INITIAL',
  cartValue: 0,
  formattedCartValue: '---',
  checkoutDisabled: false,
  created: '',
  currencyCode: 'EUR',
  currencySymbol: '',
  customerInfo: { b2bDataRequested: false, gorseDataRequested: false },
  depositValue: 0,
  domain: { name: '' },
  entries: [],
  errors: [],
  failedValidations: [],
  formattedShippingCost: '---',
  freeShippingThreshold: 0,
  isAnonymous: true,
  isB2B: false,
  isB2BVerified: false,
  isB2C: true,
  isCheckoutAllowed: false,
  isMultiCart: false,
  isPersonalized: false,
  needsRecalculation: false,
  lastModified: '',
  shippingCost: 0,
  subCarts: [],
  tenantId: '',
  totalEntryCount: 0,
  type: 'MAIN',
  version: 0,
};

export const cartSlice = createSlice({
  name: 'cart',
  initialState: initialCartState,
  reducers: {},
  // Redux Toolkit demands all addCase calls before the first addMatcher. A pending change of
  // quantity has its own case because it also sets "PENDING"; loads, additions and removals share
  // a matcher that only clears the old problems, and a silent one leaves even those in place. When
  // a quantity change is fulfilled, it shares its merge with additions.
  extraReducers: builder =>
    builder
      .addCase(getCartThunk.fulfilled, (state, { payload }) => mergeLoadedCart(state, payload))
      .addCase(deleteCartEntryThunk.fulfilled, (state, { payload }) => mergeRemoval(state, payload))
      .addCase(updateCartEntryThunk.pending, state => ({
        ...withoutProblems(state),
        entries: state.entries ?? [],
        calculationState: 'PENDING',
      }))
      .addCase(getAdditionalCartDataThunk.fulfilled, (state, { payload }) => ({
        ...state,
        entries: addAdditionalInfoToCartEntries(state.entries, payload),
      }))
      .addCase(addToCartAction, (state, { payload }) => mergeReportedLine(state, payload))
      .addCase(quantityChangeMessageAction, (state, { payload }) => mergeReportedQuantity(state, payload))
      .addCase(calculatedCartMessageAction, (state, { payload }) => mergeCalculatedCart(state, payload))
      .addCase(quantityCorrectionMessageAction, (state, { payload }) => ({
        ...state,
        errors: payload.cart?.errors ?? [],
        entries: updateCartEntries(state.entries, payload.cartEntryModifications?.[0]),
        lastModified: getTimeAfterChange(state, payload.cart ?? {}),
      }))
      .addCase(setLoyaltyCardMessageAction, (state, { payload: { cart } }) => ({
        ...state,
        customerInfo: cart?.customerInfo,
        errors: cart?.errors ?? [],
      }))
      .addCase(updateCartEntryAction, (state, { payload }) => mergeCheckedCart(state, payload))
      .addCase(doubtCartAction, withDoubt)
      .addMatcher(isFulfilled(addToCartThunk, updateCartEntryThunk), (state, { payload }) =>
        mergeModification(state, payload),
      )
      .addMatcher(isPending(getCartThunk, addToCartThunk, deleteCartEntryThunk), (state, action) =>
        isSilent(action) ? state : withoutProblems(state),
      )
      .addMatcher(isAnyOf(resetCartAction, forgetCartAction), () => initialCartState),
});
