/*
 * Words the rating count and the accessibility label in Croatian, where the noun changes with the
 * number: 3 recenzije, but 5 recenzija.
 */
import type { RatingTexts } from './de-DE';

export const hrHR: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Ocijenite proizvod',
    ratingAmountLabel_one: '{{count}} recenzija',
    ratingAmountLabel_two: '{{count}} recenzije',
    ratingAmountLabel_few: '{{count}} recenzije',
    ratingAmountLabel_many: '{{count}} recenzije',
    ratingAmountLabel_other: '{{count}} recenzija',
    a11y: { label: 'Ocjena proizvoda: {{rating}} od 5 mogućih zvjezdica' },
  },
};
