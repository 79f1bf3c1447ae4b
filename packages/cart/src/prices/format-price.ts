/*
 * Writes amounts in the cart's currency or converted into a second one, and falls back to
 * NO_AMOUNT when no text results.
 */
import { formatMoney, formatNumber } from '@qv/core';
import type { SecondaryCurrency } from '../service/records';

/** Stands where an amount isn't known. */
export const NO_AMOUNT = '---';

export const formatPrice = (amount: number, currency = '') => formatMoney(amount, currency) || NO_AMOUNT;

function convert(amount: number, { operator, exchangeRate }: SecondaryCurrency) {
  // An empty, zero or unreadable rate becomes NaN, because dividing by 0 would give Infinity. An
  // unknown operator ends as NaN too.
  const rate = Number(exchangeRate) || Number.NaN;
  if (operator === '/') return amount / rate;
  return operator === '*' ? amount * rate : Number.NaN;
}

export function formatSecondaryCurrency(secondaryCurrency: SecondaryCurrency, amount: number) {
  const digits = formatNumber(convert(amount, secondaryCurrency), {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  });
  return digits ? `${digits} ${secondaryCurrency.currencySymbol}` : NO_AMOUNT;
}
