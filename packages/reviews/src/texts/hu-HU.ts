/*
 * Words the rating count and the accessibility label in Hungarian, where the noun stays singular
 * after a number, so the counted forms agree.
 */
import type { RatingTexts } from './de-DE';

export const huHU: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Termék értékelése',
    ratingAmountLabel_one: '{{count}} értékelés',
    ratingAmountLabel_two: '{{count}} értékelés',
    ratingAmountLabel_few: '{{count}} értékelés',
    ratingAmountLabel_many: '{{count}} értékelés',
    ratingAmountLabel_other: '{{count}} értékelés',
    a11y: { label: 'Termékértékelés: {{rating}} 5 csillagból' },
  },
};
