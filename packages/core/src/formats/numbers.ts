import { getNumberConventions, NO_BREAK_SPACE } from './conventions';

export interface NumberFormatOptions {
  /** The host's current locale, unless another is named. An unknown one writes as Germany does. */
  locale?: string;
  minimumFractionDigits?: number;
  maximumFractionDigits?: number;
}

interface FractionDigits {
  least: number;
  most: number;
}

/** A limit that the caller names wins over the usual one at the other end. */
function chooseFractionDigits(options: NumberFormatOptions, usual: FractionDigits): FractionDigits {
  const { minimumFractionDigits, maximumFractionDigits } = options;
  const least = minimumFractionDigits ?? Math.min(usual.least, maximumFractionDigits ?? usual.least);
  return { least, most: Math.max(least, maximumFractionDigits ?? usual.most) };
}

function splitExponent(value: number) {
  const [mantissa = '', exponent] = value.toExponential().split('e');
  return { mantissa, exponent: Number(exponent) };
}

/** Rounds half away from zero. The comma is moved in the decimal text, because 1.005 * 100 is less than 100.5. */
function roundToDigits(value: number, { least, most }: FractionDigits) {
  const exact = splitExponent(Math.abs(value));
  const rounded = splitExponent(Math.round(Number(`${exact.mantissa}e${exact.exponent + most}`)));
  const digits = rounded.mantissa
    .replace('.', '')
    .padEnd(rounded.exponent + 1, '0')
    .padStart(most + 1, '0');
  const comma = digits.length - most;
  return {
    isNegative: value < 0 && rounded.mantissa !== '0',
    whole: digits.slice(0, comma),
    fraction: digits.slice(comma).replace(/0+$/, '').padEnd(least, '0'),
  };
}

function write(value: number, options: NumberFormatOptions, usual: FractionDigits, isMoney = false) {
  const { group, moneyGroup = group, groupsFrom = 4, minus = '-' } = getNumberConventions(options.locale);
  const { isNegative, whole, fraction } = roundToDigits(value, chooseFractionDigits(options, usual));
  const grouped = whole.length < groupsFrom ? whole : whole.replace(/\B(?=(\d{3})+$)/g, isMoney ? moneyGroup : group);
  return { sign: isNegative ? minus : '', digits: fraction ? `${grouped},${fraction}` : grouped };
}

/** "1.234,5": with up to three fraction digits, unless the options say otherwise. What is no number gives "". */
export function formatNumber(value: number, options: NumberFormatOptions = {}): string {
  if (!Number.isFinite(value)) return '';
  const { sign, digits } = write(value, options, { least: 0, most: 3 });
  return sign + digits;
}

/**
 * "1.234,50 €", with a no-break space: two fraction digits and none for forint, unless the options say otherwise.
 * A currency that has no symbol in the locale keeps its code ("12,00 RON"). What is no amount or no currency code
 * gives "", so `formatMoney(…) || '---'` names a stand-in.
 */
export function formatMoney(amount: number, currency: string, options: NumberFormatOptions = {}): string {
  if (!Number.isFinite(amount) || !/^[A-Z]{3}$/i.test(currency)) return '';
  const code = currency.toUpperCase();
  const usual = code === 'HUF' ? 0 : 2;
  const { sign, digits } = write(amount, options, { least: usual, most: usual }, true);
  const { symbols, isSymbolFirst } = getNumberConventions(options.locale);
  const symbol = symbols[code] ?? code;
  return sign + (isSymbolFirst ? [symbol, digits] : [digits, symbol]).join(NO_BREAK_SPACE);
}
