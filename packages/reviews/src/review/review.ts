/** An article number. Analytics hears it as it came, so that the events of one visit match. */
export type Wob = string | number;

/** As a service sends it. */
export type ReviewId = string | number;

/** What a customer wrote about an article. */
export interface ReviewData {
  reviewId: string;
  /** Only their number counts: the addresses come with the gallery's own list, in the same order. */
  photos: readonly unknown[];
  /** From 0 to 5. */
  rating: number;
  author: string;
  /** The review's age, as the service words it. */
  reviewSubmission: string;
  title: string;
  reviewText: string;
  /** Written in a product test. */
  isIncentivized: boolean;
  modules: readonly ReviewModule[];
}

/** A block below a review's text. One block can carry several kinds. */
export interface ReviewModule {
  iconLabelModule?: IconLabel;
  helpfulModule?: HelpfulCounts;
  secondaryRatingsModule?: readonly SecondaryRating[];
  responses?: readonly ReviewResponse[];
  syndicationModule?: Syndication;
}

export interface IconLabel {
  icon?: 'isRecommended' | 'isNotRecommended';
  data: readonly { title?: string; label?: string }[];
}

export interface HelpfulCounts {
  positiveFeedbackCount: number;
  negativeFeedbackCount: number;
}

export interface RatingScale {
  title: string;
  value: number;
  maxValue: number;
}

export interface SecondaryRating {
  bar?: RatingScale;
  slider?: RatingScale & { minLabel: string; maxLabel: string; accessibilityLabel: string };
}

export interface ReviewResponse {
  responderHeading: string;
  responseDate: string;
  responseText: string;
}

/** The other shop in which a review was written. */
export interface Syndication {
  src: string;
  label: string;
}

export interface GalleryPhoto {
  regularSrc: string;
  thumbnailSrc: string;
}

export const REVIEWS_PER_PAGE = 10;

export interface ReviewGalleryPage {
  reviews: readonly ReviewData[];
  /** The photos of `reviews`, review by review. */
  gallerySlider: readonly GalleryPhoto[];
}
