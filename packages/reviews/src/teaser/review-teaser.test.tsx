/*
 * Runs the whole teaser inside a simulated host: a page with the teaser is opened, the service's
 * answer is played in, and the tests look at the screen, at the front page and at the tracking
 * calls that reached the host. Time is faked, so nothing loads, scrolls or navigates until
 * passTime moves the clock. Being seen is simulated too, by faking positions for the page and by
 * calling the list's own handler for slides.
 */
import {
  clearSharedCache,
  registerComponent,
  ScrollListenerRegistryContext,
  startCore,
  unlistedScreen,
  useScrollListenerRegistry,
} from '@qv/core';
import { complete, passTime, refuse, type SimulatedHost, slowly, startHost } from '@qv/host-simulator/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import { startReviews } from '../start';
import { ReviewTeaser } from './review-teaser';

const TEASER = 'GET /ratings/api/DE/v2/reviews/:wob/teaser';
const PAGE = unlistedScreen('PageWithTeaser');
const PHOTO = { name: 'Zum Bild gehörende Bewertung anzeigen' };
const CARD = { name: 'Detailbewertung anzeigen' };
/**
 * 181 characters. The cut falls at the space, so the run of "b" disappears and the card offers
 * "Mehr anzeigen".
 */
const LONG_TEXT = `${'a'.repeat(170)} ${'b'.repeat(10)}`;

/**
 * The index of 9 never matches a photo's real place, so a test notices if it is used in place of
 * the list position.
 */
const photos = (count: number) =>
  Array.from({ length: count }, (_, i) => ({
    reviewId: `r${i}`,
    src: 'https://photos.example/a.jpg',
    caption: `Bild ${i}`,
    index: 9,
  }));
const review = (reviewId: string | number, fields = {}) => ({
  reviewId,
  author: 'Christine',
  reviewSubmission: 'vor 3 Tagen',
  rating: 4,
  title: 'Gut',
  reviewText: 'Riecht gut.',
  module: 'reviews',
  ...fields,
});

type Props = Partial<ComponentProps<typeof ReviewTeaser>>;
/**
 * The teaser learns of scrolling through this registry; without the provider and the onScroll
 * handler, scrollTeaser would have no effect on what counts as seen.
 */
function Page(props: Props) {
  const registry = useScrollListenerRegistry();
  return (
    <ScrollListenerRegistryContext value={registry}>
      <ScrollView testID="page" onScroll={registry.notifyScrollListeners}>
        <ReviewTeaser wob={7} ratingCount={12} ratingValue={4.25} group="c" {...props} />
      </ScrollView>
    </ScrollListenerRegistryContext>
  );
}

async function openTeaser(answer: object, props: Props = {}) {
  const host = startHost({ routes: { [TEASER]: answer } });
  // Every test asks for article 7, and an answer kept from the test before would be shown instead
  // of this one.
  clearSharedCache();
  registerComponent(PAGE, () => <Page {...props} />);
  host.show(PAGE);
  // Enough for an immediate answer to arrive; a slower one still shows the placeholder afterwards.
  await passTime(1000);
  return host;
}

/**
 * Takes undefined because tests pick elements by index. A missing one is not pressed, and the
 * expectations that follow then fail.
 */
async function press(element: Parameters<typeof fireEvent.press>[0] | undefined) {
  if (element) fireEvent.press(element);
  await passTime(1000);
}

async function scrollTeaser(where: 'into view' | 'out of view') {
  const top = where === 'into view' ? 100 : 5000;
  // Every view reports the same place: a top of 100 lies within the window, 5000 far below it. The
  // scroll event afterwards makes the listeners measure again.
  jest.mocked((View.prototype as View).measureInWindow).mockImplementation(tell => tell(0, top, 300, 100));
  fireEvent.scroll(screen.getByTestId('page'));
  await passTime(1000);
}

/**
 * Nothing is laid out in a test, so the list would never find a slide visible by itself.
 */
function showSlide(slider: string, index: number, isViewable = true) {
  const { onViewableItemsChanged } = screen.getByTestId(slider).props;
  act(() => onViewableItemsChanged({ changed: [{ index, isViewable }], viewableItems: [] }));
}

const getActions = (host: SimulatedHost) => host.calls('EventTracker', 'trackUserAction');
/**
 * Picks out the events of one type and parses the first argument that begins with "{". An event of
 * that type without such an argument makes JSON.parse throw, which fails the test.
 */
const heard = (host: SimulatedHost, event: string) =>
  getActions(host).flatMap(([type, ...rest]) =>
    type === event ? [JSON.parse(String(rest.find(part => String(part).startsWith('{'))))] : [],
  );
/**
 * Events without metadata become an empty object, so that they can still be counted.
 */
const getSeen = (host: SimulatedHost, part: string) =>
  heard(host, 'ReviewTeaserSeen').flatMap(({ module, metadata }) => (module === part ? [metadata ?? {}] : []));

beforeEach(() => {
  jest.useFakeTimers();
  startCore();
  startReviews();
});

test('shows the rating, photos and reviews after a placeholder, with one request and one report of the rating', async () => {
  const reviewSlider = [review(1), review(2, { author: 'Christiane', reviewText: LONG_TEXT, isIncentivized: true })];
  const host = await openTeaser(slowly(1500, { photoSlider: photos(3), reviewSlider }));
  expect(screen.getByTestId('review-teaser-skeleton')).toBeOnTheScreen();
  // The answer takes 1500 and openTeaser has waited 1000, so it arrives during this second wait.
  await passTime(1000);

  for (const text of [
    '12 Bewertungen',
    '4.3',
    'Bewertungen mit Bildern',
    'Bewertungsvorschau',
    'Alle 12 Bewertungen anzeigen',
  ])
    expect(screen.getByText(text)).toBeOnTheScreen();
  // "Christine" has nine letters and stays whole; "Christiane" has ten and is cut to eight and
  // three dots.
  for (const text of ['Christine vor 3 Tagen', 'Christia... vor 3 Tagen', `${'a'.repeat(170)}...`, 'Mehr anzeigen'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getAllByTestId('product-test-badge')).toHaveLength(1);

  await scrollTeaser('into view');
  expect(host.calls('Network', 'GET')).toHaveLength(1);
  expect(heard(host, 'bazaarvoiceRating')).toEqual([
    { productId: 7, averageRatingFeed: 4.25, ratingCountFeed: 12, previewPhotos: 3 },
  ]);
});

// In the first case a review does arrive, but a rating count of 0 keeps it hidden.
test.each([
  ['no ratings', { reviewSlider: [review(1)] }, 0, 'Produkt bewerten'],
  ['ratings without a review', { photoSlider: null, reviewSlider: [] }, 1, '1 Bewertung anzeigen'],
  ['an error status with a body', complete(500, { message: 'down' }), 2, 'Alle 2 Bewertungen anzeigen'],
])('%s: only heading and button', async (_, answer, ratingCount, name) => {
  const host = await openTeaser(answer, { ratingCount });
  expect(screen.getByRole('button', { name })).toBeOnTheScreen();
  expect(screen.queryByText(/Bewertungsvorschau|mit Bildern/)).toBeNull();
  expect(heard(host, 'bazaarvoiceRating')[0]).not.toHaveProperty('previewPhotos');
});

// An error status that has a body counts as a partial answer: the teaser shows without photos, and
// a later request fetches them.
test('photos that an error status has kept back follow by themselves', async () => {
  const answer = jest
    .fn()
    .mockReturnValueOnce(complete(500, {}))
    .mockReturnValue({ photoSlider: photos(2) });
  await openTeaser(answer);
  expect(screen.queryAllByRole('button', PHOTO)).toHaveLength(0);
  await passTime(7000);
  expect(screen.getAllByRole('button', PHOTO)).toHaveLength(2);
});

// A refused request and a status 200 without a body both leave the teaser with no data.
test.each([refuse(500), complete(200)])('a failed request hides the teaser and reports nothing', async answer => {
  const host = await openTeaser(answer);
  expect(screen.queryByText(/Bewertung/)).toBeNull();
  expect(screen.queryByTestId('review-teaser-skeleton')).toBeNull();
  expect(getActions(host)).toHaveLength(0);
});

test('a teaser that shows is not lost to a network that comes and goes', async () => {
  // Only the first request succeeds, so whatever is asked again after the reconnect fails.
  const answer = jest.fn().mockReturnValueOnce({}).mockReturnValue(refuse(500));
  const host = await openTeaser(answer);
  await passTime(5000);
  // Separate act calls let the app take in the offline state before it is online again.
  act(() => host.setOnline(false));
  act(() => host.setOnline(true));
  await passTime(1000);
  expect(screen.getByText('12 Bewertungen')).toBeOnTheScreen();
});

test('in group "c" a photo opens the gallery at its place, with what else the service said of it', async () => {
  const host = await openTeaser({ photoSlider: photos(3) });
  await press(screen.getAllByRole('button', PHOTO)[2]);
  expect(host.front).toMatchObject({ key: 'ReviewImageGallery', title: 'Bildergalerie' });
  // Of the photo's own fields only the caption is handed on: neither its reviewId nor its index of
  // 9 may appear.
  expect(JSON.parse(host.front?.launchParameters ?? '')).toEqual({ wob: 7, sliderPosition: 2, caption: 'Bild 2' });
});

test.each([
  ['a photo in group "b"', () => screen.getAllByRole('button', PHOTO)[1], 'gallery'],
  ['a card', () => screen.getAllByRole('button', CARD)[1], 'reviews'],
  ['"Mehr anzeigen"', () => screen.getByText('Mehr anzeigen'), 'reviews'],
])('%s opens that review on the web', async (_, find, module) => {
  const reviewSlider = [review('r0'), review('r1', { reviewText: LONG_TEXT })];
  const host = await openTeaser({ photoSlider: photos(2), reviewSlider }, { group: 'b' });
  await press(find());
  expect(host.front?.launchParameters).toContain('bvroute=Review/r1');
  // The interaction has to be reported before the ratings page is.
  expect(
    getActions(host)
      .slice(-2)
      .map(([type]) => type),
  ).toEqual(['ReviewTeaserInteraction', 'product_ratings']);
  // One entry also proves that a press on "Mehr anzeigen" does not count for the card around it as
  // well.
  expect(heard(host, 'ReviewTeaserInteraction')).toEqual([
    { module, index: 1, wob: 7, reviewId: 'r1', time: expect.any(Number) },
  ]);
});

test.each([
  ['12 Bewertungen', 'summary'],
  ['Alle 12 Bewertungen anzeigen', 'cta'],
])('"%s" opens the ratings page, and a double press is one', async (text, module) => {
  const host = await openTeaser({});
  // No time passes between the two presses, so the second falls within the throttle of 300.
  fireEvent.press(screen.getByText(text));
  await press(screen.getByText(text));
  expect(host.front?.title).toBe('Bewertungen');
  expect(heard(host, 'ReviewTeaserInteraction')).toEqual([{ wob: 7, module }]);
});

test('a row of photos, a single review and the button are seen once, the heading each time', async () => {
  const host = await openTeaser({ photoSlider: photos(2), reviewSlider: [review(5, { reviewText: LONG_TEXT })] });
  expect(heard(host, 'ReviewTeaserSeen')).toHaveLength(0);
  // Leaving in between is what makes the second view a new one for the heading.
  for (const where of ['into view', 'out of view', 'into view'] as const) await scrollTeaser(where);

  expect(getSeen(host, 'gallery')).toEqual([
    { index: 0, reviewId: 'r0' },
    { index: 1, reviewId: 'r1' },
  ]);
  // The service sent the number 5; it is reported as a string.
  expect(getSeen(host, 'reviews')).toEqual([{ index: 0, isTruncated: true, reviewId: '5' }]);
  expect(getSeen(host, 'cta')).toHaveLength(1);
  expect(getSeen(host, 'summary')).toHaveLength(2);
});

test('slides are seen once their slider is on screen, and again each time they come back', async () => {
  const host = await openTeaser({ reviewSlider: [review('r0'), review('r1', { module: 'other' })] });
  const first = { index: 0, reviewId: 'r0', isTruncated: false };
  // The slide is visible within its slider, but the slider is not yet on screen, so nothing may be
  // reported.
  showSlide('teaser-reviews', 0);
  expect(getSeen(host, 'reviews')).toHaveLength(0);

  await scrollTeaser('into view');
  showSlide('teaser-reviews', 0);
  expect(getSeen(host, 'reviews')).toEqual([first]);

  // The first slide has to leave before it can be reported a second time.
  showSlide('teaser-reviews', 0, false);
  showSlide('teaser-reviews', 1);
  showSlide('teaser-reviews', 0);
  // The second review came with another module, and its report carries no isTruncated.
  expect(getSeen(host, 'reviews')).toEqual([first, { index: 1, reviewId: 'r1' }, first]);
});
