/*
 * Tables for the three steps a card number goes through: the check digit with the country's
 * prefix, the field's formatting while typing, and the address it is sent in.
 */
import { getPaybackProps } from '../countries/countries';
import { cardInputConfig, formatCardNumberInput } from './card-input';
import { buildAccountRedirectUrl, isValidLuhn } from './card-number';

// The prefix takes part in the sum. 1234567897 alone gives 50 and passes where there is no prefix,
// but the German 308342 adds 26, and 76 fails. With 904019 in front, 1234567899 gives 80.
test.each([
  ['de', '1234567891', true],
  ['de', '1234567897', false],
  ['at', '1234567899', true],
  ['cz', '3123456788', true],
  ['hr', '2123456780', true],
  ['ba', '9012345677', true],
  ['pl', '2345678908', true],
  // The check digit is right, but the number is a Czech one.
  ['at', '3123456788', false],
  // Without a programme there is no prefix to count in.
  ['ro', '1234567897', true],
])('in %s, %s is valid: %s', (country, digits, isValid) => {
  const { countryNumber, prefixNumber } = getPaybackProps(country, 'prod');
  expect(isValidLuhn(digits, countryNumber, prefixNumber)).toBe(isValid);
});

/**
 * Tenant 100 gets no fixed start although a prefix is passed.
 */
const german = cardInputConfig('100', '308342');
const austrian = cardInputConfig('210', '904019');

test.each([
  ['keeps spaces', austrian, '904019 - 123 45', '904019 - 123 45'],
  ['refuses an eleventh digit', austrian, '904019 - 12345678991', undefined],
  ['refuses a hyphen', austrian, '904019 - 12-', undefined],
  ['refuses to shorten the separator', austrian, '904019 -', undefined],
  ['restores the prefix', austrian, '90401 - 123', '904019 - 123'],
  ['restores an emptied field', austrian, '', '904019 - '],
  ['takes a pasted full number', austrian, '904019 - 9040 1912 3456 7899', '904019 - 1234567899'],
  ['takes no full number in Germany', german, '3083421234567891', undefined],
  ['has no fixed start in Germany', german, '12', '12'],
  ['has no fixed start without a programme', cardInputConfig('370'), '12', '12'],
])('the field %s', (_, config, typed, shown) => {
  expect(formatCardNumberInput(config, typed)).toBe(shown);
});

// Hyphens and spaces go first, then the last ten characters are kept. The second card has exactly
// ten, so all of it survives the cut and shows the encoding.
test.each([
  ['308342-1234 567 891', '1234567891'],
  ['1&next=/x#', '1%26next%3D%2Fx%23'],
])('the account page gets %s as %s', (card, sent) => {
  expect(buildAccountRedirectUrl('https://a.example', card)).toBe(`https://a.example/redirect?cardNumber=${sent}`);
});
