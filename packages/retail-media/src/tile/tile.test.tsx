/*
 * Checks how a sponsored tile looks and what it reports, with a small pressable registered as the
 * lent tile. The ads come from readAds, and the analytics and requests are read back from the
 * simulated host. The pressable ignores new properties as long as its article stays the same, so
 * these tests also cover the key that the view gives it.
 */
import { type RetailMediaTileProps, registerRetailMediaTile } from '@qv/integration';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { Pressable } from 'react-native';
import { type AdQuery, type RetailMediaAd, readAds } from '../ads/ad';
import { getActions, getRequests, settle, startShop } from '../retail-media.test.setup';
import { RetailMediaTileView } from './retail-media-tile-view';
import { mapStyle } from './text';
import { handleTileSeen } from './tile-tracking';

jest.useFakeTimers();

// Like the products' own tile, it is drawn again for another article only.
registerRetailMediaTile(
  memo(
    ({ wob, trackingProduct, imageBottomLeft, onPress }: RetailMediaTileProps) => (
      <Pressable
        role="button"
        onPress={() => onPress?.({ wob, gtin: 401, trackingProduct: { ...trackingProduct, productId: '401' } })}
      >
        {imageBottomLeft}
      </Pressable>
    ),
    (before, now) => before.wob === now.wob,
  ),
);

/**
 * Reads the ad from an answer first and sets its place afterwards. Passing {} as the fields gives
 * an ad without an article.
 */
function tileAt(gridPosition: number, fields: object = { wob: 7 }, asked: AdQuery = { query: 'shampoo' }) {
  const [ad] = readAds([{ id: 'x1', gtin: '401', ...fields }], asked) as [RetailMediaAd];
  return { ...ad, metadata: { ...ad.metadata, gridPosition } };
}

const remember = jest.fn();
const view = (tile: RetailMediaAd) => <RetailMediaTileView tileData={tile} dispatchTrackingProduct={remember} />;

// Latin-script Serbian reads the Bosnian bundle; mk-MK is not among the bundles and gets German.
test.each([
  ['sr-Latn-RS', 'Sponzorisano', 'Sponzorisani proizvod'],
  ['mk-MK', 'Gesponsert', 'Gesponsertes Produkt'],
])('the marker in %s', async (locale, text, label) => {
  await startShop({ locale });
  render(view(tileAt(3)));
  expect(screen.getByLabelText(label)).toHaveTextContent(text);
});

test('an ad without an article shows nothing', () => {
  render(view(tileAt(3, {})));
  expect(screen.toJSON()).toBeNull();
});

test('a press is reported with the place that the tile has now', async () => {
  const host = await startShop();
  render(view(tileAt(6)));
  // The article is still 7, so the pressable would keep its first properties and report place 6;
  // the key, which holds the place, makes it start afresh with 8.
  screen.rerender(view(tileAt(8)));
  fireEvent.press(screen.getByRole('button'));
  await settle();
  expect(remember.mock.calls).toMatchObject([[{ productId: '401', metadata: { adID: 'x1', gridPosition: 8 } }]]);
  expect(getActions(host, 'trackUserAction')).toEqual([
    ['searchProductPosition', { gtin: '401', position: 8, searchQuery: 'shampoo' }],
    ['retailMediaSponsoredProductClicked', { gtin: '401', gridPosition: 8, query: 'shampoo' }],
  ]);
  // The press reaches the service once, although the analytics get two actions for it.
  expect(getRequests(host, /events/)).toMatchObject([{ url: '/de/events?type=click&id=x1' }]);
});

test('a seen tile is reported with its query or its category', async () => {
  const host = await startShop();
  handleTileSeen({ tileData: tileAt(3) });
  // This ad was found by category and has no article, so its wob is reported as false.
  handleTileSeen({ tileData: tileAt(8, {}, { query: '', allCategoriesId: ['01'] }) });
  expect(getActions(host, 'trackUserAction')).toEqual([
    ['retailMediaSponsoredProductSeen', { wob: 7, gtin: 401, gridPosition: 3, query: 'shampoo' }],
    [
      'retailMediaSponsoredProductSeen',
      { wob: false, gtin: 401, gridPosition: 8, query: '', 'allCategories.id': '01' },
    ],
  ]);
});

test('lengths with a unit become numbers', () => {
  // The margin loses its fraction, the height has no unit, top is not among the converted lengths,
  // and the undefined color is dropped, which only a strict comparison notices.
  const style = { width: '8px', marginTop: '1.5rem', height: '10', padding: 4, top: '2px', color: undefined };
  expect(mapStyle(style)).toStrictEqual({ width: 8, marginTop: 1, height: '10', padding: 4, top: '2px' });
});
