/*
 * Checks that names and values are percent-encoded, lists repeat their name, 0, false and empty
 * text stay, absent values vanish, and an existing query is extended.
 */
import { withQuery } from './query';

test.each([
  ['/search', { query: '100% Öl&size=1', 'a&b': '#' }, '/search?query=100%25%20%C3%96l%26size%3D1&a%26b=%23'],
  ['/search', { brand: ['a', 'b'], page: 0, new: false, text: '' }, '/search?brand=a&brand=b&page=0&new=false&text='],
  ['/search', { sort: undefined, store: null, brand: [] }, '/search'],
  ['/search?page=1', { size: 20 }, '/search?page=1&size=20'],
])('%s with %j', (address, parameters, expected) => {
  expect(withQuery(address, parameters)).toBe(expected);
});
