import type { i18n as I18n, ResourceLanguage } from 'i18next';
import { cloneElement, createElement, Fragment, type ReactElement } from 'react';
import { getGlobalConfig } from '../config/global-config';
import { FALLBACK_LOCALE, type Locale } from './locales';
import { createRuntime } from './runtime';
import type { TextOptions, TextSources } from './translations';

interface MarkupTextProps<Key extends string = string> {
  i18nKey?: Key;
  /** In place of a key: a text that is translated already and still holds its tags. */
  defaults?: string;
  /** What each tag becomes: by name for `<bold>`, in a list for `<0>`. The words of any other tag are plain text. */
  components?: Readonly<Record<string, ReactElement>> | readonly ReactElement[];
  values?: TextOptions;
  /** Chooses the plural form, as `count` among the values does. */
  count?: number;
}

export interface PackageTexts<Key extends string> {
  /** The text in the host's current language, in German where that lacks it, else the key itself. */
  getTranslation: (key: Key, options?: TextOptions) => string;
  /** `getTranslation` for a view; a change of language shows at the view's next drawing. */
  useT: () => (key: Key, options?: TextOptions) => string;
  /** Whether a key that was put together has a text. A group has none, and a counted text only with its `count`. */
  hasText: (key: string, options?: TextOptions) => key is Key;
  /** A text whose tags become the given components; it belongs inside a `Text`. */
  Morvanien: (props: MarkupTextProps<Key>) => ReactElement;
}

const NAMESPACE = 'translation';
const taggedWords = /<(\w+)>(.*?)<\/\1>/s;

/**
 * The texts of a package that keeps them apart from the shared runtime. Needs no start function: the runtime is made,
 * and a locale's bundle evaluated, at the first look-up.
 *
 *     export const { getTranslation, useT, hasText, Morvanien } = createPackageTexts<TextKey<typeof deDE>>(sources);
 */
export function createPackageTexts<Key extends string = string>(sources: TextSources): PackageTexts<Key> {
  let runtime: I18n | undefined;

  function current() {
    runtime ??= createRuntime();
    const { locale } = getGlobalConfig();
    for (const needed of [FALLBACK_LOCALE, locale]) {
      const source = sources[needed as Locale];
      if (source && !runtime.hasResourceBundle(needed, NAMESPACE))
        runtime.addResourceBundle(needed, NAMESPACE, source() as ResourceLanguage);
    }
    return { runtime, lng: locale };
  }

  function getTranslation(key: Key, options?: TextOptions): string {
    const { runtime, lng } = current();
    return runtime.t(key as string, { ...options, lng });
  }

  function hasText(key: string, options?: TextOptions): key is Key {
    const { runtime, lng } = current();
    return runtime.exists(key, { ...options, lng, returnObjects: false });
  }

  // biome-ignore lint/correctness/noComponentHookFactories: made once per package, never while drawing
  function Morvanien({ i18nKey, defaults = '', components = [], values, count = values?.count }: MarkupTextProps<Key>) {
    const { runtime, lng } = current();
    const options = { ...values, count };
    // Placeholders are filled after the markup has been read: the name of a store may hold a "<".
    const text = i18nKey ? getTranslation(i18nKey, { ...options, skipInterpolation: true }) : defaults;
    const byTag = new Map(Object.entries(components));
    // Splitting gives the words before a tag, its name and its words, again and again, then the rest.
    const pieces = text.split(taggedWords).map((piece, index, all) => {
      if (index % 3 === 1) return null;
      const words = runtime.services.interpolator.interpolate(piece, options, lng, {});
      const component = index % 3 === 2 && byTag.get(all[index - 1] ?? '');
      return component ? cloneElement(component, undefined, words) : words;
    });
    return createElement(Fragment, null, ...pieces);
  }

  return { getTranslation, useT: () => getTranslation, hasText, Morvanien };
}
