/*
 * Checks the registries of the product layer: the order of embeddings, what readers get from empty
 * slots, late registration of a component, the choice of tile providers and the conversion of
 * prices. The registries live in their modules and keep their content from one test to the next,
 * so the test of empty slots relies on nobody in this file filling them.
 */
import { ErrorBoundary } from '@qv/core';
import { expectConsoleError, startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getTileProvidersFor, registerTileProvider, resetTileProviders } from '../grid-tiles/tile-providers';
import { getDetailEmbedding, registerDetailEmbedding } from './embeddings';
import { filterExistingWobs, getProducts, getProductsByGtins, navigateToBrandSearch } from './product-functions';
import { getMyProducts, registerMyProducts } from './recommendations';
import { createTrackingProduct } from './tracking-product';

test('embeddings of a placement stand in their order, those without one last', () => {
  // The index becomes the key, so the two entries with order 1 are '2' and '4'. They must keep the
  // order in which they were registered, although the list is sorted anew at each registration.
  const orders = [undefined, 9999, 1, -99, 1, 0];
  for (const [index, order] of orders.entries())
    registerDetailEmbedding({ key: `${index}`, placement: 'bottom', order, getEmbedding: () => null });
  expect(getDetailEmbedding('bottom').map(({ key }) => key)).toEqual(['3', '5', '2', '4', '1', '0']);
  expect(getDetailEmbedding('rating')).toEqual([]);
});

test('a function that nobody lends fails with its name, or does nothing', async () => {
  expect(() => getProducts([1])).toThrow("Function 'getProducts' not registered");
  expect(() => filterExistingWobs([1])).toThrow("Function 'getFilteredWobs' not registered");
  // This one is async and rejects, while the two above throw at once and so need a function around
  // the call.
  await expect(getProductsByGtins([1])).rejects.toThrow('No getProductsByGtins registered!');
  expect(navigateToBrandSearch('visby')).toBeUndefined();
});

test('the bought products can be taken before they are registered', () => {
  startHost();
  expectConsoleError('are not available');
  // Taken while the slot is still empty. The same component, inside the same element, has to draw
  // the registered one further down.
  const MyProducts = getMyProducts();
  const tab = (
    <ErrorBoundary fallback={<Text>not available</Text>}>
      <MyProducts customerId="A" tenantId="2000" isLoggedIn isActive />
    </ErrorBoundary>
  );
  render(tab).unmount();
  render(tab);
  expect(screen.getByText('not available')).toBeTruthy();
  // Mounting afresh gives the error boundary new state, so the failure it caught earlier can't
  // hide the registered component.
  screen.unmount();
  registerMyProducts(({ customerId }) => <Text>{`products of ${customerId}`}</Text>);
  render(tab);
  expect(screen.getByText('products of A')).toBeTruthy();
});

// A provider without `gridTypes` serves the search grid only, one with an empty list serves none,
// and a grid without a type gets no providers at all.
test('a grid asks only the providers of its kind', () => {
  const provider = { loadTilesData: () => {}, subscribe: () => undefined };
  registerTileProvider({ ...provider, type: 'coupon' });
  registerTileProvider({ ...provider, type: 'feedback', gridTypes: ['category', 'brand'] });
  registerTileProvider({ ...provider, type: 'none', gridTypes: [] });
  expect(
    ([undefined, 'search', 'brand'] as const).map(gridType => getTileProvidersFor(gridType).map(({ type }) => type)),
  ).toEqual([[], ['coupon'], ['feedback']]);
  // Empties the shared registry, so that these stubs don't reach later tests.
  resetTileProviders();
});

test.each([
  [2.95, 2.95],
  ['2.95', 2.95],
  [{ value: '2.95' }, 2.95],
  [{ value: 2.95 }, 2.95],
  ['', 0],
  ['2,95', Number.NaN],
])('the price %j is tracked as %d', (price, unitPrice) => {
  // A record is unwrapped first, then `Number` converts: an empty string gives 0 and a decimal
  // comma gives NaN, which Jest's matcher treats as equal to NaN. Numeric identifiers come out as
  // strings.
  expect(createTrackingProduct({ gtin: 4010355580123, wob: 123456, price })).toMatchObject({
    productId: '4010355580123',
    sku: '123456',
    unitPrice,
  });
});
