/*
 * Words the rating count and the accessibility label for Austria, the same as for Germany but
 * without the texts of the review teaser.
 */
import type { RatingTexts } from './de-DE';

export const deAT: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Produkt bewerten',
    ratingAmountLabel_one: '{{count}} Bewertung',
    ratingAmountLabel_two: '{{count}} Bewertungen',
    ratingAmountLabel_few: '{{count}} Bewertungen',
    ratingAmountLabel_many: '{{count}} Bewertungen',
    ratingAmountLabel_other: '{{count}} Bewertungen',
    a11y: { label: 'Produktbewertungen: {{rating}} von fünf möglichen Sternen' },
  },
};
