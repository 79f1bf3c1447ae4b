/*
 * Words the rating count and the accessibility label in Bosnian, where the noun changes with the
 * number: 2 recenzije, but 5 recenzija.
 */
import type { RatingTexts } from './de-DE';

export const bsBA: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Ocijenite proizvod',
    ratingAmountLabel_one: '{{count}} recenzija',
    ratingAmountLabel_two: '{{count}} recenzije',
    ratingAmountLabel_few: '{{count}} recenzije',
    ratingAmountLabel_many: '{{count}} recenzije',
    ratingAmountLabel_other: '{{count}} recenzija',
    a11y: { label: 'Ocjenjivanje proizvoda: {{rating}} od mogućih 5 zvjezdica' },
  },
};
