import type { FoundProduct } from '@qv/integration';
import {
  changeQuantity,
  deleteEntry,
  getCarts,
  getProductData,
  performAddToCart,
  removeLoyaltyCard,
  setLoyaltyCard,
} from '../service/calls';
import { createCartError } from '../service/perform';
import type { CartEntry, CartEntryRequest, CartModificationResult, ServerCart } from '../service/records';
import { getNetChange } from '../service/result-message';
import { resetCartAction, setEventSourceAction } from './actions';
import { createCartThunk } from './cart-thunk';
import { addAdditionalInfoToCartEntries, findProduct } from './entries';
import { isLoadOvertaken } from './order-of-answers';
import type { CartAccess, CartRootState } from './state';
import { checkForRejection } from './validation';

const RELOAD_EMPTY_CART_AFTER = 1500;

export const extractCartIdFromStore = ({ cart }: CartRootState) => (typeof cart.cartId === 'string' ? cart.cartId : '');

const getProductIds = (entries: readonly CartEntry[]) => entries.map(entry => entry.productId);

async function loadCart() {
  const carts = (await getCarts()) ?? [];
  if (!Array.isArray(carts)) throw createCartError();
  return carts[0];
}

/** A change that changed nothing fails with the service's reasons, if it gives any. */
function failIfRefused(result: CartModificationResult | undefined) {
  const reasons = checkForRejection(result?.cart?.errors, result?.cart?.failedValidations);
  const modifications = result?.cartEntryModifications;
  if (reasons.length > 0 && modifications && getNetChange(modifications) === 0) throw reasons;
}

export const deleteCartEntryThunk = createCartThunk(
  'cart/deleteCartEntry',
  async ({ productIds }: { productIds: readonly (string | number)[]; product?: CartEntry }, { getState }) => {
    const result = await deleteEntry(productIds, extractCartIdFromStore(getState()));
    failIfRefused(result);
    return result;
  },
);

/** The product service names an article that it doesn't know at the end of its message. */
function readUnknownProductId(failure: unknown) {
  const message = (failure as { data?: { message?: unknown } } | undefined)?.data?.message;
  return typeof message === 'string' ? /^\D*(\d+)$/.exec(message)?.[1] : undefined;
}

async function removeUnknownLine(productId: string, removedIds: readonly string[], { dispatch }: CartAccess) {
  await dispatch(deleteCartEntryThunk({ productIds: [productId] }));
  const cart = await loadCart();
  if (cart) await dispatch(getAdditionalCartDataThunk({ ...cart, removedIds: [...removedIds, productId] }));
}

interface ProductLookup extends Pick<ServerCart, 'entries'> {
  /** The lines that this look-up has tried to remove already. */
  removedIds?: readonly string[];
}

async function lookUpProducts(
  { entries, removedIds = [] }: ProductLookup,
  store: CartAccess,
): Promise<FoundProduct[] | undefined> {
  if (!entries?.length) return undefined;
  const ids = getProductIds(entries);
  try {
    const products = await getProductData(ids);
    // A service that knows none of several articles is down: believing it would empty the cart line by line.
    if (products.length === 0 && ids.length > 1) throw new Error('The product service knows no line of the cart');
    const unknown = products.length !== ids.length && entries.find(entry => !findProduct(products, entry.productId));
    if (unknown && !removedIds.includes(unknown.productId))
      await store.dispatch(deleteCartEntryThunk({ product: unknown, productIds: [unknown.productId] }));
    return products;
  } catch (failure) {
    const id = readUnknownProductId(failure);
    if (id && ids.includes(id) && !removedIds.includes(id)) await removeUnknownLine(id, removedIds, store);
    return getProductData(ids);
  }
}

/** Fetches the products of a cart's lines, and removes a line whose article the shop no longer has. */
export const getAdditionalCartDataThunk = createCartThunk(
  'cart/getAdditionalCartData',
  // Without a value: the cart works on, and the customer gets no message.
  (cart: ProductLookup, store) => lookUpProducts(cart, store).catch(() => Promise.reject()),
);

/** An error of the cart brings a message; without one, a full cart would pass for an empty one. */
const demandProducts = (entries: readonly CartEntry[]) =>
  getProductData(getProductIds(entries)).catch(() => Promise.reject(createCartError()));

interface CartLoad {
  /** The customer hasn't asked for it: neither its progress nor its failure is shown. */
  isSilent?: boolean;
}

export const getCartThunk = createCartThunk<ServerCart | undefined, CartLoad | undefined>(
  'cart/getCart',
  async (_, { dispatch, getState }) => {
    const before = getState().cart;
    const cart = await loadCart();
    const isTooLate = () => isLoadOvertaken(cart, before, getState().cart);
    if (isTooLate()) return getState().cart;
    if (!cart || cart.cartId !== extractCartIdFromStore(getState())) dispatch(resetCartAction());
    if (cart?.cartId) dispatch(setEventSourceAction(cart.cartId));
    if (!cart?.entries?.length) return cart;

    const lookup = await dispatch(getAdditionalCartDataThunk(cart));
    const found = getAdditionalCartDataThunk.fulfilled.match(lookup) ? lookup.payload : undefined;
    const products = found ?? (await demandProducts(cart.entries));
    const newest = isTooLate() ? getState().cart : cart;
    return { ...newest, entries: addAdditionalInfoToCartEntries(newest.entries, products) };
  },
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
  async ({ data, shouldRecalculate }: Addition, { dispatch, getState }) => {
    const result = await performAddToCart(data, extractCartIdFromStore(getState()), shouldRecalculate);
    const cart = result?.cart;
    if (cart?.cartId) dispatch(setEventSourceAction(cart.cartId));
    failIfRefused(result);
    if (cart) void dispatch(getAdditionalCartDataThunk(cart));
    return result;
  },
);

export const updateCartEntryThunk = createCartThunk(
  'cart/updateCartEntry',
  async ({ data }: { data: readonly CartEntryRequest[]; products: readonly CartEntry[] }, { dispatch, getState }) => {
    const result = await changeQuantity(data, extractCartIdFromStore(getState()));
    const cart = result?.cart;
    if (cart?.cartId) {
      await dispatch(getAdditionalCartDataThunk(cart));
      dispatch(setEventSourceAction(cart.cartId));
    }
    if (getState().cart.entries?.length === 0) setTimeout(() => dispatch(getCartThunk()), RELOAD_EMPTY_CART_AFTER);
    failIfRefused(result);
    return result;
  },
);

// The card's new state arrives through the stream.
export const setLoyaltyCardThunk = createCartThunk('cart/setLoyaltyCard', (cardId: string) => setLoyaltyCard(cardId));
export const removeLoyaltyCardThunk = createCartThunk('cart/removeLoyaltyCard', () => removeLoyaltyCard());
