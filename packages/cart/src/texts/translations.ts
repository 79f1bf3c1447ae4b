import { addTexts, type TextKey, type TextSources, translator } from '@qv/core';
import { deDE } from './de-DE';

export const translationModuleKey = 'cart-app';

export type CartTextKey = TextKey<typeof deDE>;

const cartTextBundles: TextSources = {
  'de-DE': () => deDE,
};

export const initializeCartTexts = () => addTexts(translationModuleKey, cartTextBundles);

export const t = translator<typeof deDE>(translationModuleKey);

export const useTranslation = () => ({ t });
