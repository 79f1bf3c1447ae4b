/*
 * Opens the product page against a simulated host to check who sees a testimonial, what is
 * requested and what is reported, and checks the wording of a review's age on its own. The clock
 * is faked for all cases, so those that depend on the date set it first.
 */
import { complete, customers, passTime, type ServiceRequest } from '@qv/host-simulator/testing';
import { screen } from '@testing-library/react-native';
import { getOpenedPage, getReportedGroups, getUserActions, openProduct, press } from '../product-page/page.test.setup';
import { getReviewAgeDisplay } from './review-age';

jest.useFakeTimers();

const TEST = 'GRUM-16396';
const DOCUMENT = 'GET /product-rating/testimonials/de/test/649007.json';
const quote = {
  testimonial: 'Riecht gut.',
  reviewId: 'a/b&c',
  userNickname: 'Jule',
  reviewDate: '2025-03-07T12:00:00Z',
};

/**
 * Puts the customer into `group` and lets `answer` stand for the testimonial document of article
 * 649007.
 */
const open = (group: string, answer: object) =>
  openProduct({ customer: customers.anna, abTestGroups: { [TEST]: group }, routes: { [DOCUMENT]: answer } });

test('the quote is loaded without the login, and leads to its review', async () => {
  jest.setSystemTime(new Date('2025-03-10T13:00:00Z'));
  const answer = jest.fn((_: ServiceRequest) => quote);
  const host = await open('B', answer);
  // The request carries neither customer nor headers, although the page is opened for a customer.
  expect(answer.mock.calls.map(([{ customer, headers }]) => [customer, headers])).toEqual([[undefined, {}]]);
  expect(screen.getByTestId('testimonial')).toHaveTextContent('„Riecht gut.“Jule • vor 3 Tagen • zur Bewertung');

  await press(screen.getByText('zur Bewertung'));
  expect(getOpenedPage(host)).toMatchObject({
    title: 'Bewertungen',
    url: expect.stringMatching(/src=qv-app&wob=649007&tenant=de&bvroute=Review\/a%2Fb%26c&origin=testimonial$/),
  });
  expect(getUserActions(host, 'testimonial_clicked')).toHaveLength(1);
  expect(getReportedGroups(host, 'Participation', TEST)).toEqual(['B']);
});

// Groups "a" and "c" are reported although they see nothing, because a testimonial exists that is
// withheld from them.
test.each(['a', 'c', ''])('group "%s" gets no quote, and takes part if it is a group', async group => {
  const host = await open(group, quote);
  expect(screen.queryByTestId('testimonial')).toBeNull();
  expect(getReportedGroups(host, 'Participation', TEST)).toEqual(group ? [group] : []);
});

test.each([
  ['missing', complete(404, quote)],
  ['empty', {}],
  ['no JSON', '<html>'],
])('a document that is %s shows nothing, reports nothing and is asked for once', async (_, document) => {
  const answer = jest.fn(() => document);
  const host = await open('b', answer);
  // Two minutes leave time for a repeated request, which the count of calls below would reveal.
  await passTime(120_000);
  expect(screen.queryByTestId('testimonial')).toBeNull();
  expect(getReportedGroups(host, 'Participation', TEST)).toHaveLength(0);
  expect(answer).toHaveBeenCalledTimes(1);
});

// Months and years count calendar steps, not full spans: from 31 December 2023 to 1 January 2025
// it is 2025 - 2023 = 2 years, though little more than one has passed.
test.each([
  ['2025-03-10', '2025-03-10', '• vor einem Tag '],
  ['2025-02-08', '2025-03-10', '• vor 30 Tagen '],
  ['2025-02-07', '2025-03-10', '• vor einem Monat '],
  ['2024-04-30', '2025-03-10', '• vor 11 Monaten '],
  ['2024-12-15', '2025-12-01', '• vor einem Jahr '],
  ['2023-12-31', '2025-01-01', '• vor 2 Jahren '],
  ['2025-03-11', '2025-03-10', ''],
  ['gestern', '2025-03-10', ''],
])('a review of %s, read on %s, is "%s"', (written, read, age) => {
  jest.setSystemTime(new Date(`${read}T18:00:00`));
  expect(getReviewAgeDisplay(new Date(`${written}T12:00:00`))).toBe(age);
});
