import { addTexts, type TextKey, type TextSources, translator } from '@qv/core';
import { deDE } from './de-DE';

export const translationModuleKey = 'reco-app-module';

export type RecoTextKey = TextKey<typeof deDE>;

const recoTextBundles: TextSources = {
  'de-DE': () => deDE,
};

export const initializeRecoTexts = () => addTexts(translationModuleKey, recoTextBundles);

export const t = translator<typeof deDE>(translationModuleKey);
