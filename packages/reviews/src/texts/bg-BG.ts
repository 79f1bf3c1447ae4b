/*
 * Words the rating count and the accessibility label in Bulgarian; one rating takes the singular,
 * and zero becomes an invitation to rate.
 */
import type { RatingTexts } from './de-DE';

export const bgBG: RatingTexts = {
  ratings: {
    ratingAmountLabel_zero: 'Оцени продукта',
    ratingAmountLabel_one: '{{count}} оценка',
    ratingAmountLabel_two: '{{count}} оценки',
    ratingAmountLabel_few: '{{count}} оценки',
    ratingAmountLabel_many: '{{count}} оценки',
    ratingAmountLabel_other: '{{count}} оценки',
    a11y: { label: 'Рейтинг на продукта: {{rating}} от общо пет звезди' },
  },
};
