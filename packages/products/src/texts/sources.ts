import type { TextSources } from '@qv/core';
import { deDE } from './de-DE';

/** Each locale's texts, evaluated when the locale is first shown. */
export const sources: TextSources = {
  'de-DE': () => deDE,
};
