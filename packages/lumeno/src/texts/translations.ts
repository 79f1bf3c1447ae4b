/*
 * Registers the lumeno texts and derives the type of their keys from the German ones, so a
 * misspelt key does not compile.
 */
import { addTexts, type TextKey, type TextSources, translator } from '@qv/core';
import { deDE } from './de-DE';

export const translationModuleKey = 'lumeno';

// Every other locale shows the German texts.
const bundles: TextSources = { 'de-DE': () => deDE };

export const initializeLumenoTexts = () => addTexts(translationModuleKey, () => bundles);

export type LumenoTextKey = TextKey<typeof deDE>;

export const t = translator<typeof deDE>(translationModuleKey);
