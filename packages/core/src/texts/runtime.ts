import { createInstance, type i18n as I18n } from 'i18next';
import { FALLBACK_LOCALE } from './locales';

/** The shared translation runtime. In a file of its own, because the start of the app must not wait for it. */
export const i18n: I18n = createInstance({
  initAsync: false,
  showSupportNotice: false,
  fallbackLng: FALLBACK_LOCALE,
  load: 'currentOnly',
  resources: {},
  interpolation: { escapeValue: false },
  react: { useSuspense: false },
});
void i18n.init();
