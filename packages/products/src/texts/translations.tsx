import { FALLBACK_LOCALE, getGlobalConfig, type Locale, type TextKey, type TextOptions } from '@qv/core';
import { createInstance, type i18n as I18n, type ResourceLanguage } from 'i18next';
import { cloneElement, createElement, Fragment, type ReactElement } from 'react';
import type { deDE } from './de-DE';
import { sources } from './sources';

export type ProductTextKey = TextKey<typeof deDE>;

let instance: I18n | undefined;

/** The runtime of the product texts, made at the first look-up. */
function texts(locale: string): I18n {
  if (!instance) {
    instance = createInstance();
    void instance.init({
      initAsync: false,
      showSupportNotice: false,
      fallbackLng: FALLBACK_LOCALE,
      load: 'currentOnly',
      resources: {},
      interpolation: { escapeValue: false },
    });
  }
  for (const needed of [FALLBACK_LOCALE, locale] as Locale[]) {
    const source = sources[needed];
    if (source && !instance.hasResourceBundle(needed, 'translation'))
      instance.addResourceBundle(needed, 'translation', source() as ResourceLanguage);
  }
  return instance;
}

/** The text in the host's current language, in German where that lacks it. */
export function getTranslation(key: ProductTextKey, options?: TextOptions): string {
  const { locale } = getGlobalConfig();
  return texts(locale).t(key, { ...options, lng: locale });
}

export const useT = () => getTranslation;

interface MorvanienProps {
  i18nKey?: ProductTextKey;
  /** A text that is translated already and still holds its tags. */
  defaults?: string;
  /** What each tag becomes; the words of any other tag are plain text. */
  components?: Record<string, ReactElement>;
  values?: TextOptions;
}

/** A text with markup: `<linking>words</linking>` becomes the component given for `linking`. */
export function Morvanien({ i18nKey, defaults = '', components = {}, values }: MorvanienProps) {
  const text = i18nKey ? getTranslation(i18nKey, values) : defaults;
  // Splitting gives the words before a tag, its name and its words, again and again, then the rest.
  const pieces = text.split(/<(\w+)>(.*?)<\/\1>/s).map((words, index, parts) => {
    if (index % 3 === 1) return null;
    const component = index % 3 === 2 && components[parts[index - 1] ?? ''];
    return component ? cloneElement(component, undefined, words) : words;
  });
  return createElement(Fragment, null, ...pieces);
}
