import { getTranslation, hasTranslation } from '@qv/core';
import type { CartErrorItem } from '../service/records';
import { type CartTextKey, translationModuleKey } from '../texts/translations';
import type { CartHintsState } from './state';

type ProductNames = CartHintsState['productNames'];

/** For a problem that the customer must hear of, though the app has no text for it. */
export const GENERAL_TEXT: CartTextKey = 'cart.warning.general';

/** What to say instead of a text whose values are not known. */
const textsWithoutValues: Record<string, CartTextKey | undefined> = {
  'cart.cartHint.unavailable': 'cart.cartHint.unknownProduct',
  'cart.cartHint.noStock': 'cart.cartHint.unknownProduct',
  'cart.cartHint.unavailableForBusiness': 'cart.warning.containsMedicalProducts',
  'cart.cartHint.lowStock': 'cart.warning.containsChangedQuantities',
  'checkout.hint.maximumOrderValueReached': 'cart.warning.maxOrderValueViolated',
};

const unknownKeys = new Set<string>();

function report(unknownKey: string) {
  if (!unknownKeys.has(unknownKey)) console.warn(`The cart has no text for "${unknownKey}"`);
  unknownKeys.add(unknownKey);
}

/**
 * The text, with markup, for a problem that the service reports: never one with a gap in it, and none if the app doesn't
 * know it.
 */
export function getHintText({ errorKey, errorHandlingInformation, errorDetails }: CartErrorItem, names: ProductNames) {
  const key = errorHandlingInformation?.errorTranslation || errorKey;
  const name = names[errorDetails?.productId ?? ''];
  const values = name ? { name } : {};
  if (!hasTranslation(key, translationModuleKey, values)) {
    report(key);
    return { i18nKey: undefined, values };
  }
  const hasGap = getTranslation(key, translationModuleKey, values).includes('{{');
  return { i18nKey: hasGap ? (textsWithoutValues[key] ?? 'cart.error.general') : key, values };
}

export function getPlainHintText(hint: CartErrorItem, names: ProductNames) {
  const { i18nKey = GENERAL_TEXT, values } = getHintText(hint, names);
  return getTranslation(i18nKey, translationModuleKey, values).replace(/<\/?\d+>/g, '');
}
