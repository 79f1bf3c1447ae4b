/** Every locale code under which the host may start the app. */
export const LOCALES = [
  'bg-BG',
  'bs-BA',
  'cs-CZ',
  'de-AT',
  'de-DE',
  'hr-HR',
  'hu-HU',
  'it-IT',
  'mk-MK',
  'pl-PL',
  'ro-RO',
  'sk-SK',
  'sl-SI',
  'sr-RS',
  'sr-Latn-RS',
] as const;
export type Locale = (typeof LOCALES)[number];

export const FALLBACK_LOCALE = 'de-DE' satisfies Locale;
