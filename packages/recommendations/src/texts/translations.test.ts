/*
 * Checks that a count picks the right plural form for each listed locale, with the host started
 * anew per row.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { initializeRecoTexts, t } from './translations';

startCore();
initializeRecoTexts();

// Romanian puts in "de" at 20 but not at 15; mk-MK expects the German text.
test.each([
  ['de-DE', 1, '1 Empfehlung'],
  ['mk-MK', 2, '2 Empfehlungen'],
  ['sk-SK', 3, '3 odporúčania'],
  ['sk-SK', 5, '5 odporúčaní'],
  ['hr-HR', 2, '2 preporuke'],
  ['ro-RO', 15, '15 recomandări'],
  ['ro-RO', 20, '20 de recomandări'],
  ['sr-Latn-RS', 21, '21 predlog'],
] as const)('%s counts %i predicted products as "%s"', (locale, count, line) => {
  startHost({ locale });
  expect(t('recoApp.predictiveShopping.summary.products', { count })).toBe(line);
});
