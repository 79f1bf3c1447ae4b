/*
 * Shows an article's rating as stars with the number of ratings in brackets; without a count it
 * reads (0).
 */
import { describeRating, type ProductRating } from './product-rating';
import { ProductRatingView } from './product-rating-view';

function useProductRatings({ ratingValue, ratingCount }: ProductRating) {
  const { stars, accessibilityLabel } = describeRating(ratingValue);
  return { stars, accessibilityLabel, label: `(${ratingCount ?? 0})` };
}

export const ProductRatingTile = (rating: ProductRating) => <ProductRatingView {...useProductRatings(rating)} />;
