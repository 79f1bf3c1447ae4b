import { createInstance, type i18n as I18n } from 'i18next';
import { followLanguage } from './language';
import { FALLBACK_LOCALE } from './locales';

export function createRuntime(): I18n {
  const runtime = createInstance({
    initAsync: false,
    showSupportNotice: false,
    fallbackLng: FALLBACK_LOCALE,
    load: 'currentOnly',
    resources: {},
    interpolation: { escapeValue: false },
    react: { useSuspense: false },
  });
  void runtime.init();
  return runtime;
}

function createSharedRuntime() {
  const runtime = createRuntime();
  followLanguage(language => void runtime.changeLanguage(language));
  return runtime;
}

/** The shared translation runtime. In a file of its own, because the start of the app must not wait for it. */
export const i18n = createSharedRuntime();
