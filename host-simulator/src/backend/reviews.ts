/*
 * Serves an article's reviews as a short teaser and as a paged gallery, and takes votes on them.
 * Both views filter the reviews with photos in the same way and order, so a place in the teaser's
 * photo slider is also the review's place in the gallery. Votes are kept in a list and added to
 * the sample counts whenever a gallery page is built.
 */
import { assortment } from '../pictures';
import { getReviews, type SampleReview } from './reviews/reviews';
import { type Routes, refuse, type ServiceRequest } from './routes';

const PHOTOS_IN_TEASER = 8;
const REVIEWS_IN_TEASER = 5;
const feedbackTypes = ['helpful', 'notHelpful', 'inappropriate'];

/**
 * An unknown article number gives an empty list, so the teaser and the gallery answer with empty
 * sliders instead of an error.
 */
function findReviews({ params }: ServiceRequest) {
  const article = assortment.find(({ wob }) => wob === Number(params.wob));
  return article ? getReviews(article) : [];
}

const withPhotos = (reviews: SampleReview[]) => reviews.filter(({ photoUrls }) => photoUrls.length > 0);

const toWriting = ({ reviewId, rating, author, age, title, text, isIncentivized = false }: SampleReview) => ({
  reviewId,
  rating,
  author,
  reviewSubmission: age,
  title,
  reviewText: text,
  isIncentivized,
});

/**
 * Three stars already count as not recommended.
 */
const toRecommendation = ({ rating }: SampleReview) =>
  rating >= 4
    ? { icon: 'isRecommended', data: [{ label: 'Ja, ich empfehle dieses Produkt.' }] }
    : { icon: 'isNotRecommended', data: [{ label: 'Nein, ich empfehle dieses Produkt nicht.' }] };

/** What customers wrote about the articles. Votes count until the phone is started anew. */
export function reviewService(): Routes {
  // Lives in the closure, so the three routes of one `reviewService()` call share it, and another
  // call starts with no votes.
  const feedback: { reviewId?: string; type: string }[] = [];
  const count = (review: SampleReview, type: string) =>
    feedback.filter(given => given.reviewId === review.reviewId && given.type === type).length;

  const toGalleryReview = (review: SampleReview) => ({
    ...toWriting(review),
    photos: review.photoUrls.map(src => ({ src })),
    modules: [
      { iconLabelModule: toRecommendation(review) },
      ...(review.blocks ?? []),
      {
        helpfulModule: {
          positiveFeedbackCount: review.votes[0] + count(review, 'helpful'),
          negativeFeedbackCount: review.votes[1] + count(review, 'notHelpful'),
        },
      },
    ],
  });

  return {
    'GET /ratings/api/:country/v2/reviews/:wob/teaser': (request: ServiceRequest) => {
      const reviews = findReviews(request);
      return {
        // One photo for each review: the gallery takes a photo's position for that of its review.
        photoSlider: withPhotos(reviews)
          .slice(0, PHOTOS_IN_TEASER)
          .map(({ reviewId, photoUrls }) => ({ reviewId, src: photoUrls[0], module: 'gallery' })),
        reviewSlider: reviews.slice(0, REVIEWS_IN_TEASER).map(review => ({ ...toWriting(review), module: 'reviews' })),
      };
    },
    'GET /ratings/api/:country/v2/reviews/:wob/gallery': (request: ServiceRequest) => {
      const offset = Number(request.query.get('offset'));
      // Pages count reviews, not photos: offset 10 and limit 5 give the reviews 10 to 14, while
      // `gallerySlider` may hold more pictures than that. A missing offset reads as 0.
      const page = withPhotos(findReviews(request)).slice(offset, offset + Number(request.query.get('limit')));
      return {
        reviews: page.map(toGalleryReview),
        gallerySlider: page.flatMap(({ photoUrls }) =>
          photoUrls.map(url => ({ regularSrc: url, thumbnailSrc: `${url}?size=thumbnail` })),
        ),
      };
    },
    'POST /ratings/api/:country/v1/feedback/:reviewId': ({ params, query }: ServiceRequest) => {
      const type = query.get('type') ?? '';
      // "inappropriate" is accepted and stored too, but changes neither of the two counts in the
      // gallery.
      if (!feedbackTypes.includes(type)) return refuse(400);
      feedback.push({ reviewId: params.reviewId, type });
      return {};
    },
  };
}
