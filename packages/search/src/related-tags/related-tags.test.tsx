/*
 * Tests the added words through whole grids on a simulated host, by pressing labels and looking at
 * the searches sent, and tests the choice of shown tags directly. The labels are the German ones,
 * and they differ for suggested and selected words, so finding a label also proves the state of
 * its tag.
 */
import { registerComponent, unlistedScreen } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { openGrid, press, SEARCH, settle, startGrid } from '../grid/grid.test.setup';
import { ProductGridInitializer } from '../grid/product-grid-initializer';
import { getShownTags } from './tag-rules';

jest.useFakeTimers();
beforeAll(startGrid);

// Both words are added and then removed in the same order, which gives five searches with the
// first one. The word added last stands right after "oil", so "b" comes before "a".
test('a word narrows the search, and is taken back with another press', async () => {
  const answer = { products: [{ gtin: 1, wob: 1 }], count: 1, relatedTags: ['a', 'b'] };
  const { getSearches, getTracked } = await openGrid({ query: 'oil' }, { routes: { [SEARCH]: answer } });
  for (const tag of ['a', 'b']) await press(`Vorgeschlagenes ergänzendes Suchwort: ${tag}`);
  for (const tag of ['a', 'b']) await press(`Ausgewähltes zusätzliches Suchwort: ${tag}, zum Entfernen drücken`);

  expect(getSearches().map(({ queryParams }) => queryParams?.query)).toEqual([
    'oil',
    'oil a',
    'oil b a',
    'oil b',
    'oil',
  ]);
  expect(getSearches().at(-1)?.headers?.['x-qv-product-search-tags']).toContain('search-type:context-search');
  // The event names the query that the grid began with, not "oil b a", which was current at the
  // press.
  expect(getTracked('relatedTagRemoved')[0]).toEqual({ tag: 'a', query: 'oil' });
  // Both words are suggestions again.
  expect(screen.getAllByLabelText(/^Vorgeschlagenes/)).toHaveLength(2);
});

// Both grids offer "a", but only the first is pressed. The words are stored by query key, so the
// second grid must show none as selected.
test('each grid keeps its own added words', async () => {
  const answer = { products: [{ gtin: 1, wob: 1 }], count: 1, relatedTags: ['a', 'b'] };
  registerComponent(unlistedScreen('Grids'), () => (
    <>
      <ProductGridInitializer query="oil" />
      <ProductGridInitializer query="soap" />
    </>
  ));
  startHost({ routes: { [SEARCH]: answer } }).show('Grids');
  await settle();
  for (const word of screen.getAllByLabelText('Vorgeschlagenes ergänzendes Suchwort: a').slice(0, 1))
    fireEvent.press(word);
  await settle();
  // Looks inside each grid separately; a count over the whole screen couldn't tell which one
  // changed.
  const grids = screen.getAllByTestId('product-grid').map(grid => within(grid));
  expect(grids.map(grid => grid.queryAllByLabelText(/^Ausgewähltes/).length)).toEqual([1, 0]);
});

// In the first row "c" is already selected and isn't repeated, so the five suggestions are a, b,
// d, e and f, while "x" stays although it isn't suggested. Empty texts are the placeholders.
test.each([
  ['five suggestions follow the selected words', { selected: ['c', 'x'], suggested: [...'abcdefgh'] }, [...'cxabdef']],
  ['a filter leaves the selected words', { selected: ['x'], suggested: ['a'], isFilterActive: true }, ['x']],
  ['placeholders stand in during a load', { isLoading: true }, ['', '', '', '', '']],
  ['but not with a filter', { isLoading: true, isFilterActive: true }, []],
])('%s', (_, row, shown) => {
  // The row comes last, so it overrides the defaults that it names.
  expect(getShownTags({ selected: [], isFilterActive: false, isLoading: false, ...row })).toEqual(shown);
});
