/*
 * Registers the bundles under one module key and gives components a translator bound to the same
 * key.
 */
import { addTexts, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { bundles } from './sources';

export const translationModuleKey = 'retail-media';

export const initializeI18n = () => addTexts(translationModuleKey, () => bundles);

const t = translator<typeof deDE>(translationModuleKey);

export const useTranslation = () => ({ t });
