/*
 * Turns the amounts of a receipt into text, with the second currency behind the first where both
 * are known.
 */
import { formatCurrency } from '@qv/order-history';
import type { EBon } from './ebon';

/**
 * 12.5 EUR and 24.45 BGN give "12,50 € | 24,45 лв." in German. A second amount of 0 is still
 * written.
 */
function inBothCurrencies({ currency, secondaryCurrency }: EBon, locale: string, amount: number, secondary?: number) {
  const text = formatCurrency(amount, currency, locale);
  return secondaryCurrency && secondary !== undefined
    ? `${text} | ${formatCurrency(secondary, secondaryCurrency, locale)}`
    : text;
}

export const formatTotalAmount = (eBon: EBon, locale: string) =>
  inBothCurrencies(eBon, locale, eBon.totalAmount, eBon.totalAmountSecondaryCurrency);

/**
 * A discount of 0 is an amount, not a dash.
 */
export const formatDiscount = (eBon: EBon, locale: string) =>
  eBon.discount === undefined ? '-' : inBothCurrencies(eBon, locale, eBon.discount, eBon.discountSecondaryCurrency);

export const isValidNumberOfPaybackPoints = (points?: number): points is number => points !== undefined && points > 0;
