/*
 * Words the rating count and the accessibility label in Polish; at zero an invitation to rate the
 * product replaces the number.
 */
import type { RatingTexts } from './de-DE';

export const plPL: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Oceń produkt',
    ratingAmountLabel_one: '{{count}} recenzja',
    ratingAmountLabel_two: '{{count}} recenzje',
    ratingAmountLabel_few: '{{count}} recenzje',
    ratingAmountLabel_many: '{{count}} recenzje',
    ratingAmountLabel_other: '{{count}} recenzji',
    a11y: { label: 'Oceny produktu: {{rating}} na pięć możliwych gwiazdek' },
  },
};
