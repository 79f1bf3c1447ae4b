/*
 * Registers the purchase history's texts and builds their typed lookup, both under the same module
 * key.
 */
import { addTexts, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { bundles } from './sources';

export const translationModuleKey = 'purchaseHistory';

export const initializePurchaseHistoryTexts = () => addTexts(translationModuleKey, () => bundles);

export const t = translator<typeof deDE>(translationModuleKey);
