/*
 * Checks the composed points address: every environment but prod gets the test site, and hr lies
 * on the Austrian one.
 */
import { getPaybackProps } from './countries';

test.each([
  ['de', 'prod', 'https://www.payback.example/punktekonto'],
  ['pl', 'release', 'https://test.pl.payback.example/moje-punkty'],
  ['hr', 'prod', 'https://at.payback.example/hr/bodovno-stanje'],
  ['ro', 'prod', undefined],
])('the points of %s in %s are at %s', (country, environment, url) => {
  expect(getPaybackProps(country, environment).pointsUrl).toBe(url);
});
