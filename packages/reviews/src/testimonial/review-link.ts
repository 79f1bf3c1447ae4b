import { getGlobalConfig, RaZavoDuridid, UrlProvider, withQuery } from '@qv/core';

type Id = string | number;

export function getReviewLinkUrlFor(reviewId: Id, wob: Id) {
  const tenant = getGlobalConfig().localeCountry.toLowerCase();
  const ratingsPage = withQuery(UrlProvider.readUrl('product-rating'), { wob, tenant });
  // The route's own slash stays as it is.
  return `${ratingsPage}&bvroute=Review/${encodeURIComponent(reviewId)}&origin=testimonial`;
}

/** Opens one review on the ratings web page. */
export function routeToRealReview(reviewId: Id, wob: Id) {
  RaZavoDuridid.openUnauthenticated(getReviewLinkUrlFor(reviewId, wob), 'Bewertungen');
}
