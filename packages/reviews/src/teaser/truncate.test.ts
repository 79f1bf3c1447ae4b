/*
 * Pins down where a review's text is cut: 180 characters still fit, longer texts end at a blank,
 * and without one only the dots remain.
 */
import { cutReviewText } from './truncate';

test.each([
  ['180 signs stay', `${'a'.repeat(100)} ${'b'.repeat(79)}`, undefined],
  ['181 are cut at the last blank', `a b${'c'.repeat(178)}`, 'a...'],
  ['a blank as 180th sign is too late', `a ${'b'.repeat(177)} c`, 'a...'],
  ['a line break is no blank', `${'a'.repeat(100)}\n${'b'.repeat(100)}`, '...'],
])('%s', (_, text, cut) => {
  expect(cutReviewText(text)).toEqual({ text: cut ?? text, isTruncated: cut !== undefined });
});
