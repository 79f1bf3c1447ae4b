/*
 * Computes the next cart state from the held one and an answer or event of the service, without
 * changing the state it gets. Whole carts set completeUpTo, while partial answers move
 * lastModified only. Comparing these times lets late answers be ignored, and lets lacksCalculation
 * see that a change came after the last whole cart.
 */
import type { CartEntry, CartModificationResult, ServerCart } from '../service/records';
import {
  entryExistsInCart,
  findEntry,
  hasSameAmounts,
  keepProductInfo,
  sortEntriesDescending,
  updateCartEntries,
} from './entries';
import { getTimeAfterChange, isAfter, isOvertaken } from './order-of-answers';
import type { CartState } from './state';
import { checkForChangedPrices, checkForChangedQuantities, hasKey } from './validation';

// How the answers and events of the service become part of the held cart.

export function mergeLoadedCart(state: CartState, cart: ServerCart | undefined): CartState {
  if (!cart) return { ...state, completeUpTo: '' };
  // An older cart is ignored; with an equal or a missing time it is merged. The result isn't built
  // on the held state, so a doubt ends with it.
  if (isAfter(state.lastModified, cart.lastModified)) return state;
  const keepProduct = (entry: CartEntry) => (entry.productInfo ? entry : keepProductInfo(entry, state.entries));
  return {
    ...cart,
    entries: cart.entries && sortEntriesDescending(cart.entries).map(keepProduct),
    totals: cart.calculationState === 'PENDING' ? state.totals : cart.totals,
    completeUpTo: cart.lastModified ?? '',
  };
}

/**
 * Unlike a loaded cart, this one is laid over the held state, so other fields that the event lacks
 * stay. Missing entries or errors count as empty lists, though, and replace the held ones.
 */
export function mergeCalculatedCart(state: CartState, { entries = [], errors = [], ...cart }: ServerCart): CartState {
  if (isAfter(state.lastModified, cart.lastModified)) return state;
  return {
    ...state,
    ...cart,
    entries: entries.map(entry => keepProductInfo(entry, state.entries)),
    errors,
    // The pricing service has failed.
    ...(errors.some(error => hasKey(error, 'pbs')) && { totals: undefined }),
    completeUpTo: cart.lastModified ?? '',
    // An event that tells nothing new may be older than what has caused the doubt.
    doubt: isAfter(cart.lastModified, state.lastModified) ? undefined : state.doubt,
  };
}

/** The lines or their amounts are no longer the service's, until it tells the whole cart. */
export const withDoubt = (state: CartState): CartState => ({ ...state, doubt: {} });

/** The check before the checkout corrects the lines that it names. */
export function mergeCheckedCart(state: CartState, cart: ServerCart): CartState {
  const entries = checkForChangedPrices(cart, checkForChangedQuantities(cart, state.entries));
  const corrected = { ...state, entries };
  // The comparison uses the lines before their correction: if 2 were held and the service says 1,
  // the doubt is set. withDoubt makes a new object each time, and isLoadOvertaken tells doubts
  // apart by identity.
  return cart.entries && !hasSameAmounts(cart.entries, state.entries) ? withDoubt(corrected) : corrected;
}

/** The answer to an addition or a change of quantity, which holds the touched lines only. */
export function mergeModification(
  state: CartState,
  { cart, cartEntryModifications = [] }: CartModificationResult = {},
): CartState {
  if (!cart || isOvertaken(state, cart)) return state;
  const { calculationState, totalEntryCount } = state;
  let next: CartState = {
    ...state,
    cartId: cart.cartId ?? state.cartId,
    entries: state.entries ?? [],
    cartValue: cart.cartValue,
    formattedShippingCost: cart.formattedShippingCost,
    failedValidations: cart.failedValidations?.filter(({ prevented }) => !prevented) ?? state.failedValidations,
  };
  for (const modification of cartEntryModifications) {
    const line = findEntry(cart.entries, modification.productId);
    if (!line) continue;
    const { entries = [] } = next;
    // A held line gets the new quantity and the answer's prices. The held calculationState and
    // totalEntryCount come after the spread of cart, since the answer covers only a part. A
    // product new to the cart goes to the front.
    next = entryExistsInCart(entries, line.productId)
      ? { ...next, ...cart, calculationState, totalEntryCount, entries: updateCartEntries(entries, modification, line) }
      : { ...next, entries: [line, ...entries] };
  }
  // Set last, because the spread above may have brought in an older time. With completeUpTo 10:00
  // and lastModified 10:05, an answer of 10:03 is merged, yet lastModified stays 10:05.
  return { ...next, lastModified: getTimeAfterChange(state, cart) };
}

export function mergeRemoval(
  state: CartState,
  { cart = {}, cartEntryModifications = [] }: CartModificationResult = {},
): CartState {
  // An answer without a cart has no time, so it doesn't count as overtaken and the held time
  // stays.
  if (isOvertaken(state, cart)) return state;
  return {
    ...state,
    lastModified: getTimeAfterChange(state, cart),
    formattedShippingCost: cart.formattedShippingCost ?? state.formattedShippingCost,
    entries: cartEntryModifications.reduce((entries, change) => updateCartEntries(entries, change), state.entries),
  };
}

export const withoutProblems = (state: CartState): CartState => ({ ...state, errors: [], failedValidations: [] });

export function mergeReportedLine(state: CartState, { cart, cartEntryModifications }: CartModificationResult) {
  if (!cart) return state;
  // The first modification names the line; if the answer has no such line, its first one is taken.
  const line = findEntry(cart.entries, cartEntryModifications?.[0]?.productId) ?? cart.entries?.[0];
  const { entries = [] } = state;
  const isNew = line && !entryExistsInCart(entries, line.productId);
  return {
    ...withoutProblems(state),
    cartValue: cart.cartValue,
    entries: isNew ? [line, ...entries] : entries,
    lastModified: getTimeAfterChange(state, cart),
  };
}

export function mergeReportedQuantity(state: CartState, { cart = {}, cartEntryModifications }: CartModificationResult) {
  // Without a modification the lines stay as they are; if the answer lacks the named line, the
  // quantity changes but the prices stay.
  const modification = cartEntryModifications?.[0];
  return {
    ...withoutProblems(state),
    cartValue: cart.cartValue,
    entries: updateCartEntries(state.entries, modification, findEntry(cart.entries, modification?.productId)),
    lastModified: getTimeAfterChange(state, cart),
  };
}
