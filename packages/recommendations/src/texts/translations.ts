/*
 * Registers the texts under one module key and reads them through the same key, typed by the
 * German bundle.
 */
import { addTexts, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { recoTextBundles } from './sources';

export const translationModuleKey = 'reco-app-module';

export const initializeRecoTexts = () => addTexts(translationModuleKey, () => recoTextBundles);

export const t = translator<typeof deDE>(translationModuleKey);
