/*
 * Words the rating count and the accessibility label in Italian, with "recensione" for one,
 * "recensioni" for more and an invitation for zero.
 */
import type { RatingTexts } from './de-DE';

export const itIT: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Recensisci prodotto',
    ratingAmountLabel_one: '{{count}} recensione',
    ratingAmountLabel_two: '{{count}} recensioni',
    ratingAmountLabel_few: '{{count}} recensioni',
    ratingAmountLabel_many: '{{count}} recensioni',
    ratingAmountLabel_other: '{{count}} recensioni',
    a11y: { label: 'Recensioni clienti: {{rating}} su 5 stelle' },
  },
};
