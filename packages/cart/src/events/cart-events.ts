/*
 * Turns the text of each server event into actions on the cart store. Most handlers go through
 * withData, which parses the text first and skips the handler when it can't be read; a deletion
 * needs no content and ignores the text. The actions change the state at once, and further thunks
 * then fetch what the event itself lacks.
 */
import { ErrorMessage, TemporaryOverlayStyle, withoutNulls } from '@qv/core';
import { MODULE_NAME } from '../service/perform';
import type { CartModificationResult } from '../service/records';
import {
  addToCartAction,
  calculatedCartMessageAction,
  quantityChangeMessageAction,
  quantityCorrectionMessageAction,
  resetCartAction,
  setEntriesInCartAction,
  setLoyaltyCardMessageAction,
} from '../store/actions';
import { entryExistsInCart } from '../store/entries';
import { isOvertaken } from '../store/order-of-answers';
import type { CartAccess } from '../store/state';
import { getAdditionalCartDataThunk, getCartThunk } from '../store/thunks';
import { hasKey } from '../store/validation';

type Handler = (text: string, store: CartAccess) => void;

/**
 * Empty text, broken JSON and a bare null all throw inside the try and so end as undefined. An
 * event without a cart keeps cart undefined.
 */
function read(text: string): CartModificationResult | undefined {
  try {
    const sent = JSON.parse(text);
    const event = withoutNulls(sent) as CartModificationResult;
    // A member that is sent as null must still replace the held one, such as coupons that no longer apply.
    const members = Object.fromEntries(Object.keys(sent.cart ?? {}).map(name => [name, undefined]));
    // The undefined members come first, so that every value that was really sent overwrites its
    // placeholder. With { "coupons": null, "entries": [] } the result has coupons: undefined and
    // entries: [].
    return { ...event, cart: event.cart && { ...members, ...event.cart } };
  } catch {
    return undefined;
  }
}

const withData =
  (handle: (event: CartModificationResult, store: CartAccess) => void): Handler =>
  (text, store) => {
    const event = read(text);
    if (event) handle(event, store);
  };

const onQuantityChange = withData((event, { dispatch, getState }) => {
  // This check comes before any dispatch, so that an overtaken event changes neither the count nor
  // the lines.
  if (event.cart?.errors || isOvertaken(getState().cart, event.cart)) return;
  dispatch(setEntriesInCartAction(event.totalEntryCount));
  const modification = event.cartEntryModifications?.[0];
  if (entryExistsInCart(getState().cart.entries, modification?.productId)) {
    dispatch(quantityChangeMessageAction(event));
  } else if (event.cart?.entries?.length && modification?.newQuantity !== 0) {
    // Reached only for a product that the cart doesn't hold yet. A newQuantity of 0 is left out,
    // or else a removed line would come back. The state is read again after this dispatch, so that
    // the thunk gets the cart with the new line.
    dispatch(addToCartAction(event));
    void dispatch(getAdditionalCartDataThunk(getState().cart));
  }
});

const onCorrection = withData((event, { dispatch }) => {
  dispatch(setEntriesInCartAction(event.totalEntryCount));
  dispatch(quantityCorrectionMessageAction(event));
  for (const { errorDetails } of event.cart?.errors?.filter(error => hasKey(error, 'unknownProduct')) ?? []) {
    const message = `Fehler beim Hinzufügen des Produkts ${errorDetails?.productId ?? ''}. Der Artikel wird wieder aus dem Warenkorb entfernt.`;
    ErrorMessage.displayTemporary(MODULE_NAME, message, TemporaryOverlayStyle.Failure);
  }
});

const onCalculation = withData(({ cart }, { dispatch }) => {
  if (!cart) return;
  dispatch(calculatedCartMessageAction(cart));
  void dispatch(getAdditionalCartDataThunk(cart));
});

const onDeletion: Handler = (_, { dispatch }) => {
  dispatch(resetCartAction());
  void dispatch(getCartThunk({ isSilent: true }));
};

const onLoyaltyCard = withData((event, { dispatch }) => dispatch(setLoyaltyCardMessageAction(event)));

/** What each event of the service does to the cart. Streams overlap, so each must bear being heard twice. */
export const cartEvents: Record<string, Handler> = {
  quantityChangeCalculationPending: onQuantityChange,
  quantityCorrection: onCorrection,
  calculatedCart: onCalculation,
  deletedCart: onDeletion,
  loyaltyCardSet: onLoyaltyCard,
  loyaltyCardRemoved: onLoyaltyCard,
  loyaltyCardLinked: onLoyaltyCard,
  loyaltyCardUnlinked: onLoyaltyCard,
};
