/*
 * Checks which loyalty logo a country code leads to, including an empty code and a country without
 * a logo.
 */
import { PaybackBrandBigIcon, QvAurelleBrandIcon } from '@qv/design-system';
import { getLogo } from './programmes';

test.each([
  ['PL', PaybackBrandBigIcon],
  ['', PaybackBrandBigIcon],
  ['CZ', QvAurelleBrandIcon],
  ['MK', undefined],
])('the logo of the country "%s"', (country, Logo) => {
  expect(getLogo(country)).toBe(Logo);
});
