import { type DesignSystemTexts, deDE } from './de-DE';

/** Each locale's texts, evaluated when the locale is first shown. */
export const sources: Record<string, () => DesignSystemTexts> = {
  'de-DE': () => deDE,
};
