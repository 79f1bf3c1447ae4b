import { REVIEWS_PER_PAGE, type ReviewData } from '../review/review';

export const countPhotos = (reviews: readonly ReviewData[]) =>
  reviews.reduce((sum, { photos }) => sum + photos.length, 0);

/** The photos from a review to the end of the first page; no count unless that page is full. */
export function countPhotosToEnd(reviews: readonly ReviewData[], position: number) {
  if (position >= REVIEWS_PER_PAGE) return 0;
  return reviews.length < REVIEWS_PER_PAGE ? undefined : countPhotos(reviews.slice(position, REVIEWS_PER_PAGE));
}

export interface PhotoPlace {
  reviewIndex: number;
  photoIndexInReview: number;
}

/** Whose photo it is. One that no review claims stays with the review that is shown. */
export function findPhoto(reviews: readonly ReviewData[], photoIndex: number, shownReviewIndex: number): PhotoPlace {
  let photosBefore = 0;
  for (const [reviewIndex, { photos }] of reviews.entries()) {
    if (photosBefore + photos.length > photoIndex)
      return { reviewIndex, photoIndexInReview: photoIndex - photosBefore };
    photosBefore += photos.length;
  }
  const shownPhotos = reviews[shownReviewIndex]?.photos.length ?? 0;
  return { reviewIndex: shownReviewIndex, photoIndexInReview: photoIndex - (photosBefore - shownPhotos) };
}
