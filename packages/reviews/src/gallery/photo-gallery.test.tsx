/*
 * Runs the whole gallery against a simulated phone and service, from opening it to what the
 * customer sees and what analytics hears. The helpers of the setup send the layout and scroll
 * events that a phone would send, and the clock is moved by hand. Checks read the title, the dots,
 * the requested offsets or the recorded tracking calls.
 */
import { startCore } from '@qv/core';
import {
  complete,
  passTime,
  refuse,
  type ServiceRequest,
  type SimulatedHost,
  startHost,
} from '@qv/host-simulator/testing';
import { fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import { Animated, FlatList, Image, StyleSheet } from 'react-native';
import { startReviews } from '../index';
import {
  GALLERY,
  heard,
  openGallery,
  review,
  scrollReview,
  serve,
  showGallery,
  slide,
  swipeTo,
  WOB,
} from './gallery.test.setup';

// Pauses and retries pass only when `passTime` moves the clock.
jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startReviews();
});

// A swipe is told also after its gallery has closed: the next test must not hear it.
afterEach(() => passTime(500));

/**
 * One photo each, so a photo's index is also its review's index.
 */
const reviews = (count: number) => Array.from({ length: count }, (_, number) => review(number));
/**
 * Throws unless exactly one title is on the screen, so it also proves that a single review is
 * shown.
 */
const shownTitle = () => screen.getByText(/^Titel/).props.children;
const dots = () =>
  screen
    .getAllByTestId('photo-dot')
    .map(({ props }) => (StyleSheet.flatten(props.style).backgroundColor === '#004C54' ? '●' : '○'))
    .join('');
/**
 * The offset must be the last parameter of the URL, otherwise `Number` gives NaN.
 */
const askedOffsets = (host: SimulatedHost) =>
  host.calls('Network', 'GET').map(([url]) => Number(String(url).split('offset=')[1]));

test('opens at the first photo of the chosen review; review and dots follow the photo', async () => {
  // Two and three photos come before review 2, so the gallery opens at photo 5.
  const host = await openGallery([review(0, {}, 2), review(1, {}, 3), review(2)], { position: 2 });
  expect([shownTitle(), dots()]).toEqual(['Titel 2', '●']);

  // All drawn photos report loading, but only the one at the start may reach analytics.
  for (const photo of within(screen.getByTestId('photos')).UNSAFE_getAllByType(Image)) fireEvent(photo, 'load');
  expect(heard(host, 'ReviewGalleryPerformance')).toEqual([{ tsFirstImage: expect.any(Number), imageIndex: 5 }]);

  // Photo 3 is the second of review 1: 3 - 2 = 1.
  swipeTo(3);
  expect([shownTitle(), dots()]).toEqual(['Titel 1', '○●○']);
});

test('analytics hears where a series of swipes ends, and of the last photo', async () => {
  const rated = { isIncentivized: true, modules: [{ secondaryRatingsModule: [] }] };
  const host = await openGallery([review(0, {}, 2), review(1, rated, 3)]);
  await passTime(500);
  // Swipes 400 ms apart never leave the 500 ms pause, so each replaces the one before. The last is
  // told after 400 + 100 ms.
  for (const photo of [1, 2, 3]) {
    swipeTo(photo);
    await passTime(400);
  }
  expect(heard(host, 'ReviewGalleryInteraction')).toHaveLength(0);
  await passTime(100);

  // Labels count from 1, so 'Bild 5' is photo 4, the last one. `slide` sends no touch, unlike
  // `swipeTo`, so the move still counts as the thumbnails'.
  await userEvent.press(screen.getByRole('button', { name: 'Bild 5' }));
  slide('photos', 4);
  await passTime(500);

  const event = (action: string, src: string, photoIndexSlider: number, photoIndexReview: number) => ({
    ...{ action, wob: WOB, reviewId: 'r1', src },
    metadata: {
      photoIndexSlider,
      photoIndexReview,
      isIncentivized: true,
      hasSecondaryRatings: true,
      timestamp: expect.any(Number),
    },
  });
  expect(heard(host, 'ReviewGalleryInteraction')).toEqual([
    event('navigation', 'photoSlider', 3, 1),
    event('navigation', 'thumbnailSlider', 4, 2),
    event('lastImageSeen', 'thumbnailSlider', 4, 2),
  ]);
});

test('the first swipe is told also when earlier reviews have several photos', async () => {
  // Position 1 means photo 2 here. Reports must start after photo 2, not after photo 1.
  const host = await openGallery([review(0, {}, 2), review(1, {}, 3)], { position: 1 });
  await passTime(500);
  swipeTo(3);
  await passTime(500);
  expect(heard(host, 'ReviewGalleryInteraction')).toMatchObject([{ metadata: { photoIndexSlider: 3 } }]);
});

test('a thumbnail brings its photo, also the first one, and again after a swipe', async () => {
  await openGallery(reviews(4));
  const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
  await press('Bild 3');
  swipeTo(1);
  await press('Bild 3');
  await press('Bild 1');
  // Only animated calls count.
  const asked = scrollToOffset.mock.calls.flatMap(([{ offset, animated }]) => (animated ? offset : []));
  // Thumbnails are 44 apart, so the third lies at 88. The second 88 needs the reset that a swipe
  // brings. The first thumbnail asks for -0.001, which differs from the 0 of that reset.
  expect(asked).toEqual([88, 88, -0.001]);
});

test('swiping draws no thumbnail and no photo again', async () => {
  await openGallery(reviews(4));
  // Each drawing of a photo makes a new `source` object, so an object that wasn't there before
  // gives away a redraw.
  const sources = () => screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source);
  const before = sources();
  swipeTo(2);
  slide('thumbnails', 2);
  expect(shownTitle()).toBe('Titel 2');
  expect(sources().filter(source => !before.includes(source))).toHaveLength(0);
});

test('asks for the next page when the thumbnails near their end', async () => {
  const host = await openGallery(reviews(12));
  // Nothing is laid out in a test, so the list must be told its content's width: 9 * 44 + 390 =
  // 786. Four items on, 786 - 176 - 390 = 220 are left and nothing is asked; five items on, 176
  // are left and the next page is.
  fireEvent(screen.getByTestId('thumbnails'), 'contentSizeChange', 9 * 44 + 390, 72);
  slide('thumbnails', 4);
  await passTime(100);
  expect(askedOffsets(host)).toEqual([0]);
  slide('thumbnails', 5);
  await passTime(100);
  expect(askedOffsets(host)).toEqual([0, 10]);
  swipeTo(11);
  expect(shownTitle()).toBe('Titel 11');
});

// Position 8 of 12 starts so near the end of the first page that the second is asked for at once.
// Position 21 needs three pages before anything shows. Position 40 is never reached: pages are
// asked for until the one at 20 comes back empty, then the first review is shown. A negative
// position counts as 0.
test.each([
  { count: 12, position: 6, title: 'Titel 6', offsets: [0] },
  { count: 12, position: 8, title: 'Titel 8', offsets: [0, 10] },
  { count: 9, position: 8, title: 'Titel 8', offsets: [0] },
  { count: 25, position: 21, title: 'Titel 21', offsets: [0, 10, 20, 30] },
  { count: 12, position: 40, title: 'Titel 0', offsets: [0, 10, 20] },
  { count: 12, position: -1, title: 'Titel 0', offsets: [0] },
])('position $position of $count reviews shows $title', async ({ count, position, title, offsets }) => {
  const host = await openGallery(reviews(count), { position });
  expect(shownTitle()).toBe(title);
  expect(askedOffsets(host)).toEqual(offsets);
});

const fullPage = serve(reviews(10));
/**
 * Serves a full first page and gives `answer` for every later offset.
 */
const onePageAnd = (answer: unknown) => (request: ServiceRequest) =>
  request.query.get('offset') === '0' ? fullPage(request) : answer;

test.each([refuse(404), complete(404, {})])('a further page that is refused for good ends the list', async answer => {
  const host = startHost({ routes: { [GALLERY]: onePageAnd(answer) } });
  // Position 40 forces a further page. Its 404 counts as the end, so the gallery falls back to the
  // first review.
  await showGallery(host, 40);
  expect(shownTitle()).toBe('Titel 0');
});

test.each([
  ['a refused first page', refuse(500)],
  ['a first page with an error status', complete(500, { message: 'down' })],
  ['a refused later page', onePageAnd(refuse(500))],
])('%s shows the error view, and analytics hears of it once', async (_, answer) => {
  const host = startHost({ routes: { [GALLERY]: answer } });
  // The first page holds positions 0 to 9, so 10 can't be shown without the second.
  host.show('ReviewImageGallery', { wob: WOB, sliderPosition: 10 });
  await screen.findByText('Hoppla! Ein Problem ist aufgetreten.');
  // A long wait, so that a repeated report would be noticed.
  await passTime(60_000);
  expect(heard(host, 'ReviewGalleryError')).toEqual([expect.objectContaining({ wob: WOB })]);
});

test('photos stay when further ones fail, and those follow by themselves', async () => {
  const host = await openGallery(reviews(12));
  // The start is already loaded, so this failure must not replace the photos with the error view.
  host.answer({ [GALLERY]: refuse(500) });
  fireEvent(screen.getByTestId('thumbnails'), 'contentSizeChange', 9 * 44 + 390, 72);
  slide('thumbnails', 5);
  await passTime(1000);
  expect(shownTitle()).toBe('Titel 0');
  host.answer({ [GALLERY]: serve(reviews(12)) });
  // No scroll or press in between: the page has to be asked for again without the customer.
  await passTime(7000);
  swipeTo(11);
  expect(shownTitle()).toBe('Titel 11');
});

test('a gallery that was opened offline comes with the network', async () => {
  const host = startHost({ isOnline: false, routes: { [GALLERY]: serve(reviews(2)) } });
  host.show('ReviewImageGallery', { wob: WOB });
  await screen.findByText('Hoppla! Ein Problem ist aufgetreten.');
  // Only the network changes; nothing is pressed or opened again.
  host.setOnline(true);
  expect(await screen.findByText('Titel 0')).toBeOnTheScreen();
});

test('the thumbnails make way for a review that is scrolled', async () => {
  await openGallery(reviews(2));
  const timing = jest.spyOn(Animated, 'timing');
  // 20 is still within the limit, 21 is the first beyond it. 60 asks for the same as 21 and must
  // not start another move.
  for (const y of [20, 21, 60, 20]) await scrollReview(y);
  // The phone moves the bar by itself: all that a test can see is the order.
  const moves = timing.mock.calls.flatMap(([, { toValue, duration }]) => (duration === 40 ? [toValue] : []));
  expect(moves).toEqual([0, 100, 0]);
});

test('without reviews the skeleton stays', async () => {
  const host = startHost({ routes: { [GALLERY]: serve([]) } });
  host.show('ReviewImageGallery', { wob: WOB });
  await passTime(1000);
  expect(screen.getByTestId('gallery-skeleton')).toBeOnTheScreen();
  // An empty first page also ends the asking.
  expect(askedOffsets(host)).toEqual([0]);
});
