/*
 * Opens the product page in different groups of the teaser test, and checks what the review
 * section shows and what it reports. `scrollViewsTo` decides whether the section counts as seen:
 * 5000 puts it below the window, 200 inside. Groups and locale are also changed while the page is
 * open, as the section has to follow without being opened again.
 */
import { screen } from '@testing-library/react-native';
import {
  getOpenedPage,
  getReportedGroups,
  getUserActions,
  openProduct,
  press,
  scrollViewsTo,
  settle,
} from './page.test.setup';

jest.useFakeTimers();

const TEST = 'GRUM-18346';
const inGroup = (group: string) => ({ abTestGroups: { [TEST]: group } });

// Case matters here, unlike in the rating line's test: "B" is no known group and gets no teaser.
test.each([
  ['a', ['Bewertungen']],
  ['b', ['Bewertungsvorschau']],
  ['c', ['Bewertungsvorschau']],
  ['B', []],
  ['', []],
])('group "%s" gets the teaser with %j', async (group, headings) => {
  await openProduct(inGroup(group));
  expect(['Bewertungen', 'Bewertungsvorschau'].filter(heading => screen.queryByText(heading))).toEqual(headings);
});

test('a group is reported at once, its participation once the section is seen, and both anew for another group', async () => {
  const host = await openProduct(inGroup('a'));
  await scrollViewsTo(5000);
  // Assignment needs no view on screen, participation does.
  expect(getReportedGroups(host, 'Assignment', TEST)).toEqual(['a']);
  expect(getReportedGroups(host, 'Participation', TEST)).toHaveLength(0);

  // Coming into view a second time adds nothing, as the group reported last is remembered.
  for (const top of [200, 5000, 200]) await scrollViewsTo(top);
  expect(getReportedGroups(host, 'Participation', TEST)).toEqual(['a']);
  expect(getUserActions(host, 'ReviewTeaserSeen')).toEqual([
    { module: 'webviewTeaser', wob: expect.anything(), timestamp: expect.any(Number) },
  ]);

  // The new group differs from the remembered "a", so it is assigned and takes part anew, though
  // the section was seen before.
  host.setAbTestGroups({ [TEST]: 'c' });
  await scrollViewsTo(200);
  expect(getReportedGroups(host, 'Assignment', TEST)).toEqual(['a', 'c']);
  expect(getReportedGroups(host, 'Participation', TEST)).toEqual(['a', 'c']);
});

test('from "b" to "c" the teaser stays: the customer takes part anew, and what was seen is not reported again', async () => {
  const host = await openProduct(inGroup('b'));
  await scrollViewsTo(200);
  // Kept for comparison: the same list after the change shows that no view was reported twice.
  const seen = getUserActions(host, 'ReviewTeaserSeen');
  expect(seen).toContainEqual(expect.objectContaining({ module: 'cta' }));

  // "b" and "c" draw the same component in the same place, so React keeps it mounted, with what it
  // remembers.
  host.setAbTestGroups({ [TEST]: 'c' });
  await settle();
  await scrollViewsTo(200);
  expect(getReportedGroups(host, 'Participation', TEST)).toEqual(['b', 'c']);
  expect(getUserActions(host, 'ReviewTeaserSeen')).toEqual(seen);
  expect(getUserActions(host, 'bazaarvoiceRating')).toHaveLength(1);
});

test('abroad the rating line stays, and the reviews and the testimonial go', async () => {
  const host = await openProduct({ abTestGroups: { [TEST]: 'a', 'GRUM-16396': 'b' } });
  // The rating line is one of the three. After the change of locale `getByRole` passes only if it
  // is the last one left.
  expect(screen.getAllByRole('link')).toHaveLength(3);
  host.setLocale('de-AT');
  await settle();
  expect(screen.getByRole('link')).toHaveTextContent('4.3 (12 Bewertungen)');
});

// The card rounds 4.25 to 4.3 but writes a whole 4 without a decimal, where the rating line would
// say 4.0. Missing values arrive as 0.
test.each([
  [{ ratingValue: 4.25, ratingCount: 2 }, '4.3 (2)', 'Alle Bewertungen lesen'],
  [{ ratingValue: 4, ratingCount: 1 }, '4 (1)', 'Bewertung lesen'],
  [{}, '0 (0)', 'Produkt bewerten'],
])('the card of %j reads "%s" and "%s", and opens the ratings page', async (rating, average, invitation) => {
  const host = await openProduct(inGroup('a'), { wob: 7, gtin: 1, ...rating });
  expect(screen.getByText('Bewertungen')).toBeOnTheScreen();
  // Without a count the rating line has the words "Produkt bewerten" too, so more than one match
  // is allowed.
  expect(screen.getAllByText(invitation)).not.toHaveLength(0);
  await press(screen.getByText(average));
  expect(getOpenedPage(host)).toMatchObject({ title: 'Bewertungen', url: expect.stringContaining('&wob=7&') });
  expect(getUserActions(host, 'WebViewTeaser_clicked')).toEqual([{ time: expect.any(Number) }]);
});
