/*
 * Turns the service's loosely filled answers into the complete types that the components rely on.
 * `toGalleryPage` and `toTeaser` are the ways in, and both build a review's own fields with
 * `toWriting`. The caller has to take nulls out beforehand, as the default values in the
 * destructuring replace only undefined. Missing texts become empty, missing numbers 0 and missing
 * lists empty lists.
 */
import type {
  GalleryPhoto,
  RatingScale,
  ReviewData,
  ReviewGalleryPage,
  ReviewId,
  ReviewModule,
} from '../review/review';
import type { ReviewTeaserData, ReviewTeaserPhoto, ReviewTeaserReview } from '../teaser/teaser-data';

/** Any field may be missing, and an id may be a number. */
type Sent<Known> = Partial<Omit<Known, 'reviewId'>> & { reviewId?: ReviewId };

type SentCount = number | string;
interface SentModule extends Omit<ReviewModule, 'iconLabelModule' | 'helpfulModule'> {
  iconLabelModule?: Partial<ReviewModule['iconLabelModule']>;
  helpfulModule?: { positiveFeedbackCount?: SentCount; negativeFeedbackCount?: SentCount };
}
type SentReview = Sent<Omit<ReviewData, 'modules'>> & { modules?: SentModule[] };

/**
 * Anything that isn't an array, such as `{}`, becomes an empty list, so that callers can map
 * without a check.
 */
const toList = <Entry>(sent?: readonly Entry[]): readonly Entry[] => (Array.isArray(sent) ? sent : []);
/**
 * '7' gives 7; a missing count or a text that is no number gives NaN, and so 0.
 */
const toNumber = (sent?: SentCount) => Number(sent) || 0;

const toWriting = (sent: Sent<Omit<ReviewTeaserReview, 'module'>>) => ({
  reviewId: String(sent.reviewId ?? ''),
  rating: toNumber(sent.rating),
  author: sent.author ?? '',
  reviewSubmission: sent.reviewSubmission ?? '',
  title: sent.title ?? '',
  reviewText: sent.reviewText ?? '',
  isIncentivized: Boolean(sent.isIncentivized),
});

/**
 * A missing scale stays undefined, by which the view knows to leave it out.
 */
const toScale = <Scale extends RatingScale>(sent?: Scale) =>
  sent && { ...sent, value: toNumber(sent.value), maxValue: toNumber(sent.maxValue) };

/** Keeps the keys as they came, also unknown ones: analytics is told their names. */
function toModule(sent: SentModule) {
  const { iconLabelModule, helpfulModule, secondaryRatingsModule, responses } = sent;
  // A key written again keeps its first place, so the order of the keys stays as sent. Each kind
  // is completed only if it is there: otherwise an absent one would gain a key and be named to
  // analytics.
  return {
    ...sent,
    ...(iconLabelModule && { iconLabelModule: { ...iconLabelModule, data: toList(iconLabelModule.data) } }),
    ...(helpfulModule && {
      helpfulModule: {
        positiveFeedbackCount: toNumber(helpfulModule.positiveFeedbackCount),
        negativeFeedbackCount: toNumber(helpfulModule.negativeFeedbackCount),
      },
    }),
    ...(secondaryRatingsModule && {
      secondaryRatingsModule: toList(secondaryRatingsModule).map(({ bar, slider }) => ({
        bar: toScale(bar),
        slider: toScale(slider),
      })),
    }),
    ...(responses && { responses: toList(responses) }),
  } as ReviewModule;
}

/**
 * An empty object gives a page without reviews, which `fetchGalleryPage` uses as the end of the
 * list.
 */
export function toGalleryPage(answer: unknown): ReviewGalleryPage {
  const { reviews, gallerySlider } = answer as { reviews?: SentReview[]; gallerySlider?: Partial<GalleryPhoto>[] };
  return {
    reviews: toList(reviews).map(review => ({
      ...toWriting(review),
      photos: toList(review.photos),
      modules: toList(review.modules).map(toModule),
    })),
    gallerySlider: toList(gallerySlider).map(({ regularSrc = '', thumbnailSrc = '' }) => ({
      regularSrc,
      thumbnailSrc,
    })),
  };
}

export function toTeaser(answer: unknown): ReviewTeaserData {
  const { photoSlider, reviewSlider } = answer as {
    photoSlider?: Sent<Pick<ReviewTeaserPhoto, 'src'>>[];
    reviewSlider?: Sent<ReviewTeaserReview>[];
  };
  // A missing `photoSlider` stays undefined and so differs from an empty one, while a missing
  // `reviewSlider` becomes an empty list. Fields of a photo that aren't known here are gathered in
  // `furtherFields`.
  return {
    photoSlider:
      photoSlider &&
      toList(photoSlider).map(({ reviewId = '', src = '', ...furtherFields }) => ({
        reviewId: String(reviewId),
        src,
        furtherFields,
      })),
    reviewSlider: toList(reviewSlider).map(review => ({ ...toWriting(review), module: review.module })),
  };
}
