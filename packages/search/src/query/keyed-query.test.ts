/*
 * Fixes how texts with keys and filter expressions are read, including incomplete and hostile
 * input.
 */
import { mapFiltersAttributeToFilterData } from './filter-expression';
import { readKeyedQuery } from './keyed-query';

// Text before the first key is dropped. Three segments are read at most, so in the row with four
// "sort=c" is lost, and of two "queryTerms=" the later one wins.
test.each([
  ['queryTerms=shampoo sort=price_asc', { query: 'shampoo', sort: 'price_asc' }],
  ['shampoo sort=price_asc', { sort: 'price_asc' }],
  [
    'filters=categoryNames:Haare brandName:nelva sort=new',
    { categoryNames: ['Haare'], brandName: ['nelva'], sort: 'new' },
  ],
  ['queryTerms=a filters=brandName:x queryTerms=b sort=c', { query: 'b', brandName: ['x'] }],
  ['queryTerms=sort=new', { query: 'sort=new' }],
  ['queryTerms=baby%20food&sort=new', { query: 'baby%20food&', sort: 'new' }],
  ['filters= sort=new', { sort: 'new' }],
  ['shampoo', undefined],
])('the keyed text %s', (text, params) => {
  // The strict comparison also fails on a key that holds undefined, so an empty segment must leave
  // no key at all.
  expect(readKeyedQuery(text)).toStrictEqual(params);
});

// Words without a colon, tokens without a key and empty values vanish. A trailing NOT has no space
// after it and so doesn't count as an operator.
test.each([
  ['brandName:nelva brandName:"qv pur"', { brandName: ['nelva', 'qv pur'] }],
  ['price.value.from:5 time:10:30', { 'price.value.from': ['5'], time: ['10:30'] }],
  ['brandName:nelva NOT', { brandName: ['nelva'] }],
  ['name:"a AND b"', { name: ['a AND b'] }],
  ['nelva :x name:""', {}],
  ['', undefined],
  // Whoever writes a link must not steer the request, nor break the record.
  ['searchStrategy:x baseUrlKey:cart searchType:y __proto__:z', {}],
  ['constructor:x query:a sort:b', { constructor: ['x'], query: 'a', sort: 'b' }],
])('the filters %s', (expression, params) => {
  expect(mapFiltersAttributeToFilterData(expression)).toEqual(params);
});

// In these, something is left over once the tokens are taken out, so the expression stays in one
// piece.
test.each(['brandName:a OR brandName:b', 'NOT brandName:a', 'price.value:[5 TO 10]', 'price.value<=5'])(
  'the service itself reads the filters %s',
  expression => {
    expect(mapFiltersAttributeToFilterData(expression)).toEqual({ filters: [expression] });
  },
);
