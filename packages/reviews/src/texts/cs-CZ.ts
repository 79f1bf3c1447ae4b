/*
 * Words the rating count and the accessibility label in Czech, where "hodnocení" keeps its form,
 * so only the text for zero differs.
 */
import type { RatingTexts } from './de-DE';

export const csCZ: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Ohodnotit produkt',
    ratingAmountLabel_one: '{{count}} hodnocení',
    ratingAmountLabel_two: '{{count}} hodnocení',
    ratingAmountLabel_few: '{{count}} hodnocení',
    ratingAmountLabel_many: '{{count}} hodnocení',
    ratingAmountLabel_other: '{{count}} hodnocení',
    a11y: { label: 'Hodnocení produktu: {{rating}} z pěti možných hvězdiček' },
  },
};
