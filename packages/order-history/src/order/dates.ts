import { formatDate as fillPattern } from '@qv/core';

type Patterns = readonly [date: string, dayMonth: string];

const plain: Patterns = ['dd.MM.yyyy', 'dd.MM.'];
const withWeekday: Patterns = ['dd.MM.yyyy', 'EEE, dd.MM.'];
const spaced: Patterns = ['dd. MM. yyyy', 'EEE, dd. MM.'];
const serbian: Patterns = ['d. M. yyyy.', 'EEE., d. M.'];

const patterns: Record<string, Patterns> = {
  'bg-BG': ['dd.MM.yyyy r.', 'dd.MM.'],
  'bs-BA': ['dd.MM.yyyy.', 'dd.MM.'],
  'cs-CZ': plain,
  'de-AT': withWeekday,
  'de-DE': withWeekday,
  'hr-HR': ['dd.MM.yyyy.', 'EEE., dd.MM.'],
  'hu-HU': ['yyyy. MM. dd.', 'MM. dd., EEE'],
  'it-IT': ['dd/MM/yyyy', 'EEE. dd/MM'],
  'pl-PL': withWeekday,
  'ro-RO': withWeekday,
  'sk-SK': spaced,
  'sl-SI': spaced,
  'sr-Latn-RS': serbian,
  'sr-RS': serbian,
};

// A date is never broken over two lines.
const write = (date: Date, pattern: string, locale: string) =>
  fillPattern(date, pattern.replaceAll(' ', '\u00a0'), { locale });

export const formatDate = (date: Date, locale: string) => write(date, (patterns[locale] ?? plain)[0], locale);
export const formatDayMonth = (date: Date, locale: string) => write(date, (patterns[locale] ?? plain)[1], locale);
export const formatTime = (date: Date) => fillPattern(date, 'HH:mm');

/** Nothing for a text that is no date. */
export function readDate(text?: string): Date | undefined {
  const time = Date.parse(text ?? '');
  return Number.isNaN(time) ? undefined : new Date(time);
}

/** A service's date as `formatDate` writes it; one that can't be read stays as it came. */
export function formatReceivedDate(text: string | undefined, locale: string): string {
  const date = readDate(text);
  return date ? formatDate(date, locale) : (text ?? '');
}

/** The same time of day, so many days from now: a day is not 24 hours when the clocks change. */
export function daysFromNow(days: number): Date {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
}
