import { formatDate as fillPattern, getGlobalConfig, type TimeZone } from '@qv/core';

const DEFAULT_FORMAT = 'dd.MM.yyyy';

const dateFormats: Record<string, string | undefined> = {
  'bg-BG': 'dd.MM.yyyy г.',
  'bs-BA': 'dd. MM. yyyy.',
  'hr-BA': 'dd. MM. yyyy.',
  'hr-HR': 'dd.MM.yyyy.',
  'hu-HU': 'yyyy.MM.dd.',
  'it-IT': 'dd/MM/yyyy',
  'sk-SK': 'dd. MM. yyyy',
  'sl-SI': 'dd. MM. yyyy',
  'sr-BA': 'dd. MM. yyyy.',
  'sr-Latn-RS': 'dd.MM.yyyy.',
  'sr-RS': 'dd.MM.yyyy.',
};

// A coupon ends when the shop's day does, wherever the phone is.
const timeZones: Record<string, TimeZone | undefined> = {
  'bg-BG': 'Europe/Sofia',
  'bs-BA': 'Europe/Sarajevo',
  'cs-CZ': 'Europe/Prague',
  'de-AT': 'Europe/Vienna',
  'de-DE': 'Europe/Berlin',
  'hr-BA': 'Europe/Sarajevo',
  'hr-HR': 'Europe/Zagreb',
  'hu-HU': 'Europe/Budapest',
  'it-IT': 'Europe/Rome',
  'pl-PL': 'Europe/Warsaw',
  'ro-RO': 'Europe/Bucharest',
  'sk-SK': 'Europe/Bratislava',
  'sl-SI': 'Europe/Ljubljana',
  'sr-BA': 'Europe/Sarajevo',
  'sr-Latn-RS': 'Europe/Belgrade',
  'sr-RS': 'Europe/Belgrade',
};

export const getTemplate = (locale: string) => dateFormats[locale] ?? DEFAULT_FORMAT;

// A date is never broken over two lines.
export const formatDate = (instant: Date, locale: string) =>
  fillPattern(instant, getTemplate(locale).replaceAll(' ', '\u00a0'), { locale, timeZone: timeZones[locale] });

/** A date of a coupon's validity, as the customer's locale writes it; what is no date gives "". */
export const parseDateByISO = (date: string) => formatDate(new Date(date), getGlobalConfig().locale);
