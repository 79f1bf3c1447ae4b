/*
 * Tests a shown review inside the whole gallery: its texts and modules, the room that the photos
 * give up while it is read, and the events that scrolling sends. The helpers of the gallery's
 * setup open it, scroll and swipe, and `heard` reads back what was tracked. Whether the detail is
 * open is kept outside the component and outlives a gallery, so a test that opens it has to scroll
 * back to the top before it ends.
 */
import { startCore } from '@qv/core';
import { StarIcon } from '@qv/design-system';
import { screen } from '@testing-library/react-native';
import { heard, openGallery, review, scrollReview, swipeTo, WOB } from '../gallery/gallery.test.setup';
import { startReviews } from '../index';
import { getMarkerPosition } from './modules/secondary-rating-module';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startReviews();
});

const iconLabelModule = { icon: 'isRecommended', data: [{ title: 'Empfehlung', label: 'Ja' }, { label: 'Gekauft' }] };
const helpfulModule = { positiveFeedbackCount: 12, negativeFeedbackCount: 3 };
const expectPhotosToTake = (height: `${number}%`) => expect(screen.getByTestId('photo-area')).toHaveStyle({ height });

test('shows the review, then its modules in their order', async () => {
  const slider = {
    title: 'Duft',
    value: 3,
    maxValue: 5,
    minLabel: 'zart',
    maxLabel: 'stark',
    accessibilityLabel: 'mittel',
  };
  // Two entries are out of order on purpose: the helpful counts come before the icon label and the
  // slider before the bar. The expected text has them the other way round, because the components
  // fix the order within a block.
  const modules = [
    { syndicationModule: { src: 'https://photos.example/logo.png', label: 'Von lindhag' } },
    { helpfulModule, iconLabelModule },
    { secondaryRatingsModule: [{ slider, bar: { title: 'Pflege', value: 3.6, maxValue: 5 } }] },
    { responses: [{ responderHeading: 'Antwort', responseDate: 'gestern', responseText: 'Danke!' }] },
  ];
  await openGallery([review(0, { rating: 4.75, isIncentivized: true, modules }), review(1)]);
  // One text can consist of several pieces, so its children are joined before texts are compared.
  const texts = () => screen.getAllByText(/./).map(({ children }) => children.join(''));
  expect(texts().join(' | ')).toBe(
    'Mira vor 3 Tagen | Produkttest | Titel 0 | Riecht gut. | Von lindhag | Empfehlung: | Ja | Gekauft | Hilfreich? | ' +
      'Ja • 12 | Nein • 3 | Melden | Pflege | 3.6 | Duft | zart | stark | Antwort | gestern | Danke!',
  );
  expect(screen.getByLabelText('mittel')).toBeOnTheScreen();
  // Filled stars are those without a colour of their own: 4.75 fills four.
  expect(screen.UNSAFE_getAllByType(StarIcon).filter(({ props }) => !props.color)).toHaveLength(4);

  swipeTo(1);
  expect(texts()).toEqual(['Mira vor 3 Tagen', 'Titel 1', 'Riecht gut.']);
});

test('a damaged module leaves the review standing', async () => {
  // Objects stand where lists are expected, and the icon label lacks its data.
  const modules = [{ responses: {}, secondaryRatingsModule: {}, iconLabelModule: {} }];
  await openGallery([review(0, { modules })]);
  expect(screen.getByText('Titel 0')).toBeOnTheScreen();
});

test.each([
  [1, 0],
  [3, 47],
  [5, 92],
])('the marker for %i of 5 stands at %i per cent', (value, position) => {
  expect(getMarkerPosition(value, 5)).toBe(position);
});

test('reading on makes room for the review; each change is told once, its modules once for each review', async () => {
  const modules = [{ iconLabelModule, helpfulModule }, { responses: [] }];
  const host = await openGallery([review(0, { modules }), review(1, { modules })]);
  // At 100 the detail is still closed, 101 opens it, and 300 changes nothing more, so one event is
  // due.
  for (const y of [100, 101, 300]) await scrollReview(y);
  expectPhotosToTake('50%');
  await scrollReview(100);
  expectPhotosToTake('70%');
  // The detail opens for r0 a second time and stays open during the swipe. Neither adds a report
  // of modules: r0 has had its own, and r1 was not opened.
  await scrollReview(101);
  swipeTo(1);
  expect(heard(host, 'ReviewDetailModuleSeen')).toHaveLength(1);
  // The first 0 closes under r1 what was opened under r0, 101 then opens r1 itself, and the last 0
  // leaves the detail closed for the next test.
  for (const y of [0, 101, 0]) await scrollReview(y);

  const details = heard(host, 'ReviewGalleryInteraction').filter(({ action }) => String(action).startsWith('detail'));
  expect(details.map(({ action, reviewId }) => `${action} ${reviewId}`)).toEqual([
    ...['detailOpen r0', 'detailClose r0', 'detailOpen r0'],
    ...['detailClose r1', 'detailOpen r1', 'detailClose r1'],
  ]);
  // The empty `responses` draw nothing but are named all the same.
  const metadata = { modules: ['iconLabelModule, helpfulModule', 'responses'] };
  expect(heard(host, 'ReviewDetailModuleSeen')).toEqual(
    ['r0', 'r1'].map(reviewId => ({ module: 'detailReviewModules', wob: WOB, reviewId, metadata })),
  );
});

test('neither a bounce nor a short review opens the detail, but a short review that follows closes it', async () => {
  await openGallery([review(0), review(1)]);
  await scrollReview(801);
  await scrollReview(120, 350);
  expectPhotosToTake('70%');

  await scrollReview(120);
  swipeTo(1);
  // The offset 0 counts even for a short review, so the detail that the longer one opened is
  // closed.
  await scrollReview(0, 100);
  expectPhotosToTake('70%');
});
