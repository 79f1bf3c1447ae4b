import type { deDE } from './common/de-DE';
import { commonTexts } from './common/sources';
import { addTexts, getTranslation, type TextKey } from './translations';

/** The core's own texts, and the constant under which each package names its own. */
export const translationModuleKey = 'common';

export const getCommonText = (key: TextKey<typeof deDE> | `error.specificMessages.${string}`) =>
  getTranslation(key, translationModuleKey);
export const hasCommonText = (key: `error.specificMessages.${string}`) => getCommonText(key) !== key;

export const startCommonTexts = () => addTexts(translationModuleKey, () => commonTexts);
