import { t } from '../texts/translations';
import { toStars } from './stars-image';

/** As tiles and the product page hand it over: an article that nobody has rated has neither field. */
export interface ProductRating {
  ratingValue?: number;
  ratingCount?: number;
}

/** What a screen reader says of a row of stars. */
export const getSpokenRating = (rating: number) => t('ratings.a11y.label', { rating: rating.toFixed(1) });

/** As the teasers write an average: "4.5", but "4" for "4.0". */
export const getShortAverage = (ratingValue: number) => String(Math.round(ratingValue * 10) / 10);

/** The average has one decimal, and a point in every language. */
export function describeRating(ratingValue?: number) {
  const stars = toStars(ratingValue);
  return { stars, average: stars.toFixed(1), accessibilityLabel: getSpokenRating(stars) };
}
