import { t } from '../texts/translations';
import { toStars } from './stars-image';

/** As tiles and the product page hand it over: an article that nobody has rated has neither field. */
export interface ProductRating {
  ratingValue?: number;
  ratingCount?: number;
}

/** The average has one decimal, and a point in every language. */
export function describeRating(ratingValue?: number) {
  const stars = toStars(ratingValue);
  const average = stars.toFixed(1);
  return { stars, average, accessibilityLabel: t('ratings.a11y.label', { rating: average }) };
}
