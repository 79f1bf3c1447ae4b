import { addTexts, type TextKey, type TextSources, translator } from '@qv/core';
import { deDE } from './de-DE';

export const translationModuleKey = 'order-history';

export type OrderHistoryTextKey = TextKey<typeof deDE>;

// North Macedonia has no bundle and reads the German texts.
const bundles: TextSources = {
  'de-DE': () => deDE,
};

export const initializeOrderHistoryTexts = () => addTexts(translationModuleKey, bundles);

export const t = translator<typeof deDE>(translationModuleKey);
