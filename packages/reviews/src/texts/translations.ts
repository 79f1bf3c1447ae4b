/*
 * Registers the review texts under one module key and provides the `t` that looks them up there.
 */
import { addTexts, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { reviewTextBundles } from './sources';

export const translationModuleKey = 'brissel';

export const initializeReviewTexts = () => addTexts(translationModuleKey, () => reviewTextBundles);

export const t = translator<typeof deDE>(translationModuleKey);
