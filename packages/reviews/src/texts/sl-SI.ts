/*
 * Words the rating count and the accessibility label in Slovenian, which has a dual: 2 oceni, 3
 * ocene, 5 ocen.
 */
import type { RatingTexts } from './de-DE';

export const slSI: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Ocenite izdelek',
    ratingAmountLabel_one: '{{count}} ocena',
    ratingAmountLabel_two: '{{count}} oceni',
    ratingAmountLabel_few: '{{count}} ocene',
    ratingAmountLabel_many: '{{count}} ocene',
    ratingAmountLabel_other: '{{count}} ocen',
    a11y: { label: 'Ocena izdelka: {{rating}} od 5 možnih zvezdic' },
  },
};
