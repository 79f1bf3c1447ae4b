import { addTexts, type TextSources, translator } from '@qv/core';
import { deDE } from './de-DE';

export const translationModuleKey = 'payback';

// mk-MK has no bundle and shows the German texts.
const loyaltyTextBundles: TextSources = {
  'de-DE': () => deDE,
};

export const initializeLoyaltyTexts = () => addTexts(translationModuleKey, loyaltyTextBundles);

export const t = translator<typeof deDE>(translationModuleKey);
