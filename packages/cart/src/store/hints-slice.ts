/*
 * Keeps the validation hints and the product names that hint texts need. Hints pile up from
 * addCartHint until a reset, or until a load or change that isn't silent begins. Names come in
 * with loaded carts and additional product data and outlive the hints; only forgetCartAction drops
 * them.
 */
import type { FoundProduct } from '@qv/integration';
import { createSlice, isAnyOf, isPending } from '@reduxjs/toolkit';
import { addCartHint, forgetCartAction, resetCartAction, resetCartHints } from './actions';
import { isSilent } from './cart-thunk';
import type { CartHintsState } from './state';
import {
  addToCartThunk,
  deleteCartEntryThunk,
  getAdditionalCartDataThunk,
  getCartThunk,
  updateCartEntryThunk,
} from './thunks';
import { filterErrorsThatDontPreventCheckout } from './validation';

const initialState: CartHintsState = { validationHints: [], productNames: {} };

function rememberNames(state: CartHintsState, products: readonly (FoundProduct | undefined)[] = []) {
  for (const product of products) {
    // A product without a name leaves an earlier name in place.
    const name = product?.trackingProduct?.name;
    // The product data write some no-break spaces as six characters, which tracking keeps.
    if (name) state.productNames[product.gtin] = name.replaceAll('\\u00a0', '\u00a0');
  }
}

export const cartHintsSlice = createSlice({
  name: 'cart/cartHints',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(forgetCartAction, () => initialState)
      .addCase(addCartHint, (state, { payload: { errors, failedValidations = [] } }) => {
        state.validationHints.push(...filterErrorsThatDontPreventCheckout(errors), ...failedValidations);
      })
      .addCase(getAdditionalCartDataThunk.fulfilled, (state, { payload }) => rememberNames(state, payload))
      .addCase(getCartThunk.fulfilled, (state, { payload }) =>
        rememberNames(
          state,
          payload?.entries?.map(entry => entry.productInfo),
        ),
      )
      .addMatcher(isAnyOf(resetCartHints, resetCartAction), state => {
        state.validationHints = [];
      })
      .addMatcher(
        isPending(getCartThunk, addToCartThunk, updateCartEntryThunk, deleteCartEntryThunk),
        (state, action) => {
          // Silent requests leave the hints standing, so a load that the app starts by itself
          // doesn't wipe what the customer may still be reading.
          if (!isSilent(action)) state.validationHints = [];
        },
      ),
});
