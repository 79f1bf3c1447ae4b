/*
 * Covers how a first query is put together and which grid type follows from it. Math.random is
 * pinned where the draw matters and restored after each test.
 */
import { getGridType } from './grid-type';
import { initInitialQuery } from './initial-query';

afterEach(() => jest.restoreAllMocks());

// The keys replace both sources: neither "oil" nor the brand is left, just the sort order.
test('a typed text with keys stands for the whole query', () => {
  const { queryData } = initInitialQuery({
    query: 'oil sort=new',
    queryParams: { brandName: 'nelva' },
    searchType: 'search',
  });
  expect(queryData).toEqual({
    searchStrategy: 'product-search',
    baseUrlKey: 'product-search',
    searchType: 'search',
    maxNumberOfProducts: 24,
    sort: 'new',
  });
});

// The share is 5 percent with the limit itself excluded: 0.049 is personal, 0.05 is not. Without a
// token even a draw of 0 asks the static strategy, and no header configuration is made.
test.each([
  ['T', 0.049, 'product-search', { userToken: 'T' }],
  ['T', 0.05, 'product-search-static', undefined],
  [undefined, 0, 'product-search-static', undefined],
])('an editorial search with the token %s and the draw %s asks %s', (userToken, draw, searchStrategy, headerConfig) => {
  jest.spyOn(Math, 'random').mockReturnValue(draw);
  const initial = initInitialQuery({ searchType: 'editorial-search', userToken });
  expect([initial.queryData.searchStrategy, initial.headerConfig]).toEqual([searchStrategy, headerConfig]);
});

// One brand wins over a category, two brands give no type, the bare number 40 doesn't count as a
// category, and a query text rules the category out.
test.each([
  ['search', { brandName: 'nelva' }, 'search'],
  ['editorial-search', { brandName: 'nelva', 'allCategories.id': ['040'] }, 'brand'],
  ['editorial-search', { brandName: ['nelva', 'Foo'] }, undefined],
  ['editorial-search', { 'allCategories.id': ['040'] }, 'category'],
  ['editorial-search', { 'allCategories.id': 40 }, undefined],
  ['editorial-search', { 'allCategories.id': ['040'], query: 'shampoo' }, undefined],
  ['coupon-products', { brandName: 'nelva' }, undefined],
] as const)('a %s for %j makes a grid of the type %s', (searchType, queryData, gridType) => {
  expect(getGridType(searchType, queryData)).toBe(gridType);
});
