import { addTexts, type TextKey, type TextSources, translator } from '@qv/core';
import { deDE } from './de-DE';

export const translationModuleKey = 'purchaseHistory';

export type PurchaseHistoryTextKey = TextKey<typeof deDE>;

// North Macedonia has no bundle and reads the German texts.
const bundles: TextSources = {
  'de-DE': () => deDE,
};

export const initializePurchaseHistoryTexts = () => addTexts(translationModuleKey, bundles);

export const t = translator<typeof deDE>(translationModuleKey);
