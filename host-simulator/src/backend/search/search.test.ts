/*
 * Runs the search and the guided search on the real assortment, stock and ratings modules, without
 * mocks. The expected numbers are therefore facts about that data and move when articles, prices
 * or stock change. The tables cover plain queries, filters and delivery wishes; the single tests
 * cover paging, dropped words and suggestions.
 */
import { stores } from '../../host/customers';
import { assortment } from '../../pictures';
import { guide } from './guided-search';
import { search, searchPersonally } from './search';

const ask = (query: string, country = 'de') => searchPersonally(country, new URLSearchParams(query));
const inKarlsruhe = `storeIdsWithAvailability=${stores[0].storeId}`;

test.each([
  ['', assortment.length],
  ['query=Shampoo', 32],
  ['query=šampon', 32],
  ['query=xyz', 0],
  ['query=shampoo&brandName=nordhalm&brandName=waldruh', 5],
  ['query=shampoo&price.value.from=7&price.value.to=8', 1],
  ['query=shampoo&purchasable=true', 30],
  [`query=shampoo&${inKarlsruhe}`, 28],
  ['allCategories.id=010300', 3],
  ['filters=allCategories.id:010300 AND NOT brandName:nordhalm', 0],
])('"%s" has %i hits, and the count of the filters agrees', (query, count) => {
  // Both entry points are held to one number, since the app promises the count of the one and
  // shows the hits of the other.
  expect([ask(query).count, search('de', new URLSearchParams(query)).count]).toEqual([count, count]);
});

test('sorts before it pages, and keeps the other brands on offer', () => {
  const { products, totalPages, facets } = ask(
    'query=shampoo&brandName=qv pur&sort=price_desc&pageSize=3&currentPage=1',
  );
  // Pages count from 0, so this is the second page: one product on it after a full page of three
  // means four hits, and the falling price puts the cheapest last.
  expect([products.map(({ name }) => name), totalPages]).toEqual([['Shampoo Apfelminze'], 2]);
  // nordhalm is counted although another brand is picked, because the brand filter ignores its own
  // selection.
  expect(facets.find(({ key }) => key === 'brandName')?.values).toContainEqual({ name: 'nordhalm', count: 4 });
});

test.each([
  [`query=nagellack&${inKarlsruhe}`, 'NO_RESULTS_FOR_GIVEN_STORE', 'NO_RESULTS_FOR_GIVEN_STORE'],
  [`query=pflanzenhaarfarbe&${inKarlsruhe}`, 'NO_RESULTS_OFFLINE', 'NO_RESULTS'],
  ['query=klumpstreu&purchasable=true', 'NO_RESULTS_ONLINE', undefined],
  [`query=küchenrollen&${inKarlsruhe}&deliveryOptions=express-delivery`, 'NO_RESULTS_EXPRESS_DELIVERY', undefined],
])('"%s" falls back to all hits and says %s', (query, fallbackStatus, storeAvailabilityFilterFallbackStatus) => {
  expect(ask(query)).toMatchObject({ deliveryOptions: { fallbackStatus }, storeAvailabilityFilterFallbackStatus });
  // The status alone could come with an empty list; this shows that the wish was really passed
  // over.
  expect(ask(query).count).toBeGreaterThan(0);
});

test('drops a word that finds nothing', () => {
  expect(ask('query=shampoo xyz')).toMatchObject({ count: 32, modifiedQuery: 'shampoo <em>xyz</em>' });
});

test('suggests only what it finds', () => {
  const { suggestions } = guide('de', new URLSearchParams('query=sham'));
  expect(suggestions).toHaveLength(5);
  for (const { value } of suggestions) expect(ask(`query=${value}`)).toMatchObject({ modifiedQuery: undefined });
});
