/*
 * Registers the search screen's texts under a module key and makes the `t` that looks them up
 * under the same key.
 */
import { addTexts, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { texts } from './sources';

export const translationModuleKey = 'search';

export const initializeSearchTexts = () => addTexts(translationModuleKey, () => texts);

export const t = translator<typeof deDE>(translationModuleKey);
