/*
 * Runs the number, money and date formatters against a simulated host. Most number and money cases
 * name a locale; the others rely on the host's default, which is expected to write as Germany
 * does. The date cases cover the current locale and the named time zones separately.
 */
import { startHost } from '@qv/host-simulator/testing';
import { startCore } from '../start';
import { formatDate, formatShortDate, formatWeekdayAndDate } from './dates';
import { formatMoney, formatNumber, type NumberFormatOptions } from './numbers';

startCore();

test.each<[number, NumberFormatOptions, string]>([
  [1234.5, {}, '1.234,5'],
  [1234.5, { locale: 'pl-PL' }, '1234,5'],
  [12345.5, { locale: 'pl-PL' }, '12\u00a0345,5'],
  [-1.5, { locale: 'hr-HR' }, '\u22121,5'],
  [1234.5, { locale: 'fr-FR' }, '1.234,5'],
  [1.005, { maximumFractionDigits: 2 }, '1,01'],
  [999.9996, {}, '1.000'],
  [-0.001, { minimumFractionDigits: 2, maximumFractionDigits: 2 }, '0,00'],
  [1e-7, { maximumFractionDigits: 10 }, '0,0000001'],
  [123456789012.5, { maximumFractionDigits: 10 }, '123.456.789.012,5'],
  [Number.NaN, {}, ''],
])('the number %s with %j reads "%s"', (value, options, expected) => {
  startHost();
  expect(formatNumber(value, options)).toBe(expected);
});

// 1299.5 forint round to 1300, which stays ungrouped because Hungarian groups from five digits on.
test.each<[number, string, NumberFormatOptions, string]>([
  [-1234.5, 'EUR', { locale: 'de-AT' }, '-€ 1.234,50'],
  [1299.5, 'HUF', { locale: 'hu-HU' }, '1300 Ft'],
  [12, 'RON', { locale: 'ro-RO' }, '12,00 RON'],
  [12, 'BAM', { locale: 'sr-Latn-BA' }, '12,00 KM'],
  [1, 'EUR', { maximumFractionDigits: 0 }, '1 €'],
  [7.5345, 'HRK', { locale: 'hr-HR', minimumFractionDigits: 4 }, '7,5345 kn'],
  [1, 'Euro', {}, ''],
  [null as never, 'EUR', {}, ''],
])('%s %s with %j reads "%s"', (amount, currency, options, expected) => {
  startHost();
  // Replaces the first blank only, which is enough while no expected text has more than one.
  expect(formatMoney(amount, currency, options)).toBe(expected.replace(' ', '\u00a0'));
});

test('writes as the current country does, and Serbian in Latin letters', () => {
  // Months count from 0, so this is 6 May. It is built in the device's zone and written without a
  // named one, so the result is the same on any machine.
  const monday = new Date(2024, 4, 6, 9, 5);
  const write = () => [formatShortDate(monday), formatWeekdayAndDate(monday), formatDate(monday, 'EEE d.M. HH:mm')];
  startHost({ locale: 'hu-HU' });
  expect(write()).toEqual(['2024. 05. 06.', '05. 06., hétfő', 'H 6.5. 09:05']);
  startHost({ locale: 'sr-Latn-RS' });
  expect(write()).toEqual(['06.05.2024.', 'ponedeljak, 06. 05.', 'pon 6.5. 09:05']);
});

// One minute apart, Berlin jumps from 01:59 to 03:00 in March and falls from 02:59 back to 02:00
// in October.
test.each([
  ['2024-03-31T00:59:00Z', 'Europe/Berlin', '31.03.2024 01:59'],
  ['2024-03-31T01:00:00Z', 'Europe/Berlin', '31.03.2024 03:00'],
  ['2024-10-27T00:59:00Z', 'Europe/Berlin', '27.10.2024 02:59'],
  ['2024-10-27T01:00:00Z', 'Europe/Berlin', '27.10.2024 02:00'],
  ['2024-12-31T22:30:00Z', 'Europe/Sofia', '01.01.2025 00:30'],
  ['soon', 'Europe/Berlin', ''],
] as const)('%s in %s reads "%s"', (instant, timeZone, expected) => {
  expect(formatDate(new Date(instant), 'dd.MM.yyyy HH:mm', { timeZone })).toBe(expected);
});
