/*
 * Checks the text of prices and of second-currency amounts, with the cases that must end as '---'.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { formatPrice, formatSecondaryCurrency } from './format-price';

beforeAll(startCore);

test.each([
  ['de-DE', 1234.5, 'EUR', '1.234,50 €'],
  ['hu-HU', 1290, 'HUF', '1290 Ft'],
  ['de-DE', 3, 'no currency', '---'],
  ['de-DE', 3, undefined, '---'],
])('%s writes %d %s as "%s"', (locale, amount, currency, text) => {
  startHost({ locale });
  // Formatters may put a no-break space before the currency; \s matches it, so the table can use
  // plain spaces.
  expect(formatPrice(amount, currency).replace(/\s/g, ' ')).toBe(text);
});

// 10 * 1.95583 is 19.5583, shown as 19,56.
test.each([
  ['/', '2', '5,00 лв.'],
  ['*', '1.95583', '19,56 лв.'],
  ['+', '2', '---'],
  ['/', '0', '---'],
  ['*', '', '---'],
])('10 %s "%s" is "%s" in the second currency', (operator, exchangeRate, text) => {
  startHost();
  const symbols = { currencySymbol: 'лв.', displayedFromCurrencySymbol: '€', displayedToCurrencySymbol: 'лв.' };
  expect(formatSecondaryCurrency({ operator, exchangeRate, ...symbols }, 10)).toBe(text);
});
