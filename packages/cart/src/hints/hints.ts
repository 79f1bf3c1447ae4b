import type { CartErrorItem, CartHintLocation } from '../service/records';
import { GENERAL_TEXT, getHintText } from '../store/hint-text';
import type { CartRootState } from '../store/state';
import { hasKey } from '../store/validation';

const checkoutDisabledHint: CartErrorItem = {
  cartType: 'MAIN',
  errorHandlingInformation: { errorLocation: 'HEADER', errorTranslation: 'cart.cartHint.checkoutDisabled' },
  errorKey: 'cart.cartHint.checkoutDisabled',
  prevented: false,
  timestamp: 0,
  type: 'BUSINESS_ERROR',
};

/** The field of the card's number shows this one, in place of a banner. */
export const isInvalidCardError = (error: CartErrorItem) => hasKey(error, 'invalidLoyaltyCard');

const places: readonly unknown[] = ['HEADER', 'SUMMARY', 'PAYBACK'] satisfies CartHintLocation[];

/**
 * What the banners of one place say. The cart and its validation often report the same: that is said once. A problem
 * without a known text or place is left out, unless it bars the checkout: nobody should wonder why.
 */
export function getHints(state: CartRootState, location: CartHintLocation, further: readonly CartErrorItem[] = []) {
  const { failedValidations = [], errors = [], checkoutDisabled } = state.cart;
  const { validationHints, productNames } = state['cart/cartHints'];
  const barring = new Set([...failedValidations, ...validationHints]);
  const getPlace = (error: CartErrorItem) => {
    const place = error.errorHandlingInformation?.errorLocation;
    return barring.has(error) && !places.includes(place) ? 'HEADER' : place;
  };
  const hints = [
    ...failedValidations,
    ...errors,
    ...validationHints,
    ...(checkoutDisabled ? [checkoutDisabledHint] : []),
    ...further,
  ]
    .filter(error => getPlace(error) === location && !isInvalidCardError(error))
    .flatMap(error => {
      const { i18nKey = barring.has(error) && GENERAL_TEXT, values } = getHintText(error, productNames);
      return i18nKey ? { errorKey: error.errorKey, i18nKey, values, id: `${i18nKey} ${values.name}` } : [];
    });
  return [...new Map(hints.map(hint => [hint.id, hint])).values()];
}

export type Hint = ReturnType<typeof getHints>[number];
