/*
 * Checks the rules that turn a choice into the next working query, and the readers that take
 * selections back out of a query. The rules get a working and an initial query, because what the
 * grid began with limits what a choice can change. The readers are tried with values of mixed form
 * and with keys that every object inherits.
 */
import type { RangePair } from '@qv/design-system';
import type { QueryData, QueryParams } from '../query/query-data';
import type { RangeFacet } from './facet';
import { getAllSelectedFacetsKeys, getIfActiveFacets, getSelectedRangeValues, getSelectedValues } from './selection';
import { withoutFilters, withoutValue, withPrice, withValue } from './working-query';

const query = (params: QueryParams = {}): QueryData => ({ searchStrategy: 's', baseUrlKey: 'b', ...params });
/**
 * Neither end is whole, so rounding outward gives 1 and 50, which the cases below use next to 1.45
 * and 49.95.
 */
const price: RangeFacet = {
  key: 'price.value',
  translation: '',
  values: [],
  range: { minValue: 1.45, maxValue: 49.95 },
};

// The last case shows the merge at work: removing A leaves B, then the initial list is joined in
// again and gives A, B. A single initial text isn't a list, so it stays as it is.
test.each([
  ['adds to a single text', undefined, 'A', withValue, 'B', ['A', 'B']],
  ['adds to the list that the grid began with', ['A'], ['A'], withValue, 'B', ['A', 'B']],
  ['keeps the one text that the grid began with', 'A', 'A', withValue, 'B', 'A'],
  ['removes one of several', undefined, ['A', '', 'B'], withoutValue, 'A', ['B']],
  ['removes the key with its last value', undefined, ['A'], withoutValue, 'A', undefined],
  ["can't remove what the grid began with", ['A'], ['A', 'B'], withoutValue, 'A', ['A', 'B']],
])('a choice %s', (_, initial, working, rule, name, expected) => {
  // Without an initial value the key is left out altogether: the merge copies each initial entry
  // over the updated one, so a key holding undefined would wipe out the choice.
  const queries = { initial: query(initial ? { brandName: initial } : {}), working: query({ brandName: working }) };
  expect(rule(queries, 'brandName', name).brandName).toEqual(expected);
});

test('a choice keeps the sort and the words of the customer; the reset keeps only the words', () => {
  const initial = query({ query: 'shampoo', sort: 'relevance' });
  const working = query({ query: 'shampoo bio', sort: 'new', colorFacet: ['Rot'] });
  expect(withValue({ initial, working }, 'brandName', 'A')).toEqual({ ...working, brandName: ['A'] });
  expect(withoutFilters({ initial, working })).toEqual({ ...initial, query: 'shampoo bio' });
});

// The old bounds 7 and 9 have to go in each case. Zero and the empty text count as no bound, while
// 80 is kept although it lies beyond the facet's end.
test.each<[RangePair, QueryParams]>([
  [[3, 12.5], { 'price.value.from': 3, 'price.value.to': 12.5 }],
  [[1.45, 49.95], {}],
  [[1, 50], {}],
  [[0, ''], {}],
  [[1, 80], { 'price.value.to': 80 }],
])('the prices %j write %j', (values, bounds) => {
  expect(withPrice(query({ 'price.value.from': 7, 'price.value.to': 9 }), values, price)).toEqual(query(bounds));
});

// 12.2 becomes 12 as the lower bound and 13 as the upper one. Unreadable and infinite texts fall
// back to the facet's ends.
test.each([
  [undefined, [1, 50]],
  [12.2, [12, 13]],
  [['12.7 Euro'], [12, 13]],
  ['cheap', [1, 50]],
  ['Infinity', [1, 50]],
])('the bound %j reads as %j', (bound, pair) => {
  const queryData = query({ 'price.value.from': bound, 'price.value.to': bound });
  expect(getSelectedRangeValues({ queryData, facet: price })).toEqual(pair);
});

// Only keys are compared here, not values: a second brand under a key that the grid began with
// doesn't count.
test.each<[QueryParams, boolean]>([
  [{ sort: 'editorial_relevance', currentPage: 3, query: undefined }, false],
  [{ brandName: ['A', 'B'] }, false],
  [{ sort: 'new' }, true],
  [{ 'price.value.from': 3 }, true],
  [{ constructor: 'x' }, true],
])('%j filters beyond the initial query: %j', (params, isActive) => {
  expect(getIfActiveFacets(query({ brandName: ['A'] }), query(params))).toBe(isActive);
});

// The range key comes first although the query names it last, because range keys are collected
// before the others.
test('only keys of the answered facets count as selected, and nothing that a record inherits', () => {
  const facets = [{ key: 'brandName', translation: '', values: [] }, price];
  const queryData = query({ brandName: 'A', purchasable: true, 'price.value.to': 5 });
  expect(getAllSelectedFacetsKeys({ queryData, facets })).toEqual(['price.value.to', 'brandName']);
  expect(getSelectedValues({ queryData, key: 'constructor' })).toEqual([]);
});
