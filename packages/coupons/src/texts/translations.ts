/*
 * Registers the coupon texts under one module key and offers `t`, which reads them by that key and
 * takes its type from the German texts.
 */
import { addTexts, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { couponTextBundles } from './sources';

export const translationModuleKey = 'couponing';

export const initializeCouponTexts = () => addTexts(translationModuleKey, () => couponTextBundles);

export const t = translator<typeof deDE>(translationModuleKey);
