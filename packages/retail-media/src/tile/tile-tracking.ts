/*
 * Reports a sponsored tile to the analytics when it is seen and when it is pressed. A press goes
 * to the tracking providers first, which is how the retail-media service hears of it, and then out
 * as two user actions with the same article, place and query.
 */
import { RNTrackingAPI, type SeenTile, type TrackingProduct } from '@qv/integration';
import type { RetailMediaAd } from '../ads/ad';
import { trackUserAction } from '../tracking/analytics';
import { TILE_TYPE_RETAIL_MEDIA } from './tile-type';

export function handleTileClicked(trackingProduct: TrackingProduct, gridPosition?: number) {
  // Without metadata the default leaves query and categories undefined instead of failing.
  const { productId: gtin, metadata: { query, 'allCategories.id': categories } = {} } = trackingProduct;
  const category = { 'allCategories.id': categories };
  RNTrackingAPI.trackSearchResultClicked(trackingProduct);
  trackUserAction('searchProductPosition', { gtin, position: gridPosition, searchQuery: query, ...category });
  trackUserAction('retailMediaSponsoredProductClicked', { gtin, gridPosition, query, ...category });
}

/** The analytics tell a field that was never there, which is false, from one without a value. */
const readField = <Fields extends object>(fields: Fields, name: keyof Fields) => name in fields && fields[name];

export function handleTileSeen({ tileData }: Pick<SeenTile<RetailMediaAd>, 'tileData'>) {
  const { metadata } = tileData;
  // Tiles of other types are passed over, so only ads are reported as seen.
  if (metadata.type !== TILE_TYPE_RETAIL_MEDIA) return;
  trackUserAction('retailMediaSponsoredProductSeen', {
    wob: readField(tileData, 'wob'),
    gtin: readField(tileData, 'gtin'),
    gridPosition: metadata.gridPosition,
    query: readField(metadata, 'query'),
    'allCategories.id': readField(metadata, 'allCategories.id'),
  });
}
