/*
 * Ties registration and lookup of these texts to one module key, so both must keep using the same
 * constant.
 */
import { addTexts, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { bundles } from './sources';

export const translationModuleKey = 'ebon_common_v2';

export const initializeEbonTexts = () => addTexts(translationModuleKey, () => bundles);

export const t = translator<typeof deDE>(translationModuleKey);
