/*
 * Checks the pure list functions with fixed lists and explicit times, so neither storage nor a
 * clock takes part.
 */
import { updateOnQueryChange, withoutOutdated, withSearch } from './entries';

const list = (...terms: string[]) => terms.map(term => ({ term, date: 1 }));

// Length is measured after trimming: 128 characters still enter the list, 129 leave it as it was.
// A known term moves to the front with the new date.
test.each([
  ['  TEE ', [{ term: 'tee', date: 2 }, ...list('seife')]],
  ['x'.repeat(128), [{ term: 'x'.repeat(128), date: 2 }, ...list('seife', 'tee')]],
  ['x'.repeat(129), list('seife', 'tee')],
  [' ', list('seife', 'tee')],
])('a search for %p', (text, expected) => {
  expect(withSearch(list('seife', 'tee'), text, 2)).toEqual(expected);
});

// The new term goes in front and the list is cut at its end, so "19999" drops out and "19998" is
// last.
test('the oldest of 20,000 terms makes room', () => {
  const entries = withSearch(
    Array.from({ length: 20_000 }, (_, index) => ({ term: `${index}`, date: 1 })),
    'neu',
    2,
  );
  expect([entries.length, entries.at(-1)?.term]).toEqual([20_000, '19998']);
});

// The entry has the date 1. At 7,776,000,000 the limit is 0 and 1 > 0 keeps it; a millisecond
// later 1 > 1 fails.
test('a term is kept for less than 90 days', () => {
  expect([7_776_000_000, 7_776_000_001].map(now => withoutOutdated(list('tee'), now).length)).toEqual([1, 0]);
});

// The typed text is not trimmed, so "tee " no longer matches "tee" itself. An empty text matches
// all nine terms, of which eight are offered.
test.each([
  ['Te', ['tee', 'tee bio', 'teebaum']],
  ['tee ', ['tee bio']],
  ['', ['kräutertee', 'tee', 'tee bio', 'teebaum', 'teller', 'a', 'b', 'c']],
])('%p offers %j', (text, terms) => {
  expect(
    updateOnQueryChange(list('kräutertee', 'tee', 'tee bio', 'teebaum', 'teller', 'a', 'b', 'c', 'd'), text),
  ).toEqual(terms);
});
