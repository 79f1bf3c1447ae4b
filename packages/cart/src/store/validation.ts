/*
 * Reads the errors and failed validations of a service answer: whether a change may have been
 * refused, whether the checkout is blocked, and which lines take over new quantities or prices.
 * Everything comes from the arguments, and nothing is stored.
 */
import type { CartEntry, CartErrorItem, ServerCart } from '../service/records';
import { findEntry, keepProductInfo } from './entries';

/** The reasons for which the service may have refused a change. */
export const checkForRejection = (errors: CartErrorItem[] = [], failedValidations: CartErrorItem[] = []) => [
  ...errors.filter(error => !error.cartModificationStatus),
  ...failedValidations.filter(validation => validation.prevented === true),
];

/**
 * Without an `errorKey` this is false, so such an error counts as one that prevents the checkout.
 */
export const hasKey = (error: Partial<CartErrorItem>, part: string) => error.errorKey?.includes(part) === true;

/** One can order while the coupon service ("ZRT") or the loyalty service ("GORSE") is down. */
export const filterErrorsThatDontPreventCheckout = (errors: CartErrorItem[] = []) =>
  errors.filter(error => !hasKey(error, 'ZRT') && !hasKey(error, 'GORSE'));

export const doesHaveErrorsThatPreventCheckout = ({ errors }: ServerCart) =>
  filterErrorsThatDontPreventCheckout(errors).length > 0;

export const doesHaveFailedValidations = ({ failedValidations = [] }: ServerCart) => failedValidations.length > 0;

const takeOverChanged =
  (field: 'quantities' | 'prices', key: string) => (validatedCart: ServerCart, entries: CartEntry[] | undefined) => {
    // The changed GTINs are the keys of the detail record: `quantities: { '123': 2 }` yields
    // '123'. Its values aren't used, as the new line comes from the validated cart.
    const changedIds = (validatedCart.failedValidations ?? [])
      .filter(validation => hasKey(validation, key))
      .flatMap(({ errorDetails }) => Object.keys(errorDetails?.additionalData?.[field] ?? {}));
    if (changedIds.length === 0) return entries;
    return entries?.map(entry => {
      // A GTIN that the validated cart doesn't list keeps its old line.
      const validated = changedIds.includes(entry.productId) && findEntry(validatedCart.entries, entry.productId);
      return validated ? keepProductInfo(validated, entries) : entry;
    });
  };

export const checkForChangedQuantities = takeOverChanged('quantities', 'containsChangedQuantities');
export const checkForChangedPrices = takeOverChanged('prices', 'containsChangedPrices');
