/*
 * Runs the real functions over the whole assortment, so a new article or category is covered
 * without touching the test.
 */
import { assortment, picture } from '../../pictures';
import { getRating } from '../products/ratings';
import { getReviews } from './reviews';

test('every rated article has reviews, all photos can be drawn, and where all reviews are written they give the rating', () => {
  for (const article of assortment) {
    const { ratingCount = 0, ratingValue = 0 } = getRating(article) ?? {};
    const reviews = getReviews(article);
    expect(reviews.length).toBeGreaterThanOrEqual(Math.min(ratingCount, 5));
    for (const url of reviews.flatMap(review => review.photoUrls))
      expect(picture(url)).toMatch(/^<svg(?!.*(NaN|undefined))/);
    const stars = reviews.reduce((sum, { rating }) => sum + rating, 0);
    // One decimal means less than 0.05 apart: 52 / 12 = 4.33 passes for 4.3. `|| 1` avoids 0 / 0
    // for an unrated article.
    if (reviews.length === ratingCount) expect(stars / (ratingCount || 1)).toBeCloseTo(ratingValue, 1);
  }
});
