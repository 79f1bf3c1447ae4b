/*
 * Words the rating count and the accessibility label in Romanian; at zero an invitation to add a
 * review replaces the number.
 */
import type { RatingTexts } from './de-DE';

export const roRO: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Adaugă recenzia',
    ratingAmountLabel_one: '{{count}} recenzie',
    ratingAmountLabel_two: '{{count}} recenzii',
    ratingAmountLabel_few: '{{count}} recenzii',
    ratingAmountLabel_many: '{{count}} recenzii',
    ratingAmountLabel_other: '{{count}} recenzii',
    a11y: { label: 'Recenzie produs: {{rating}} din cinci stele posibile' },
  },
};
