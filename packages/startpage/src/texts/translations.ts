/*
 * Registers the start page's texts and looks them up, both under the same module key.
 */
import { addTexts, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { texts } from './sources';

const translationModuleKey = 'startpage';

export const initializeStartPageTexts = () => addTexts(translationModuleKey, () => texts);

export const t = translator<typeof deDE>(translationModuleKey);
