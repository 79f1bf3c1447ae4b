import { addTexts, type TextKey, type TextSources, translator } from '@qv/core';
import { deDE } from './de-DE';

export const translationModuleKey = 'ebon_common_v2';

export type EbonTextKey = TextKey<typeof deDE>;

// North Macedonia has no bundle and reads the German texts.
const bundles: TextSources = {
  'de-DE': () => deDE,
};

export const initializeEbonTexts = () => addTexts(translationModuleKey, bundles);

export const t = translator<typeof deDE>(translationModuleKey);
