/*
 * Registers the bundles under one module key and reads them through a translator typed by the
 * German bundle.
 */
import { addTexts, translator } from '@qv/core';
import type { deDE } from './bundles';
import { bundles } from './sources';

export const translationModuleKey = 'nubo_utils';

export const initializeAlternativesTexts = () => addTexts(translationModuleKey, () => bundles);

export const t = translator<typeof deDE>(translationModuleKey);
