/*
 * Checks the order that `sort` and `byDecimalValues` produce, and which values `isEmpty` takes for
 * empty.
 */
import { isEmpty } from './is-empty';
import { byDecimalValues, sort } from './sort';

test('a list is sorted in place, by a field or by its items, equal ones in their order', () => {
  const list = [
    { name: 'b', price: 2 },
    { name: 'a', price: 2 },
    { name: 'c', price: 10 },
  ];
  // Reads the list itself and not what `sort` answers, which shows that the sorting happened in
  // place.
  const names = () => list.map(({ name }) => name).join('');
  expect([sort(list, { key: 'price', direction: 'desc' }), names()]).toEqual([list, 'cba']);
  // Only the exact "desc" turns the order round, so this sorts ascending.
  sort(list, { key: 'name', direction: 'DESC' });
  expect(names()).toBe('abc');
  expect(sort([10, 9, 1])).toEqual([1, 9, 10]);
  expect(sort(undefined)).toBeUndefined();
  expect(['10.00', '9.50', 9.5].sort(byDecimalValues)).toEqual(['9.50', 9.5, '10.00']);
});

test.each([
  [undefined, true],
  ['', true],
  [[], true],
  [{}, true],
  [0, true],
  [5, true],
  [true, true],
  ['a', false],
  [[undefined], false],
  [{ field: undefined }, false],
])('%j is empty: %s', (value, expected) => expect(isEmpty(value)).toBe(expected));
