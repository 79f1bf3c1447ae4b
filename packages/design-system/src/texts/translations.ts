import { createInstance, type i18n as I18n, type TFunction } from 'i18next';
import { useMemo } from 'react';
import { sources } from './sources';

export const designSystemNameSpace = 'designSystem';
const FALLBACK_LOCALE = 'de-DE';

let instance: I18n | undefined;
let wantedLocale: string | undefined;

// Created at the first look-up: few controls have texts, and the start of the app needs none.
function texts(): I18n {
  if (!instance) {
    instance = createInstance();
    void instance.init({
      initAsync: false,
      showSupportNotice: false,
      ns: [designSystemNameSpace],
      defaultNS: designSystemNameSpace,
      fallbackLng: FALLBACK_LOCALE,
      load: 'currentOnly',
      resources: {},
      interpolation: { escapeValue: false },
    });
    provide(instance, FALLBACK_LOCALE);
    if (wantedLocale) changeDesignSystemLanguage(wantedLocale);
  }
  return instance;
}

function provide(runtime: I18n, locale: string) {
  const source = sources[locale];
  if (source && !runtime.hasResourceBundle(locale, designSystemNameSpace))
    runtime.addResourceBundle(locale, designSystemNameSpace, source());
}

/** Applies to every text that is drawn afterwards. */
export function changeDesignSystemLanguage(locale: string) {
  wantedLocale = locale;
  if (!instance) return;
  provide(instance, locale);
  void instance.changeLanguage(locale);
}

export const getTranslation = (key: `ds.${string}`, options?: Record<string, string | number>): string =>
  texts().t(`${designSystemNameSpace}:${key}`, { ...options });

/** The translate function of a component that draws several texts. */
export function useT(): TFunction {
  const runtime = texts();
  const { language } = runtime;
  return useMemo(() => runtime.getFixedT(language ?? null, designSystemNameSpace), [runtime, language]);
}
