import {
  AuthorizationMode,
  fetch,
  fetchIfOnline,
  getFailureCode,
  HttpError,
  isRefusalForGood,
  mayHeal,
  UrlProvider,
  withoutNulls,
} from '@qv/core';
import { REVIEWS_PER_PAGE, type ReviewId, type Wob } from '../review/review';
import { getAbTestHeader } from './ab-test-header';
import { REVIEWS_URL_KEY } from './address';
import { toGalleryPage, toTeaser } from './answers';

export type FeedbackType = 'helpful' | 'notHelpful' | 'inappropriate';

const getAddress = (path: string) => UrlProvider.readUrl(REVIEWS_URL_KEY) + path;

const read = (wob: Wob, what: string) =>
  fetch(getAddress(`/v2/reviews/${encodeURIComponent(wob)}/${what}`), {
    ...getAbTestHeader(),
    authorizationMode: AuthorizationMode.none,
  });

/** Pages count from 0. The list ends where the service refuses a further one for good. */
export async function fetchGalleryPage(wob: Wob, page: number) {
  try {
    const response = await read(wob, `gallery?limit=${REVIEWS_PER_PAGE}&offset=${REVIEWS_PER_PAGE * page}`);
    if (!response.ok) throw new HttpError(response.status);
    return toGalleryPage(withoutNulls(await response.json()));
  } catch (failure) {
    if (page > 0 && isRefusalForGood(getFailureCode(failure))) return toGalleryPage({});
    throw failure;
  }
}

/** An error status with a JSON body counts as a part of the answer: heading and button need nothing of it. */
export async function fetchTeaser(wob: Wob) {
  const response = await read(wob, 'teaser');
  const teaser = toTeaser(withoutNulls(await response.json()));
  return { ...teaser, isPartial: !response.ok && mayHeal(new HttpError(response.status)) };
}

/** Fails unless the service has taken the vote or the report. */
export async function sendFeedback(reviewId: ReviewId, type: FeedbackType) {
  const address = getAddress(`/v1/feedback/${encodeURIComponent(reviewId)}?type=${type}&contentType=review`);
  await fetchIfOnline(address, { method: 'POST', authorizationMode: AuthorizationMode.none });
}
