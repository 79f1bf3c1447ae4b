import { Environment, getGlobalConfig, HttpError, isRefusalForGood, serviceAddresses, withoutNulls } from '@qv/core';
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
/** The document's text, empty where there is none. */
const readDocument = (url: string) =>
  new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.onloadend = () => {
      if (request.status === 200) resolve(request.responseText);
      else if (isRefusalForGood(String(request.status))) resolve('');
      else reject(new HttpError(request.status));
    };
    request.open('GET', url);
    // Unlike a browser, the phone would add its cookies.
    request.withCredentials = false;
    request.send();
  });

function parse(document: string): Partial<TestimonialData> {
  try {
    return withoutNulls(JSON.parse(document)) ?? {};
  } catch {
    return {};
  }
}

/** Nothing for an article without a testimonial, which most are. The key is "testimonial-" and the article number. */
export async function fetchTestimonialData(cacheKey: string): Promise<TestimonialData | undefined> {
  const [, wob = ''] = cacheKey.split('-');
  const document = await readDocument(getTestimonialUrlFor(wob));
  const { testimonial, reviewId = '', userNickname = '', reviewDate = '' } = parse(document);
  return testimonial ? { testimonial, reviewId, userNickname, reviewDate } : undefined;
}
