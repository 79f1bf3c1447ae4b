import { isAnswerLost, withTimeout } from '@qv/core';
import type { FoundProduct } from '@qv/integration';
import {
  changeQuantity,
  deleteEntry,
  getCarts,
  getProductData,
  performAddToCart,
  removeLoyaltyCard,
  setLoyaltyCard,
  validateCart,
} from '../service/calls';
import { createCartError, isOfflineError, showResult } from '../service/perform';
import type { CartEntry, CartEntryRequest, CartModificationResult, ServerCart } from '../service/records';
import { getNetChange } from '../service/result-message';
import { doubtCartAction, resetCartAction, setEventSourceAction } from './actions';
import { createCartThunk, LONGEST_REQUEST, type Unasked } from './cart-thunk';
import { addAdditionalInfoToCartEntries, compareQuantities, entryExistsInCart } from './entries';
import { isLoadOvertaken } from './order-of-answers';
import type { CartAccess, CartRootState } from './state';
import { checkForRejection } from './validation';

const RELOAD_EMPTY_CART_AFTER = 1500;

export const extractCartIdFromStore = ({ cart }: CartRootState) => (typeof cart.cartId === 'string' ? cart.cartId : '');

const getProductIds = <Id>(entries: readonly { productId: Id }[]) => entries.map(entry => entry.productId);

async function loadCart(isSilent?: boolean) {
  const carts = (await getCarts(isSilent)) ?? [];
  if (!Array.isArray(carts)) throw createCartError();
  return carts[0];
}

/** A change that changed nothing fails with the service's reasons, if it gives any. */
function failIfRefused(result: CartModificationResult | undefined) {
  const reasons = checkForRejection(result?.cart?.errors, result?.cart?.failedValidations);
  const modifications = result?.cartEntryModifications;
  if (reasons.length > 0 && modifications && getNetChange(modifications) === 0) throw reasons;
}

/** Leaves half of the time for asking what has come of a change. */
const inTime = <Answer>(answer: Promise<Answer>) => withTimeout(answer, LONGEST_REQUEST / 2, createCartError);

/** A change whose answer is lost may have arrived all the same: then the cart tells what holds. */
async function askAfterLoss(failure: unknown, { dispatch }: CartAccess) {
  if (isOfflineError(failure) || !isAnswerLost(failure)) throw failure;
  dispatch(doubtCartAction());
  const load = await dispatch(getCartThunk({ isSilent: true }));
  if (!getCartThunk.fulfilled.match(load)) throw failure;
  return load.payload;
}

/** What has changed in the cart has not failed, whatever became of the answer. */
async function changeLines(
  productIds: readonly (string | number)[],
  send: (cartId: string) => Promise<CartModificationResult | undefined>,
  store: CartAccess,
): Promise<CartModificationResult | undefined> {
  const before = store.getState();
  try {
    return await inTime(send(extractCartIdFromStore(before)));
  } catch (failure) {
    const cart = await askAfterLoss(failure, store);
    const cartEntryModifications = compareQuantities(productIds, before.cart.entries, cart?.entries);
    if (cartEntryModifications.length === 0) throw failure;
    const result = { cart, cartEntryModifications };
    showResult(result);
    return result;
  }
}

interface Removal extends Unasked {
  productIds: readonly (string | number)[];
  product?: CartEntry;
}

export const deleteCartEntryThunk = createCartThunk(
  'cart/deleteCartEntry',
  async ({ productIds, isSilent }: Removal, store) => {
    const remove = (cartId: string) => deleteEntry(productIds, cartId);
    const result = await (isSilent
      ? remove(extractCartIdFromStore(store.getState()))
      : changeLines(productIds, remove, store));
    failIfRefused(result);
    return result;
  },
  // What the app does by itself isn't repeated, also if it has failed.
  (state, { isSilent, productIds }) =>
    !isSilent || !productIds.some(id => state['cart/loading'].triedRemovals.includes(String(id))),
);

/** The product service names an article that it doesn't know at the end of its message. */
function readUnknownProductId(failure: unknown) {
  const message = (failure as { data?: { message?: unknown } } | undefined)?.data?.message;
  return typeof message === 'string' ? /^\D*(\d+)$/.exec(message)?.[1] : undefined;
}

async function lookUpProducts({ entries = [] }: ServerCart, store: CartAccess): Promise<FoundProduct[]> {
  if (entries.length === 0) return [];
  try {
    return await getProductData(getProductIds(entries));
  } catch (failure) {
    const unknownId = readUnknownProductId(failure) ?? '';
    if (!entryExistsInCart(entries, unknownId)) throw failure;
    // While one of them is unknown, no look-up succeeds.
    const removal = await store.dispatch(deleteCartEntryThunk({ productIds: [unknownId], isSilent: true }));
    if (deleteCartEntryThunk.rejected.match(removal)) throw failure;
    return lookUpProducts({ entries: entries.filter(entry => entry.productId !== unknownId) }, store);
  }
}

/** Fetches the products of a cart's lines, and removes a line whose article the service says it doesn't know. */
export const getAdditionalCartDataThunk = createCartThunk(
  'cart/getAdditionalCartData',
  // Without a value: the cart works on, and the customer gets no message.
  (cart: ServerCart, store) => lookUpProducts(cart, store).catch(() => Promise.reject()),
);

interface CartLoad extends Unasked {
  /** A fresh load that is under way will do. */
  mayJoin?: boolean;
}

export const getCartThunk = createCartThunk<ServerCart | undefined, CartLoad | undefined>(
  'cart/getCart',
  async (load, { dispatch, getState }) => {
    const before = getState().cart;
    const cart = await loadCart(load?.isSilent);
    const isTooLate = () => isLoadOvertaken(cart, before, getState().cart);
    // Without a value: it has neither failed nor told what the cart holds.
    if (isTooLate()) return Promise.reject();
    if (!cart || cart.cartId !== extractCartIdFromStore(getState())) dispatch(resetCartAction());
    if (cart?.cartId) dispatch(setEventSourceAction(cart.cartId));
    if (!cart?.entries?.length) return cart;

    const lookup = await dispatch(getAdditionalCartDataThunk(cart));
    if (isTooLate()) return Promise.reject();
    // Without its products, a full cart would pass for an empty one.
    if (!getAdditionalCartDataThunk.fulfilled.match(lookup)) throw createCartError();
    return { ...cart, entries: addAdditionalInfoToCartEntries(cart.entries, lookup.payload) };
  },
  (state, load) => !(load?.mayJoin && state['cart/loading'].isLoadFresh),
);

export interface Addition {
  data: readonly CartEntryRequest[];
  /** For tracking, like `context`. */
  products: readonly FoundProduct[];
  context?: { position?: string };
  shouldRecalculate?: boolean;
}

export const addToCartThunk = createCartThunk(
  'cart/addToCart',
  async ({ data, shouldRecalculate }: Addition, store) => {
    const { dispatch } = store;
    const result = await changeLines(
      getProductIds(data),
      cartId => performAddToCart(data, cartId, shouldRecalculate),
      store,
    );
    const cart = result?.cart;
    if (cart?.cartId) dispatch(setEventSourceAction(cart.cartId));
    failIfRefused(result);
    if (cart) void dispatch(getAdditionalCartDataThunk(cart));
    return result;
  },
);

export const updateCartEntryThunk = createCartThunk(
  'cart/updateCartEntry',
  async ({ data }: { data: readonly CartEntryRequest[]; products: readonly CartEntry[] }, store) => {
    const { dispatch, getState } = store;
    const result = await changeLines(getProductIds(data), cartId => changeQuantity(data, cartId), store);
    const cart = result?.cart;
    if (cart?.cartId) {
      await dispatch(getAdditionalCartDataThunk(cart));
      dispatch(setEventSourceAction(cart.cartId));
    }
    if (getState().cart.entries?.length === 0)
      setTimeout(() => dispatch(getCartThunk({ isSilent: true })), RELOAD_EMPTY_CART_AFTER);
    failIfRefused(result);
    return result;
  },
);

/** The check before the checkout. It changes the cart: what is sold out goes. */
export const checkCartThunk = createCartThunk<ServerCart>('cart/check', async (_, store) => {
  try {
    const cart = await inTime(validateCart());
    if (typeof cart !== 'object') throw createCartError();
    return cart;
  } catch (failure) {
    await askAfterLoss(failure, store);
    throw failure;
  }
});

// The card's new state arrives through the stream. Until then a further press changes nothing.
const isCardSettled = (state: CartRootState) => !state['cart/loading'].isCardAwaited;
export const setLoyaltyCardThunk = createCartThunk(
  'cart/setLoyaltyCard',
  (cardId: string) => setLoyaltyCard(cardId),
  isCardSettled,
);
export const removeLoyaltyCardThunk = createCartThunk(
  'cart/removeLoyaltyCard',
  () => removeLoyaltyCard(),
  isCardSettled,
);
