/*
 * Holds how each locale writes numbers, money and dates, as tables that the formatters read. A
 * lookup takes the named locale, or else the one in the global config, resolves it through the
 * aliases and returns one row. The rows are data only: rounding and grouping happen in
 * `numbers.ts`, and the patterns are filled in `dates.ts`.
 */
import { getGlobalConfig } from '../config/global-config';
import { FALLBACK_LOCALE, type Locale } from '../texts/locales';

// How each country writes, after the Unicode locale data. We hold it ourselves because `Intl` differs from phone to
// phone, and takes the device's language for a locale that it doesn't know.

export const NO_BREAK_SPACE = '\u00a0';

/** All our countries write a decimal comma. */
interface NumberConventions {
  /** Stands between thousands. */
  group: string;
  /**
   * Takes the place of `group` in amounts of money: Austria separates plain thousands with a
   * no-break space, but writes "€ 1.234,50".
   */
  moneyGroup?: string;
  /** How many digits a number must have to be grouped, where four are not enough. */
  groupsFrom?: number;
  /**
   * A plain hyphen is used where this is absent.
   */
  minus?: string;
  /**
   * The minus still goes before the symbol, as in "-€ 1.234,50".
   */
  isSymbolFirst?: boolean;
  /** Any other currency is written with its code. */
  symbols: Record<string, string>;
}

/**
 * `date` and `weekdayAndDate` are patterns for `formatDate`, which replaces the letters E, y, M,
 * d, H and m wherever they occur. Text added to a pattern must avoid these letters; the Cyrillic
 * "г." passes through untouched.
 */
interface DateConventions {
  date: string;
  weekdayAndDate: string;
  /** From Sunday on, with blanks between them. */
  weekdays: string;
  /**
   * In the same order as `weekdays`. `formatDate` splits both at each blank and picks by the day's
   * index, so a name may contain a dot but no blank, and there must be seven.
   */
  shortWeekdays: string;
}

/**
 * A locale added to `Locale` won't compile until both tables have a row for it. Latin Serbian is
 * left out because an alias leads it to the row of `sr-RS`.
 */
type ByLocale<Conventions> = Record<Exclude<Locale, 'sr-Latn-RS'>, Conventions>;

/**
 * Without `groupsFrom`, grouping starts at four digits: 1234 becomes "1.234" in `de-DE` but stays
 * "1234" in `pl-PL`, while 12345 is grouped in both. Romania lists no symbols, so even euros
 * appear there as "EUR".
 */
const numbers: ByLocale<NumberConventions> = {
  'bg-BG': { group: NO_BREAK_SPACE, groupsFrom: 5, symbols: { BGN: 'лв.', EUR: '€' } },
  'bs-BA': { group: '.', symbols: { BAM: 'KM', EUR: '€', HRK: 'kn', RSD: 'din.' } },
  'cs-CZ': { group: NO_BREAK_SPACE, symbols: { CZK: 'Kč', EUR: '€' } },
  'de-AT': { group: NO_BREAK_SPACE, moneyGroup: '.', isSymbolFirst: true, symbols: { EUR: '€' } },
  'de-DE': { group: '.', symbols: { EUR: '€' } },
  'hr-HR': { group: '.', minus: '\u2212', symbols: { EUR: '€', HRK: 'kn' } },
  'hu-HU': { group: NO_BREAK_SPACE, groupsFrom: 5, symbols: { HUF: 'Ft' } },
  'it-IT': { group: '.', groupsFrom: 5, symbols: { EUR: '€' } },
  'mk-MK': { group: '.', symbols: { EUR: '€', MKD: 'ден.' } },
  'pl-PL': { group: NO_BREAK_SPACE, groupsFrom: 5, symbols: { EUR: '€', PLN: 'zł' } },
  'ro-RO': { group: '.', symbols: {} },
  'sk-SK': { group: NO_BREAK_SPACE, symbols: { EUR: '€' } },
  'sl-SI': { group: '.', groupsFrom: 5, minus: '\u2212', symbols: { EUR: '€' } },
  'sr-RS': { group: '.', symbols: { BAM: 'KM', EUR: '€' } },
};

const dates: ByLocale<DateConventions> = {
  'bg-BG': {
    date: 'dd.MM.yyyy г.',
    weekdayAndDate: 'EEEE, dd.MM',
    weekdays: 'неделя понеделник вторник сряда четвъртък петък събота',
    shortWeekdays: 'нд пн вт ср чт пт сб',
  },
  'bs-BA': {
    date: 'dd. MM. yyyy.',
    weekdayAndDate: 'EEEE, dd. MM.',
    weekdays: 'nedjelja ponedjeljak utorak srijeda četvrtak petak subota',
    shortWeekdays: 'ned pon uto sri čet pet sub',
  },
  'cs-CZ': {
    date: 'dd. MM. yyyy',
    weekdayAndDate: 'EEEE dd. MM.',
    weekdays: 'neděle pondělí úterý středa čtvrtek pátek sobota',
    shortWeekdays: 'ne po út st čt pá so',
  },
  'de-AT': {
    date: 'dd.MM.yyyy',
    weekdayAndDate: 'EEEE, dd.MM.',
    weekdays: 'Sonntag Montag Dienstag Mittwoch Donnerstag Freitag Samstag',
    shortWeekdays: 'So. Mo. Di. Mi. Do. Fr. Sa.',
  },
  'de-DE': {
    date: 'dd.MM.yyyy',
    weekdayAndDate: 'EEEE, dd.MM.',
    weekdays: 'Sonntag Montag Dienstag Mittwoch Donnerstag Freitag Samstag',
    shortWeekdays: 'So. Mo. Di. Mi. Do. Fr. Sa.',
  },
  'hr-HR': {
    date: 'dd. MM. yyyy.',
    weekdayAndDate: 'EEEE, dd. MM.',
    weekdays: 'nedjelja ponedjeljak utorak srijeda četvrtak petak subota',
    shortWeekdays: 'ned pon uto sri čet pet sub',
  },
  'hu-HU': {
    date: 'yyyy. MM. dd.',
    weekdayAndDate: 'MM. dd., EEEE',
    weekdays: 'vasárnap hétfő kedd szerda csütörtök péntek szombat',
    shortWeekdays: 'V H K Sze Cs P Szo',
  },
  'it-IT': {
    date: 'dd/MM/yyyy',
    weekdayAndDate: 'EEEE dd/MM',
    weekdays: 'domenica lunedì martedì mercoledì giovedì venerdì sabato',
    shortWeekdays: 'dom lun mar mer gio ven sab',
  },
  'mk-MK': {
    date: 'dd.MM.yyyy г.',
    weekdayAndDate: 'EEEE, dd.MM',
    weekdays: 'недела понеделник вторник среда четврток петок сабота',
    shortWeekdays: 'нед. пон. вто. сре. чет. пет. саб.',
  },
  'pl-PL': {
    date: 'dd.MM.yyyy',
    weekdayAndDate: 'EEEE, dd.MM',
    weekdays: 'niedziela poniedziałek wtorek środa czwartek piątek sobota',
    shortWeekdays: 'niedz. pon. wt. śr. czw. pt. sob.',
  },
  'ro-RO': {
    date: 'dd.MM.yyyy',
    weekdayAndDate: 'EEEE, dd.MM',
    weekdays: 'duminică luni marți miercuri joi vineri sâmbătă',
    shortWeekdays: 'dum. lun. mar. mie. joi vin. sâm.',
  },
  'sk-SK': {
    date: 'dd. MM. yyyy',
    weekdayAndDate: 'EEEE dd. MM.',
    weekdays: 'nedeľa pondelok utorok streda štvrtok piatok sobota',
    shortWeekdays: 'ne po ut st št pi so',
  },
  'sl-SI': {
    date: 'dd. MM. yyyy',
    weekdayAndDate: 'EEEE, dd. MM.',
    weekdays: 'nedelja ponedeljek torek sreda četrtek petek sobota',
    shortWeekdays: 'ned. pon. tor. sre. čet. pet. sob.',
  },
  'sr-RS': {
    date: 'dd.MM.yyyy.',
    weekdayAndDate: 'EEEE, dd. MM.',
    weekdays: 'nedelja ponedeljak utorak sreda četvrtak petak subota',
    shortWeekdays: 'ned pon uto sre čet pet sub',
  },
};

// Our Serbian is Latin in any case, and is written in Bosnia as it is in Serbia.
const aliases: Record<string, string> = { 'sr-Latn-RS': 'sr-RS', 'sr-Latn-BA': 'sr-RS' };

/**
 * The default is read anew on each call that names no locale, so the output follows a change of
 * the host's locale without any reset here.
 */
function pick<Conventions>(table: ByLocale<Conventions>, locale = getGlobalConfig().locale): Conventions {
  // Only whole tags match: "sr-Latn-BA" becomes `sr-RS` through its alias, while "fr-FR" or a bare
  // "de" finds no row and takes the fallback.
  return table[(aliases[locale] ?? locale) as keyof typeof table] ?? table[FALLBACK_LOCALE];
}

export const getNumberConventions = (locale?: string) => pick(numbers, locale);
export const getDateConventions = (locale?: string) => pick(dates, locale);
