import { createSlice } from '@reduxjs/toolkit';
import { forgetCartAction } from './actions';
import type { CartLoadingState } from './state';
import { deleteCartEntryThunk, getCartThunk, updateCartEntryThunk } from './thunks';

type Ids = readonly (string | number)[];

const initialState: CartLoadingState = { entryListLoading: false, entriesLoading: [] };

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
      .addCase(getCartThunk.pending, state => ({ ...state, entryListLoading: true }))
      .addCase(updateCartEntryThunk.pending, (state, { meta }) => begin(state, idsOf(meta.arg)))
      .addCase(deleteCartEntryThunk.pending, (state, { meta }) => begin(state, meta.arg.productIds))
      .addMatcher(getCartThunk.settled, state => ({ ...state, entryListLoading: false }))
      .addMatcher(updateCartEntryThunk.settled, (state, { meta }) => end(state, idsOf(meta.arg)))
      .addMatcher(deleteCartEntryThunk.settled, (state, { meta }) => end(state, meta.arg.productIds)),
});
