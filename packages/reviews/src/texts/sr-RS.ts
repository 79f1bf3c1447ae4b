/*
 * Words the rating count and the accessibility label in Serbian, written in Latin script; the noun
 * changes with the number: 2 recenzije, 5 recenzija.
 */
import type { RatingTexts } from './de-DE';

export const srRS: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Ocenite proizvod',
    ratingAmountLabel_one: '{{count}} recenzija',
    ratingAmountLabel_two: '{{count}} recenzije',
    ratingAmountLabel_few: '{{count}} recenzije',
    ratingAmountLabel_many: '{{count}} recenzije',
    ratingAmountLabel_other: '{{count}} recenzija',
    a11y: { label: 'Ocenjivanje proizvoda: {{rating}} od mogućih 5 zvezdica' },
  },
};
