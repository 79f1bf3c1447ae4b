/*
 * Checks how prices and exchange rates are written in different locales.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { buildCurrencyExchangeRate, formatOptionalPrice, formatPrice } from './format-price';

beforeAll(startCore);

// The last column holds functions because the locale is known only once the host has started,
// which is after this table is built.
test.each<[string, string, () => string]>([
  ['de-AT', '1.234,50 €', () => formatPrice('EUR', 1234.5)],
  ['ro-RO', '12,00 lei', () => formatPrice('RON', 12)],
  ['hr-HR', '12,00 BAM', () => formatPrice('BAM', 12)],
  ['bs-BA', '12,00 din.', () => formatPrice('RSD', 12)],
  ['de-DE', ' | 3,00 лв.', () => formatOptionalPrice('BGN', 3, ' | ')],
  ['de-DE', '', () => formatOptionalPrice('BGN', 0, ' | ') + formatOptionalPrice(undefined, 3)],
  ['hr-HR', '1 € = 7,5345 kn', () => buildCurrencyExchangeRate('HRK', '7.5345')],
  ['hu-HU', '1 EUR = 398,00 Ft', () => buildCurrencyExchangeRate('HUF', '398')],
  ['sr-RS', '1 € = 117,12 RSD', () => buildCurrencyExchangeRate('RSD', '117.1234')],
])('%s writes "%s"', (locale, text, write) => {
  startHost({ locale });
  // The formatted texts may hold no-break spaces; the expected ones are typed with plain spaces.
  expect(write().replaceAll('\u00a0', ' ')).toBe(text);
});
