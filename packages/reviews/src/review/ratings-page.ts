import { getGlobalConfig, ProductRatings, RaZavoDuridid, UrlProvider, withQuery } from '@qv/core';
import { runQuietly } from '@qv/integration';
import type { ReviewId, Wob } from './review';

export const openRatingsPage = (wob: Wob) => runQuietly(() => ProductRatings.open(wob));

export function getReviewLinkUrlFor(reviewId: ReviewId, wob: Wob) {
  const tenant = getGlobalConfig().localeCountry.toLowerCase();
  const ratingsPage = withQuery(UrlProvider.readUrl('product-rating'), { wob, tenant });
  // The route's own slash stays as it is.
  return `${ratingsPage}&bvroute=Review/${encodeURIComponent(reviewId)}&origin=testimonial`;
}

/** Opens one review on the ratings web page. */
export function routeToRealReview(reviewId: ReviewId, wob: Wob) {
  RaZavoDuridid.openUnauthenticated(getReviewLinkUrlFor(reviewId, wob), 'Bewertungen');
}
