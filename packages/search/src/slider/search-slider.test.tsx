/*
 * Runs the slider against a simulated host, from the module data of a page to the request that
 * goes out and the tiles that show. The set-up below happens once for all tests, and the search
 * tile has to be registered, because the slider shows nothing without one. Each test starts its
 * own host with the answers it needs. Timers are fake, so an answer arrives only when passTime
 * lets it.
 */
import { registerComponent, startCore, unlistedScreen } from '@qv/core';
import { passTime, refuse, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { registerSearchTile, startTracking } from '@qv/integration';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getMapOfProductSearchStoreAPIs } from '../results/search-stores';
import { initProductSearch } from '../start-product-search';
import { SearchSliderModule } from './search-slider';

jest.useFakeTimers();
startCore();
startTracking();
initProductSearch();
registerSearchTile(({ product }) => <Text>{product.name}</Text>);

const STATIC = 'GET /product-search/de/search/static';
/**
 * The spaces around filter and terms are deliberate: the first test expects the request to carry
 * "nelva" and "Men" without them.
 */
const moduleData = {
  type: 'QVSearchProductSlider',
  data: { headline: 'Für ihn' },
  query: { filters: ' brandName:nelva ', queryTerms: ' Men ' },
};
const slider = <SearchSliderModule moduleData={moduleData} />;

test('two sliders of the same search both show its first ten products, and leave no store behind', async () => {
  const host = startHost({ routes: { [STATIC]: { products: [{ gtin: 1, wob: 1, name: 'Rasiergel' }] } } });
  render(
    <>
      {slider}
      {slider}
    </>,
  );
  // Even with a delay of 0 the answer needs this step before the tiles can be looked for.
  await passTime(0);
  expect(screen.getAllByText('Rasiergel')).toHaveLength(2);
  expect(host.received.find(({ args }) => String(args[0]).includes('/search/static'))?.args[1]).toMatchObject({
    queryParams: { query: 'Men', brandName: ['nelva'], sort: 'editorial_relevance', pageSize: '10' },
    headers: { 'x-qv-product-search-tags': 'presentation:slider;search-type:editorial;channel:app' },
  });
  screen.unmount();
  // Both sliders have the same query key, so an empty map shows that neither of them kept its
  // store open after unmounting.
  expect(getMapOfProductSearchStoreAPIs().size).toBe(0);
});

test('without products not even the headline shows', async () => {
  startHost({ routes: { [STATIC]: { products: [] } } });
  render(slider);
  await passTime(0);
  expect(screen.toJSON()).toBeNull();
});

test.each<[string, (host: SimulatedHost) => void]>([
  ['a press', () => fireEvent.press(screen.getByText('Erneut versuchen'))],
  [
    'the return to its page',
    host => {
      host.open('ProductDetailLauncher');
      host.close();
    },
  ],
  [
    'the return of the network',
    host => {
      host.setOnline(false);
      host.setOnline(true);
    },
  ],
])('a slider that has failed is loaded again with %s', async (_, happen) => {
  // The slider sits on a registered page here, because leaving and coming back needs a screen that
  // the host can cover.
  registerComponent(unlistedScreen('Page'), () => slider);
  const host = startHost({ routes: { [STATIC]: refuse(500) } });
  host.show('Page');
  await passTime(0);
  // Makes sure that the failure has been shown before the trigger, so the product below can only
  // come from a second load.
  expect(screen.getByText(/81-50/)).toBeOnTheScreen();
  host.answer({ [STATIC]: { products: [{ gtin: 1, wob: 1, name: 'Rasiergel' }] } });
  happen(host);
  await passTime(10);
  expect(screen.getByText('Rasiergel')).toBeOnTheScreen();
});
