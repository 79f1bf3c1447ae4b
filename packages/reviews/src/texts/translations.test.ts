/*
 * Checks that locale and count together choose the wording, from the Slovenian dual to Macedonian,
 * which comes out in German.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { initializeReviewTexts, t } from './translations';

// The texts have to be registered before `t` is asked.
startCore();
initializeReviewTexts();

test.each([
  ['de-DE', 0, 'Produkt bewerten'],
  ['de-DE', 1, '1 Bewertung'],
  ['hu-HU', 0, 'Termék értékelése'],
  ['sl-SI', 2, '2 oceni'],
  ['sl-SI', 5, '5 ocen'],
  ['sr-Latn-RS', 3, '3 recenzije'],
  ['mk-MK', 2, '2 Bewertungen'],
] as const)('%s words %i ratings as "%s"', (locale, count, text) => {
  startHost({ locale });
  expect(t('ratings.ratingAmountLabel', { count })).toBe(text);
});
