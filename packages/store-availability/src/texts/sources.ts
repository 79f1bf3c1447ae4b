import type { TextSources } from '@qv/core';
import { deAT } from './de-AT';
import { deDE } from './de-DE';

/** Each locale's texts, evaluated when the locale is first shown. */
export const availabilityTextBundles: TextSources = {
  'de-AT': () => deAT,
  'de-DE': () => deDE,
};
