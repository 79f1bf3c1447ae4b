import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { calculatedCartMessageAction, forgetCartAction } from './actions';
import type { CartLoadingState } from './state';
import { deleteCartEntryThunk, getCartThunk, updateCartEntryThunk } from './thunks';

type Ids = readonly (string | number)[];

const initialState: CartLoadingState = { entryListLoading: false, hasFailed: false, entriesLoading: [] };

const idsOf = ({ data }: { data: readonly { productId: string | number }[] }) => data.map(line => line.productId);

function begin(state: CartLoadingState, ids: Ids) {
  state.entriesLoading.push(...ids.map(String));
}
function end(state: CartLoadingState, ids: Ids) {
  state.entriesLoading = state.entriesLoading.filter(id => !ids.map(String).includes(id));
}

export const cartLoadingSlice = createSlice({
  name: 'cart/loading',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(forgetCartAction, () => initialState)
      .addCase(getCartThunk.pending, (state, { meta }) => {
        if (!meta.arg?.isSilent) state.entryListLoading = true;
      })
      .addCase(getCartThunk.rejected, state => {
        state.hasFailed = true;
      })
      .addCase(updateCartEntryThunk.pending, (state, { meta }) => begin(state, idsOf(meta.arg)))
      .addCase(deleteCartEntryThunk.pending, (state, { meta }) => begin(state, meta.arg.productIds))
      .addMatcher(getCartThunk.settled, (state, { meta }) => {
        if (!meta.arg?.isSilent) state.entryListLoading = false;
      })
      .addMatcher(
        isAnyOf(getCartThunk.fulfilled, deleteCartEntryThunk.fulfilled, calculatedCartMessageAction),
        state => {
          state.hasFailed = false;
        },
      )
      .addMatcher(updateCartEntryThunk.settled, (state, { meta }) => end(state, idsOf(meta.arg)))
      .addMatcher(deleteCartEntryThunk.settled, (state, { meta }) => end(state, meta.arg.productIds)),
});
