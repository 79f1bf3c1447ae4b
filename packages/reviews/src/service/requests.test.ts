/*
 * Tests the requests to the reviews' service against a simulated host: their addresses and
 * headers, and what becomes of errors and sparse answers. Each test starts its own host, sends
 * through the real request functions and reads the recorded calls. The groups that are looked up
 * stay in the header's module from one test to the next, so the test of the header has to run
 * before any other look-up.
 */
import { type HostRequest, startCore } from '@qv/core';
import { complete, passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { startReviews } from '../start';
import { lookUpHeaderGroups } from './ab-test-header';
import { fetchGalleryPage, fetchTeaser, sendFeedback } from './requests';

const GALLERY = 'GET /ratings/api/DE/v2/reviews/:wob/gallery';
const HEADER = 'X-qv-product-reviews-test-groups';

/**
 * Lists the GET requests first and then the POST ones, each in the order sent, whatever their
 * order among each other.
 */
const getRequests = (host: SimulatedHost) =>
  ['GET', 'POST'].flatMap(method =>
    host.calls('Network', method).map(([url, request]) => ({ method, url: String(url), ...(request as HostRequest) })),
  );

beforeEach(() => {
  startCore();
  startReviews();
});

test('reading names the groups in their fixed order, once they are known, and takes part once', async () => {
  // The later test is given first, to show that the header follows its own order. The two tests
  // without a group here are left out of it.
  const host = startHost({ abTestGroups: { 'GRUM-18566': 'C', 'GRUM-18564': 'a' } });
  // Sent before the look-up, so this request carries no header.
  await fetchTeaser(7);
  jest.useFakeTimers();
  lookUpHeaderGroups();
  // `lookUpHeaderGroups` returns nothing to wait for, so time has to pass until the groups have
  // arrived.
  await passTime(100);
  jest.useRealTimers();
  await fetchTeaser(7);
  await fetchGalleryPage(7, 0);
  await sendFeedback('r1', 'helpful');

  const named = 'GRUM-18564_a;GRUM-18566_C';
  // The last entry is the feedback, which names no groups.
  expect(getRequests(host).map(({ headers }) => headers[HEADER])).toStrictEqual([undefined, named, named, undefined]);
  expect(host.calls('TrackingApi', 'trackAbTestParticipation')).toEqual([
    ['GRUM-18564', 'a'],
    ['GRUM-18566', 'C'],
  ]);
});

test('asks the current country without a login, and no id can change the path', async () => {
  const host = startHost({ locale: 'de-AT' });
  // Page 1 starts at offset 10 * 1 = 10. The slashes and the question mark of the id have to
  // arrive encoded.
  await fetchGalleryPage('7/../8?', 1);
  await sendFeedback('a/b#', 'notHelpful');
  expect(
    getRequests(host).map(({ method, url, authorizationMode }) => [
      method,
      url.split('/ratings')[1],
      authorizationMode,
    ]),
  ).toEqual([
    ['GET', '/api/AT/v2/reviews/7%2F..%2F8%3F/gallery?limit=10&offset=10', 'none'],
    ['POST', '/api/AT/v1/feedback/a%2Fb%23?type=notHelpful&contentType=review', 'none'],
  ]);
});

test('an error status fails a page and feedback', async () => {
  const down = complete(500, { message: 'down' });
  startHost({ routes: { [GALLERY]: down, 'POST /ratings/api/DE/v1/feedback/r1': down } });
  // Page 1 is chosen because a later page may end the list quietly; a 500 must not do so.
  await expect(fetchGalleryPage(7, 1)).rejects.toMatchObject({ statusCode: 500 });
  await expect(sendFeedback('r1', 'inappropriate')).rejects.toMatchObject({ statusCode: 500 });
});

test('a sparse review is completed, and counts in texts become numbers', async () => {
  // The null has to vanish with its key, and the missing negative count has to become 0.
  const modules = [{ helpfulModule: { positiveFeedbackCount: '7' }, responses: null, iconLabelModule: {} }];
  startHost({ routes: { [GALLERY]: { reviews: [{ reviewId: 5, title: null, modules }] } } });
  const [review] = (await fetchGalleryPage(7, 0)).reviews;
  expect(review).toMatchObject({ reviewId: '5', title: '', photos: [] });
  expect(Object.entries(review?.modules[0] ?? {})).toEqual([
    ['helpfulModule', { positiveFeedbackCount: 7, negativeFeedbackCount: 0 }],
    ['iconLabelModule', { data: [] }],
  ]);
});
