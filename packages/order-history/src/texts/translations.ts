/*
 * Ties the text bundles and the `t` translator to one module key, with text keys typed after
 * `deDE`.
 */
import { addTexts, type TextKey, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { bundles } from './sources';

export const translationModuleKey = 'order-history';

export type OrderHistoryTextKey = TextKey<typeof deDE>;

export const initializeOrderHistoryTexts = () => addTexts(translationModuleKey, () => bundles);

export const t = translator<typeof deDE>(translationModuleKey);
