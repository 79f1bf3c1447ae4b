/*
 * Reports tiles that were seen or pressed. Both paths read the query and the categories from the
 * shared tracking store at the moment of the event, so they describe whatever search the store
 * holds then.
 */
import { trackSystemEvent } from '@qv/core';
import { getTileProviders, RNTrackingAPI } from '@qv/integration';
import { trackProductSeen, trackUserAction } from '../tracking/events';
import { dispatchTrackingProduct, useProductSearchTrackingStore } from '../tracking/tracking-store';
import { type GridTileData, isProduct } from './mixin';
import { tellProviders } from './tell-providers';

/**
 * Before any metadata is stored this gives an empty object, and events go out with undefined query
 * and categories.
 */
const getSearch = () => useProductSearchTrackingStore.getState().metadata ?? {};

function describeSponsored({ wob, gtin }: GridTileData) {
  const { query, 'allCategories.id': categories } = getSearch();
  return { wob, gtin, query, 'allCategories.id': categories };
}

export function trackTileSeen(tile: GridTileData) {
  const { type, gridPosition } = tile.metadata;
  // A provider's tile may have a gtin too: it then takes part in the RNTrackingAPI report, but not
  // in trackProductSeen, which is for products.
  if (tile.gtin) {
    if (isProduct(tile)) trackProductSeen([String(tile.gtin)]);
    RNTrackingAPI.trackProductSeen(tile.trackingProduct);
    if (tile.sponsored) trackSystemEvent('sponsoredProductSeen', describeSponsored(tile));
  }
  // Other tiles go on to the providers of their own type, even if they were already reported above
  // for their gtin.
  if (isProduct(tile)) return;
  tellProviders(
    getTileProviders().filter(provider => provider.type === type),
    provider => provider.trackSeen?.({ tileData: tile, metadata: { ...getSearch(), gridPosition } }),
  );
}

export function trackProductTileClicked(tile: GridTileData) {
  const { query, 'allCategories.id': categories } = getSearch();
  dispatchTrackingProduct(tile.trackingProduct);
  RNTrackingAPI.trackSearchResultClicked(tile.trackingProduct);
  trackUserAction({
    trackingID: 'searchProductPosition',
    payload: {
      gtin: tile.gtin,
      position: tile.metadata.gridPosition,
      searchQuery: query,
      'allCategories.id': categories,
    },
  });
  if (tile.sponsored) trackUserAction({ trackingID: 'sponsoredProductClicked', payload: describeSponsored(tile) });
}
