/*
 * Registers the loyalty texts under one module key and offers the typed lookup that reads them by
 * that key.
 */
import { addTexts, translator } from '@qv/core';
import type { LoyaltyTexts } from './de-DE';
import { loyaltyTextBundles } from './sources';

export const translationModuleKey = 'payback';

export const initializeLoyaltyTexts = () => addTexts(translationModuleKey, () => loyaltyTextBundles);

export const t = translator<Pick<LoyaltyTexts, 'app' | 'error'>>(translationModuleKey);
