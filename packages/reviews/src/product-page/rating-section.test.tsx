/*
 * Opens the whole product page and checks the rating line: its text by locale, and where a press
 * leads by test group.
 */
import { screen } from '@testing-library/react-native';
import { getOpenedPage, getReportedGroups, openProduct, press, SHAMPOO, scrollToReviews } from './page.test.setup';

jest.useFakeTimers();

// A rating of 5.7 is shown as 5.0, and a missing one as 0.0 with an invitation in place of the
// count.
test.each([
  ['de-DE', { ratingValue: 4.3, ratingCount: 12 }, '4.3 (12 Bewertungen)'],
  ['de-DE', { ratingValue: 5, ratingCount: 1 }, '5.0 (1 Bewertung)'],
  ['de-DE', {}, '0.0 (Produkt bewerten)'],
  ['bg-BG', { ratingValue: 5.7, ratingCount: 2 }, '5.0 (2 оценки)'],
])('in %s the rating %j reads "%s"', async (locale, rating, line) => {
  await openProduct({ locale }, { wob: 1, gtin: 1, ...rating });
  // `getByRole` fails on a second link, so the rating line has to be the only one here.
  expect(screen.getByRole('link')).toHaveTextContent(line);
});

test.each([
  ['b', true],
  ['B', true],
  ['a', false],
  ['', false],
])('in group "%s" a press scrolls to the reviews: %s; else it opens the ratings page', async (group, scrolls) => {
  const host = await openProduct({ abTestGroups: { 'GRUM-18725': group } });
  await press(screen.getByRole('link', { name: 'Produktbewertungen: 4.3 von fünf möglichen Sternen, 12 Bewertungen' }));

  expect(scrollToReviews).toHaveBeenCalledTimes(scrolls ? 1 : 0);
  expect(getOpenedPage(host).url).toEqual(scrolls ? undefined : expect.stringContaining(`&wob=${SHAMPOO.wob}&`));
  // An empty group is no participation, though its click is still reported below.
  expect(getReportedGroups(host, 'Participation', 'GRUM-18725')).toEqual(group ? [group] : []);
  expect(host.calls('TrackingApi', 'trackAbTestClick')).toEqual([['GRUM-18725']]);
});
