/*
 * Writes amounts, exchange rates, dates and points as a locale wants them, with exceptions where
 * the plain locale format isn't used.
 */
import { formatShortDate } from '@qv/core';
import { type FractionDigits, writeExchangeRate, writeMoney } from '../money/write-money';

/**
 * Bosnian amounts are written by the rules of `sr-Latn-BA`; other locales go through unchanged.
 */
export const formatCurrency = (amount: number, currency: string, locale: string, options?: FractionDigits) =>
  writeMoney(amount, currency, locale === 'bs-BA' ? 'sr-Latn-BA' : locale, options);

/** What one euro is worth in the other of the two currencies. */
export const formatExchangeRate = (currency: string, secondaryCurrency: string, exchangeRate: number, locale: string) =>
  writeExchangeRate(currency === 'EUR' ? secondaryCurrency : currency, String(exchangeRate), (code, amount, options) =>
    formatCurrency(amount, code, locale, options),
  );

export function formatLocalDate(date: Date, locale: string): string {
  // This returns before the spaces are stripped below, so Serbian keeps `05. 03. 2024.` while
  // `hr-HR` itself loses them.
  if (locale === 'sr-RS') return formatShortDate(date, { locale: 'hr-HR' });
  if (locale === 'bs-BA') return `${formatShortDate(date, { locale: 'de-DE' })}.`;
  const text = formatShortDate(date, { locale });
  return locale === 'hr-HR' || locale === 'sk-SK' ? text.replace(/\s/g, '') : text;
}

/**
 * A locale without an entry gets no unit, but the space stays: 999 points in `pl-PL` give "999 ".
 */
const pointUnits: Record<string, string> = {
  'cs-CZ': '°B',
  'de-AT': '°P',
  'de-DE': '°P',
  'hr-HR': 'B',
  'hu-HU': 'P',
  'it-IT': '°P',
  'sk-SK': 'B',
  'sl-SI': 'T',
};

/** "1.234 °P": points are grouped alike in every country. */
export const formatPaybackPoints = (points: number, locale: string) =>
  `${String(points).replace(/\B(?=(\d{3})+(?!\d))/g, '.')} ${pointUnits[locale] ?? ''}`;
