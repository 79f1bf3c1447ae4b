import { assortment } from '../../pictures';
import { complete, type Routes, type ServiceRequest } from '../routes';
import { getReviews } from './reviews';

const DAY_MILLIS = 86_400_000;
/** The articles with a testimonial, and how many days ago their newest review, which it quotes, was written. */
const agesInDays: Record<string, number> = { 649007: 3, 253243: 4, 984906: 4 };

/** Static documents, one for each article that has one. */
export const testimonialService = (): Routes => ({
  'GET /product-rating/testimonials/de/:environment/:file': ({ params }: ServiceRequest) => {
    const article = assortment.find(({ wob }) => `${wob}.json` === params.file);
    const days = article && agesInDays[article.wob];
    const [review] = article ? getReviews(article) : [];
    if (!days || !review) return complete(404);
    return {
      testimonial: review.text.match(/^.*?[.!]/)?.[0],
      reviewId: review.reviewId,
      userNickname: review.author,
      reviewDate: new Date(Date.now() - (days + 0.25) * DAY_MILLIS).toISOString(),
    };
  },
});
