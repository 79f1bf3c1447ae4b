import type { ReviewData } from '../review/review';

export interface ReviewTeaserPhoto {
  /** The review that the photo belongs to. */
  reviewId: string;
  src: string;
  /** Whatever else the service says of the photo: handed on to the gallery unread. */
  furtherFields: Readonly<Record<string, unknown>>;
}

export interface ReviewTeaserReview extends Omit<ReviewData, 'photos' | 'modules'> {
  /** "reviews" for an entry that reports whether its text was cut. */
  module?: string;
}

/** A small selection of an article's photos and reviews, in the order to show. */
export interface ReviewTeaserData {
  /** Analytics tells a missing list from an empty one. */
  photoSlider?: readonly ReviewTeaserPhoto[];
  reviewSlider: readonly ReviewTeaserReview[];
}
