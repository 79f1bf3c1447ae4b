import { addTexts, type TextKey, type TextSources, translator } from '@qv/core';
import { deDE } from './de-DE';

export const translationModuleKey = 'couponing';

export type CouponTextKey = TextKey<typeof deDE>;

const couponTextBundles: TextSources = {
  'de-DE': () => deDE,
};

export const initializeCouponTexts = () => addTexts(translationModuleKey, couponTextBundles);

export const t = translator<typeof deDE>(translationModuleKey);
