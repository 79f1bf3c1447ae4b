/*
 * Tests getProductTileViewModel through a small Tile that puts its fields on a simulated screen,
 * where they can be pressed and read. What the tile sets off is then read from the host's recorded
 * calls. The tests share one product and one clock, which moves only when a press or a test moves
 * it.
 */
import { registerComponent, startCore, unlistedScreen } from '@qv/core';
import { expectConsoleError, passTime, startHost } from '@qv/host-simulator/testing';
import { registerTileEmbedding, resetTileEmbeddings, type TileEmbeddingProps } from '@qv/integration';
import { screen, userEvent } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import type { ProductTile } from '../data/tile-product';
import { getProductTileViewModel, type TileOptions } from './tile-view-model';

jest.useFakeTimers();
/**
 * A press takes time of its own, which has to pass on the fake clock.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

const color = (gtin: number) => ({ wob: gtin, gtin, hex: '#ff0000', tooltip: `Farbe ${gtin}`, isSelected: false });
/**
 * The headline holds a backslash and the characters u00a0, not the space itself. The first test
 * expects a real non-breaking space in the title sent along to the product, the last one the raw
 * text in tracking.
 */
const tile: ProductTile = {
  product: {
    wob: 7,
    gtin: 4001,
    title: { preheadline: 'lindhag', tileHeadline: 'Seife, 100\\u00a0g' },
    rating: { ratingValue: 4, ratingCount: 12 },
    variants: { showMore: { text: 'Mehr' }, tileColors: [color(4002), color(4003)] },
    trackingData: { categories: ['Seifen'] },
    eyecatchers: [{ src: '1' }, { src: '2' }, { src: '3' }],
  },
  price: { price: { current: '2,95 €' }, prefix: 'Einzelpreis', tracking: { price: 2.95, currency: 'EUR' } },
};

const Broken = () => {
  throw new Error('broken');
};

/**
 * Tile reads this while it is drawn, so a test sets it before it shows the screen.
 */
let options: TileOptions = {};
function Tile() {
  const viewModel = getProductTileViewModel({ tile, ...options });
  const { showMore, tileColors } = viewModel.tileVariantsViewModel ?? {};
  return (
    <View>
      <Text accessibilityRole="button" accessibilityLabel={viewModel.accessibilityLabel} onPress={viewModel.onPress}>
        {viewModel.tileHeadline}
      </Text>
      <Text onPress={showMore?.onPress}>{showMore?.text}</Text>
      {tileColors?.map(({ gtin, tooltip, onPress }) => (
        <Text key={gtin} onPress={onPress}>
          {tooltip}
        </Text>
      ))}
      <View testID="topRight">{viewModel.topRight}</View>
      <View testID="rating">{viewModel.rating}</View>
      <Text>{`${viewModel.eyecatchersViewModel?.length} Siegel`}</Text>
    </View>
  );
}

beforeAll(() => {
  startCore();
  registerComponent(unlistedScreen('Tile'), Tile);
});
beforeEach(() => {
  options = {};
  // Embeddings are registered outside the screen and would otherwise last into the next test.
  resetTileEmbeddings();
});

test('a tile opens its product once, until the customer is back', async () => {
  const onPress = jest.fn();
  options = { onPress };
  const host = startHost();
  host.show('Tile');
  const product = screen.getByRole('button', { name: 'Seife, 100 g, Marke: lindhag, Preis: 2,95 €' });
  await user.press(product);
  await user.press(product);
  // Two presses, but one start; the tile's own onPress is held back in the same way.
  expect(host.calls('Navigation', 'start')).toEqual([
    ['ProductDetailLauncher', 'Seife, 100\u00a0g', '{"product":{"gtin":4001}}'],
  ]);
  expect(onPress).toHaveBeenCalledTimes(1);
  host.close();
  // Once the opened screen is closed, some time passes before the next press, which then counts
  // again.
  await passTime(300);
  await user.press(product);
  expect(host.calls('Navigation', 'start')).toHaveLength(2);
});

test('a colour is tracked at once and opens a moment later, one for several taps', async () => {
  const host = startHost();
  host.show('Tile');
  await user.press(screen.getByText('Farbe 4003'));
  await user.press(screen.getByText('Farbe 4002'));
  // The first tap wins: 4003 is tracked, while the tap on 4002 is neither tracked nor opened.
  expect(host.calls('EventTracker', 'trackUserAction').map(([name]) => name)).toEqual(['Variant_Kachel_Klick']);
  expect(host.calls('Navigation', 'start')).toEqual([]);
  // Up to here nothing has been started; these 300 milliseconds let the waiting start go through.
  jest.advanceTimersByTime(300);
  expect(host.calls('Navigation', 'start')).toEqual([['ProductDetailLauncher', '', '{"product":{"gtin":4003}}']]);
});

test('other features draw on the tile, and one that fails costs nothing but itself', () => {
  expectConsoleError('broken');
  const seen: TileEmbeddingProps[] = [];
  registerTileEmbedding({
    key: 'heart',
    placement: 'topRight',
    order: 2,
    getEmbedding: product => {
      seen.push(product);
      return <Text>Herz</Text>;
    },
  });
  // With order 1 it comes before the heart, so its failure also shows that later embeddings are
  // still drawn.
  registerTileEmbedding({ key: 'broken', placement: 'topRight', order: 1, getEmbedding: () => <Broken /> });
  registerTileEmbedding({
    key: 'stars',
    placement: 'rating',
    getEmbedding: ({ ratingValue, ratingCount }) => <Text>{`${ratingValue} (${ratingCount})`}</Text>,
  });
  options = {
    topRight: <Text>Weg</Text>,
    context: { containerSource: 'cart' },
    trackingProduct: { name: 'alt', metadata: { gridPosition: 3 } },
  };
  startHost().show('Tile');
  // The tile's own topRight stands before the embedded ones, and the broken one leaves no text.
  expect(screen.getByTestId('topRight')).toHaveTextContent('WegHerz');
  expect(screen.getByTestId('rating')).toHaveTextContent('4 (12)');
  // The product has three eyecatchers, of which the view model keeps two.
  expect(screen.getByText('2 Siegel')).toBeOnTheScreen();
  // An embedding gets tracking data made from the product: gtin 4001 and wob 7 become text, and
  // the price is the number 2.95 from the tracking data, not the text on display. Of the
  // trackingProduct in the options the metadata survives, while its name 'alt' gives way to the
  // headline.
  expect(seen[0]).toEqual({
    wob: 7,
    gtin: 4001,
    context: { containerSource: 'cart' },
    trackingProduct: {
      productId: '4001',
      sku: '7',
      unitPrice: 2.95,
      brand: '',
      name: 'Seife, 100\\u00a0g',
      categories: ['Seifen'],
      currency: 'EUR',
      metadata: { gridPosition: 3 },
    },
  });
});
