import { createSlice, isAnyOf, isFulfilled, isPending } from '@reduxjs/toolkit';
import {
  addToCartAction,
  calculatedCartMessageAction,
  forgetCartAction,
  quantityChangeMessageAction,
  quantityCorrectionMessageAction,
  resetCartAction,
  setLoyaltyCardMessageAction,
  updateCartEntryAction,
} from './actions';
import { addAdditionalInfoToCartEntries, updateCartEntries } from './entries';
import {
  mergeCalculatedCart,
  mergeLoadedCart,
  mergeModification,
  mergeRemoval,
  mergeReportedLine,
  mergeReportedQuantity,
  withoutProblems,
} from './merges';
import type { CartState } from './state';
import {
  addToCartThunk,
  deleteCartEntryThunk,
  getAdditionalCartDataThunk,
  getCartThunk,
  updateCartEntryThunk,
} from './thunks';
import { checkForChangedPrices, checkForChangedQuantities } from './validation';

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
  extraReducers: builder =>
    builder
      .addCase(getCartThunk.fulfilled, (state, { payload }) => mergeLoadedCart(state, payload))
      .addCase(deleteCartEntryThunk.fulfilled, (state, { payload }) => mergeRemoval(state, payload))
      .addCase(updateCartEntryThunk.pending, state => ({
        ...withoutProblems(state),
        entries: state.entries ?? [],
        calculationState: 'PENDING',
      }))
      .addCase(getAdditionalCartDataThunk.fulfilled, (state, { payload }) =>
        payload ? { ...state, entries: addAdditionalInfoToCartEntries(state.entries, payload) } : state,
      )
      .addCase(addToCartAction, (state, { payload }) => mergeReportedLine(state, payload))
      .addCase(quantityChangeMessageAction, (state, { payload }) => mergeReportedQuantity(state, payload))
      .addCase(calculatedCartMessageAction, (state, { payload }) => mergeCalculatedCart(state, payload))
      .addCase(quantityCorrectionMessageAction, (state, { payload }) => ({
        ...state,
        errors: payload.cart?.errors ?? [],
        entries: updateCartEntries(state.entries, payload.cartEntryModifications?.[0]),
      }))
      .addCase(setLoyaltyCardMessageAction, (state, { payload: { cart } }) => ({
        ...state,
        customerInfo: cart?.customerInfo,
        errors: cart?.errors ?? [],
      }))
      .addCase(updateCartEntryAction, (state, { payload }) => ({
        ...state,
        entries: checkForChangedPrices(payload, checkForChangedQuantities(payload, state.entries)),
      }))
      .addMatcher(isFulfilled(addToCartThunk, updateCartEntryThunk), (state, { payload }) =>
        mergeModification(state, payload),
      )
      .addMatcher(isPending(getCartThunk, addToCartThunk, deleteCartEntryThunk), withoutProblems)
      .addMatcher(isAnyOf(resetCartAction, forgetCartAction), () => initialCartState),
});
