import type { CartErrorItem, CartHintLocation } from '../service/records';
import { getHintText } from '../store/hint-text';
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

/** What the banners of one place say. The cart and its validation often report the same: that is said once. */
export function getHints(state: CartRootState, location: CartHintLocation, further: readonly CartErrorItem[] = []) {
  const { failedValidations = [], errors = [], checkoutDisabled } = state.cart;
  const { validationHints, productNames } = state['cart/cartHints'];
  const hints = [
    ...failedValidations,
    ...errors,
    ...validationHints,
    ...(checkoutDisabled ? [checkoutDisabledHint] : []),
    ...further,
  ]
    .filter(error => error.errorHandlingInformation?.errorLocation === location && !isInvalidCardError(error))
    .map(error => ({ errorKey: error.errorKey, ...getHintText(error, productNames) }))
    .map(hint => ({ ...hint, id: `${hint.errorKey} ${hint.values.name}` }));
  return [...new Map(hints.map(hint => [hint.id, hint])).values()];
}

export type Hint = ReturnType<typeof getHints>[number];
