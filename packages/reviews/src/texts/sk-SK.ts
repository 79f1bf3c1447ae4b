/*
 * Words the rating count and the accessibility label in Slovak, where the noun changes with the
 * number: 2 hodnotenia, but 5 hodnotení.
 */
import type { RatingTexts } from './de-DE';

export const skSK: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Ohodnotiť produkt',
    ratingAmountLabel_one: '{{count}} hodnotenie',
    ratingAmountLabel_two: '{{count}} hodnotenia',
    ratingAmountLabel_few: '{{count}} hodnotenia',
    ratingAmountLabel_many: '{{count}} hodnotenia',
    ratingAmountLabel_other: '{{count}} hodnotení',
    a11y: { label: 'Hodnotenie produktu: {{rating}} z päť možných hviezdičiek' },
  },
};
