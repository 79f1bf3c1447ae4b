/*
 * Registers the cart's text bundles under one module key and binds a translator to that same key,
 * with text keys typed from the German bundle.
 */
import { addTexts, type TextKey, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { cartTextBundles } from './sources';

export const translationModuleKey = 'cart-app';

export type CartTextKey = TextKey<typeof deDE>;

export const initializeCartTexts = () => addTexts(translationModuleKey, () => cartTextBundles);

export const t = translator<typeof deDE>(translationModuleKey);

export const useTranslation = () => ({ t });
