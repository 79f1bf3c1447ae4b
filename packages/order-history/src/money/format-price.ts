/*
 * Writes prices and rates in the locale that the global config names at the moment of the call.
 */
import { getGlobalConfig } from '@qv/core';
import { type FractionDigits, writeExchangeRate, writeMoney } from './write-money';

export const formatPrice = (currency: string, amount: number, options?: FractionDigits) =>
  writeMoney(amount, currency, getGlobalConfig().locale, options);

/** The empty text without a currency, without an amount, and for 0. */
export const formatOptionalPrice = (currency?: string, amount?: number, prefix = '') =>
  currency && amount ? prefix + formatPrice(currency, amount) : '';

/**
 * The rate stays a text because its length after the point sets the decimals: "7.5345" keeps four.
 */
export const buildCurrencyExchangeRate = (currency: string, exchangeRate: string) =>
  writeExchangeRate(currency, exchangeRate, formatPrice);
