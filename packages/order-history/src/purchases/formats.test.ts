/*
 * Compares receipt texts with what the formatters write for several locales.
 */
import { formatCurrency, formatExchangeRate, formatLocalDate, formatPaybackPoints } from './formats';

/**
 * Months count from zero, so this is 5 March.
 */
const date = new Date(2024, 2, 5);

test.each([
  ['12,00 RSD', formatCurrency(12, 'RSD', 'bs-BA', { maximumFractionDigits: 0 })],
  ['1 € = 7,5345 kn', formatExchangeRate('EUR', 'HRK', 7.5345, 'hr-HR')],
  ['1 € = 7,5345 kn', formatExchangeRate('HRK', 'EUR', 7.5345, 'hr-HR')],
  ['05.03.2024.', formatLocalDate(date, 'bs-BA')],
  ['05.03.2024', formatLocalDate(date, 'sk-SK')],
  ['05. 03. 2024.', formatLocalDate(date, 'sr-RS')],
  ['-1.234.567 °P', formatPaybackPoints(-1234567, 'de-DE')],
  ['999 ', formatPaybackPoints(999, 'pl-PL')],
])('a receipt writes "%s"', (text, written) => {
  // No-break spaces become plain ones, so the table can be typed with ordinary spaces.
  expect(written.replaceAll('\u00a0', ' ')).toBe(text);
});
