import { Environment, getGlobalConfig, serviceAddresses } from '@qv/core';
import type { ReviewId } from '../review/review';

export interface TestimonialData {
  testimonial: string;
  reviewId: ReviewId;
  userNickname: string;
  reviewDate: string;
}

export function getTestimonialUrlFor(wob: string) {
  const tenant = getGlobalConfig().localeCountry.toLowerCase();
  const file = [tenant, Environment.current, `${wob}.json`].map(encodeURIComponent).join('/');
  return `${serviceAddresses['static-assets'].prodUrl}product-rating/testimonials/${file}`;
}

// Not with `fetch`: that goes through the host, which would send the customer's token to a static host.
const readDocument = (url: string) =>
  new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.onloadend = () =>
      request.status === 200 ? resolve(request.responseText) : reject(new Error(`Status ${request.status}`));
    request.open('GET', url);
    // Unlike a browser, the phone would add its cookies.
    request.withCredentials = false;
    request.send();
  });

/** Fails for an article without a testimonial, which most are. The key is "testimonial-" and the article number. */
export async function fetchTestimonialData(cacheKey: string): Promise<TestimonialData> {
  const [, wob = ''] = cacheKey.split('-');
  const document: Partial<TestimonialData> | null = JSON.parse(await readDocument(getTestimonialUrlFor(wob)));
  const { testimonial, reviewId, userNickname, reviewDate } = document ?? {};
  if (!testimonial) throw new Error('The document holds no testimonial');
  return { testimonial, reviewId: reviewId ?? '', userNickname: userNickname ?? '', reviewDate: reviewDate ?? '' };
}
