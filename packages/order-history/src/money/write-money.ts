import { formatMoney, type NumberFormatOptions } from '@qv/core';

export type FractionDigits = Omit<NumberFormatOptions, 'locale'>;

const symbols: Record<string, string> = { RON: 'lei', BGN: 'лв.', BAM: 'KM' };

const exactly = (digits: number): FractionDigits => ({
  minimumFractionDigits: digits,
  maximumFractionDigits: digits,
});

/** What the amounts of orders and of receipts have in common. */
export function writeMoney(amount: number, currency: string, locale: string, options?: FractionDigits) {
  const text = formatMoney(amount, currency, {
    ...(currency === 'RSD' ? exactly(2) : options),
    locale: locale === 'de-AT' ? 'de-DE' : locale,
  });
  const symbol = locale !== 'hr-HR' && symbols[currency];
  return symbol ? text.replace(currency, symbol) : text;
}

/** "1 € = 7,5345 kn": the rate with as many decimals as it has, a whole one with two. */
export function writeExchangeRate(
  currency: string,
  rate: string,
  format: (currency: string, amount: number, options: FractionDigits) => string,
) {
  const decimals = rate.split('.')[1]?.length || 2;
  return `${format('EUR', 1, exactly(0))} = ${format(currency, Number(rate), exactly(decimals))}`;
}
