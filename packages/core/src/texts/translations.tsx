import { changeDesignSystemLanguage } from '@qv/design-system';
import type { ResourceLanguage, TFunction } from 'i18next';
import type { ComponentProps } from 'react';
import { Trans } from 'react-i18next';
import { subscribeGlobalConfig } from '../config/global-config';
import { deepEqual } from '../deep-equal';
import { changeLanguage } from './language';
import { FALLBACK_LOCALE, type Locale } from './locales';
import { initIntlPolyfill } from './plural-rules';
import { i18n } from './runtime';

type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';
type WithoutForm<Key> = Key extends `${string}_${PluralForm}` ? never : Key;
type Counted<Key> = Key extends `${infer Name}_${PluralForm}` ? Name : never;
/** The shape that every further locale of a bundle must have: the same keys; the forms of a counted text may differ. */
export type Texts<Bundle> = {
  [Key in keyof Bundle as WithoutForm<Key>]: Bundle[Key] extends string ? string : Texts<Bundle[Key]>;
} & { [Key in Counted<keyof Bundle> as `${Key}_other`]: string } & {
  [Key in Counted<keyof Bundle> as `${Key}_${Exclude<PluralForm, 'other'>}`]?: string;
};

/** Every key of a bundle with its path, such as "hintView.error.title". */
export type TextKey<Bundle> = {
  [Key in keyof Bundle & string]: Bundle[Key] extends string
    ? WithoutForm<Key> | Counted<Key>
    : `${Key}.${TextKey<Bundle[Key]>}`;
}[keyof Bundle & string];

/** Values for placeholders by name; `count` also chooses the plural form. */
export type TextOptions = Record<string, unknown> & { count?: number };

/** Where each locale's bundle comes from; it is evaluated when the locale is first needed. */
export type TextSources = Partial<Record<Locale, () => object>>;

const sources = new Map<string, () => TextSources>();

export function addResourceBundle(locale: string, bundle: object, namespace: string) {
  if (namespace === undefined || namespace === null) throw new Error('Missing module parameter.');
  const held: unknown = i18n.getResourceBundle(locale, namespace);
  if (!held) {
    i18n.addResourceBundle(locale, namespace, bundle as ResourceLanguage);
  } else if (!deepEqual(held, bundle)) {
    throw new Error(`A translation with the same namespace: ${namespace} was already defined.`);
  }
}

/** Offers a feature's texts. Their table is evaluated with the first text, and only the locales that are shown ever are. */
export function addTexts(namespace: string, getSources: () => TextSources) {
  const former = sources.get(namespace);
  if (former && former() !== getSources())
    throw new Error(`A translation with the same namespace: ${namespace} was already defined.`);
  sources.set(namespace, getSources);
}

function provide(locale: string, namespace: string) {
  const source = sources.get(namespace)?.()[locale as Locale];
  if (source && !i18n.hasResourceBundle(locale, namespace)) addResourceBundle(locale, source(), namespace);
}

function prepare(namespace: string) {
  provide(FALLBACK_LOCALE, namespace);
  if (i18n.language) provide(i18n.language, namespace);
}

/** The text in the current language, in German where that lacks it, else the key itself. */
export function getTranslation(key: string, namespace: string, options?: TextOptions): string {
  prepare(namespace);
  return i18n.t(`${namespace}:${key}`, { ...options });
}

/** Whether a key that was put together has a text. A group has none, and a counted text only with its `count`. */
export function hasTranslation(key: string, namespace: string, options?: TextOptions): boolean {
  prepare(namespace);
  return i18n.exists(`${namespace}:${key}`, { ...options, returnObjects: false });
}

/** A feature's own `t`, which takes only the keys of its bundle. */
export function translator<Bundle>(namespace: string) {
  return (key: TextKey<Bundle>, options?: TextOptions) => getTranslation(key, namespace, options);
}

type TransComponentProps = Omit<ComponentProps<typeof Trans>, 'i18nKey' | 'i18n' | 'ns' | 't' | 'values'> & {
  values?: object;
  i18nKey: string;
  module: string;
};

// The markup reader turns a "<" that opens no tag into "&lt;", so it travels as a placeholder.
const readMarkup = ((key: string, options: TextOptions) =>
  i18n.t(key, options).replace(/<(?!\/?\w+\s*\/?>)/g, '{{lessThanSign}}')) as TFunction;

/** A text with markup: its numbered tags become the given components. */
export function TransComponent({
  i18nKey,
  module,
  children,
  components = children ? undefined : [],
  tOptions,
  count = tOptions?.count,
  values,
  ...rest
}: TransComponentProps) {
  prepare(module);
  // Placeholders are filled after the markup has been read: the name of a product may hold a "<".
  return (
    <Trans
      {...rest}
      i18n={i18n}
      i18nKey={`${module}:${i18nKey}`}
      t={readMarkup}
      components={components}
      count={count}
      values={{ ...values, lessThanSign: '<' }}
      tOptions={{ defaultValue: i18nKey, ...tOptions, skipInterpolation: true }}
    >
      {children}
    </Trans>
  );
}

interface TranslationRegistration {
  lang: string;
  translationBundles: readonly { module: string; bundle: object }[];
}
export function registerTranslations(...registrations: readonly TranslationRegistration[]) {
  for (const { lang, translationBundles } of registrations) {
    for (const { module, bundle } of translationBundles) addResourceBundle(lang, bundle, module);
  }
}

export function startTranslations() {
  initIntlPolyfill();
  // First of all listeners: features read texts in theirs.
  subscribeGlobalConfig(({ locale }) => {
    changeLanguage(locale);
    changeDesignSystemLanguage(locale);
  });
}
