import { screen } from '@testing-library/react-native';
import { openGrid, SEARCH, startGrid } from '../grid/grid.test.setup';

jest.useFakeTimers();
beforeAll(startGrid);

async function search(answer: object) {
  const found = { products: [{ gtin: 1, wob: 1 }], count: 1, modifiedQuery: 'shampoo <em>xyz</em>', ...answer };
  const { getTracked } = await openGrid({ query: 'shampoo xyz' }, { routes: { [SEARCH]: found } });
  return getTracked('queryCorrectionFeedback').map(({ correctionType }) => correctionType);
}

test('a dropped word is named and struck through', async () => {
  expect(await search({ userData: [] })).toEqual(['user.message.removed.word']);
  expect(screen.getByText('Leider keine Treffer für „shampoo xyz”.')).toBeOnTheScreen();
  expect(screen.getByText('Treffer für „shampoo xyz”.')).toBeOnTheScreen();
  expect(screen.getByText('xyz')).toHaveStyle({ textDecorationLine: 'line-through' });
});

test("the service's own messages take its place, as far as they have a text", async () => {
  const userData = ['user.message.not-listed', 'user.message.new'];
  expect(await search({ userData })).toEqual(['user.message.not-listed, user.message.new']);
  expect(screen.getByText('Diese Produkte könnten Dich interessieren:')).toBeOnTheScreen();
  expect(screen.queryByText(/Treffer für|user\./)).toBeNull();
});

test('without a hit there is nothing to explain', async () => {
  expect(await search({ products: [], count: 0 })).toEqual([]);
  expect(screen.queryByText(/Treffer für/)).toBeNull();
});
