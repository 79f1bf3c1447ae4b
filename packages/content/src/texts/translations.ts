/*
 * Registers the texts and looks them up under one shared key.
 */
import { addTexts, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { texts } from './sources';

const translationModuleKey = 'content';

/**
 * The texts are handed over as a function.
 */
export const initializeContentTexts = () => addTexts(translationModuleKey, () => texts);

export const t = translator<typeof deDE>(translationModuleKey);
