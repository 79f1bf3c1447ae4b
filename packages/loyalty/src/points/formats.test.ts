/*
 * Checks grouping, signs and unusable values, which read as zero. Core and texts start first,
 * because the unit "°P" is a translation.
 */
import { startCore } from '@qv/core';
import { initializeLoyaltyTexts } from '../texts/translations';
import { formatPoints } from './formats';

beforeAll(() => {
  startCore();
  initializeLoyaltyTexts();
});

test.each([
  [1234567, '1.234.567 °P'],
  [999, '999 °P'],
  [-150, '-150 °P'],
  [-1500, '-1.500 °P'],
  ['01000', '1.000 °P'],
  ['', '0 °P'],
  ['12 Punkte', '0 °P'],
  ['0x10', '0 °P'],
  [Number.NaN, '0 °P'],
  [undefined, '0 °P'],
])('%p points read "%s"', (value, text) => {
  expect(formatPoints(value)).toBe(text);
});
