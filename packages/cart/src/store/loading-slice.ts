/*
 * Tracks which cart requests are under way. Pending actions raise counters and list article ids,
 * and settled ones undo that; a whole cart, loaded or from a calculation message, also clears the
 * last failure and the wait for the loyalty card. One action can meet a case and several matchers,
 * which run after the case in the order written.
 */
import { createSlice, isAnyOf, isFulfilled, isPending, isRejected } from '@reduxjs/toolkit';
import { calculatedCartMessageAction, forgetCartAction, setLoyaltyCardMessageAction } from './actions';
import { isSilent } from './cart-thunk';
import type { CartLoadingState } from './state';
import {
  addToCartThunk,
  deleteCartEntryThunk,
  getCartThunk,
  removeLoyaltyCardThunk,
  setLoyaltyCardThunk,
  updateCartEntryThunk,
} from './thunks';

type Ids = readonly (string | number)[];

const initialState: CartLoadingState = {
  entryListLoading: false,
  loads: 0,
  isLoadFresh: false,
  entriesLoading: [],
  changes: 0,
  triedRemovals: [],
  isCardAwaited: false,
};

const idsOf = ({ data }: { data: readonly { productId: string | number }[] }) => data.map(line => line.productId);

function begin(state: CartLoadingState, ids: Ids) {
  state.entriesLoading.push(...ids.map(String));
}
function end(state: CartLoadingState, ids: Ids) {
  // Ids are compared as strings, as begin stores them, so 7 and '7' are the same article.
  state.entriesLoading = state.entriesLoading.filter(id => !ids.map(String).includes(id));
}

const changes = [addToCartThunk, updateCartEntryThunk, deleteCartEntryThunk] as const;
const cardChanges = [setLoyaltyCardThunk, removeLoyaltyCardThunk] as const;
const isWhole = isAnyOf(getCartThunk.fulfilled, calculatedCartMessageAction);

export const cartLoadingSlice = createSlice({
  name: 'cart/loading',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(forgetCartAction, () => initialState)
      .addCase(getCartThunk.pending, (state, action) => {
        state.loads += 1;
        state.isLoadFresh = true;
        // A silent load is counted, but doesn't mark the list as loading and keeps the tried
        // removals.
        if (isSilent(action)) return;
        state.entryListLoading = true;
        state.triedRemovals = [];
      })
      .addCase(getCartThunk.rejected, (state, { payload }) => {
        if (payload) state.failure = payload;
      })
      .addCase(updateCartEntryThunk.pending, (state, { meta }) => begin(state, idsOf(meta.arg)))
      .addCase(deleteCartEntryThunk.pending, (state, action) => {
        const { productIds } = action.meta.arg;
        begin(state, productIds);
        if (isSilent(action)) state.triedRemovals.push(...productIds.map(String));
      })
      .addMatcher(getCartThunk.settled, state => {
        // Loads can overlap: with two running, the first end gives 1 and the list stays loading
        // until the second gives 0. As forgetCartAction resets the count, dropOutdatedAnswers must
        // hold back the ends of older loads, or it would reach -1.
        state.loads -= 1;
        state.isLoadFresh = false;
        if (state.loads === 0) state.entryListLoading = false;
      })
      .addMatcher(isAnyOf(isWhole, deleteCartEntryThunk.fulfilled), state => {
        state.failure = undefined;
      })
      .addMatcher(updateCartEntryThunk.settled, (state, { meta }) => end(state, idsOf(meta.arg)))
      .addMatcher(deleteCartEntryThunk.settled, (state, { meta }) => end(state, meta.arg.productIds))
      .addMatcher(isPending(...changes), state => {
        state.changes += 1;
      })
      .addMatcher(isAnyOf(isFulfilled(...changes), isRejected(...changes)), state => {
        state.changes -= 1;
        // A load that began before this change ended may lack it, so it no longer counts as fresh.
        state.isLoadFresh = false;
      })
      .addMatcher(isPending(...cardChanges), state => {
        // Success of the card request alone doesn't end the wait; a whole cart, a rejection or
        // setLoyaltyCardMessageAction does.
        state.isCardAwaited = true;
      })
      .addMatcher(isAnyOf(isWhole, isRejected(...cardChanges), setLoyaltyCardMessageAction), state => {
        state.isCardAwaited = false;
      }),
});
