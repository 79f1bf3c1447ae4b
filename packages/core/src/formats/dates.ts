import { getDateConventions } from './conventions';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const hoursAheadInWinter = {
  'Europe/Belgrade': 1,
  'Europe/Berlin': 1,
  'Europe/Bratislava': 1,
  'Europe/Bucharest': 2,
  'Europe/Budapest': 1,
  'Europe/Ljubljana': 1,
  'Europe/Prague': 1,
  'Europe/Rome': 1,
  'Europe/Sarajevo': 1,
  'Europe/Skopje': 1,
  'Europe/Sofia': 2,
  'Europe/Vienna': 1,
  'Europe/Warsaw': 1,
  'Europe/Zagreb': 1,
};
export type TimeZone = keyof typeof hoursAheadInWinter;

export interface DateFormatOptions {
  /** The host's current locale, unless another is named. An unknown one writes as Germany does. */
  locale?: string;
  /** The device's own zone, unless one is named. */
  timeZone?: TimeZone;
}

/** All our countries change their clocks on the last Sundays of March and October, at 01:00 UTC. */
function isSummerTime(date: Date) {
  const changeIn = (month: number) => {
    const lastDay = new Date(Date.UTC(date.getUTCFullYear(), month - 1, 31, 1));
    return lastDay.getTime() - lastDay.getUTCDay() * DAY;
  };
  return date.getTime() >= changeIn(3) && date.getTime() < changeIn(10);
}

/** A date whose UTC fields read as the clocks of the zone do. */
function toWallClock(date: Date, timeZone?: TimeZone) {
  const ahead = timeZone
    ? (hoursAheadInWinter[timeZone] + (isSummerTime(date) ? 1 : 0)) * HOUR
    : -date.getTimezoneOffset() * MINUTE;
  return new Date(date.getTime() + ahead);
}

/**
 * Fills a pattern such as "EEE, dd.MM.yyyy HH:mm". `d`, `M`, `H` and `m` get a leading zero when doubled, `yyyy` is the
 * year, `EEE` the short and `EEEE` the long weekday; every other sign stands for itself. What is no date gives "".
 */
export function formatDate(date: Date, pattern: string, { locale, timeZone }: DateFormatOptions = {}): string {
  if (!Number.isFinite(date?.getTime?.())) return '';
  const clock = toWallClock(date, timeZone);
  const { weekdays, shortWeekdays } = getDateConventions(locale);
  const numbers: Record<string, number> = {
    y: clock.getUTCFullYear(),
    M: clock.getUTCMonth() + 1,
    d: clock.getUTCDate(),
    H: clock.getUTCHours(),
    m: clock.getUTCMinutes(),
  };
  return pattern.replace(/([EyMdHm])\1*/g, (field, letter: string) => {
    if (letter !== 'E') return String(numbers[letter]).padStart(field.length, '0');
    return (field.length > 3 ? weekdays : shortWeekdays).split(' ')[clock.getUTCDay()] ?? '';
  });
}

/** Day, month and year as the locale arranges them: "06.05.2024", "2024. 05. 06.". */
export const formatShortDate = (date: Date, options: DateFormatOptions = {}) =>
  formatDate(date, getDateConventions(options.locale).date, options);

/** The long weekday, day and month as the locale arranges them: "Montag, 06.05.", "05. 06., hétfő". */
export const formatWeekdayAndDate = (date: Date, options: DateFormatOptions = {}) =>
  formatDate(date, getDateConventions(options.locale).weekdayAndDate, options);
