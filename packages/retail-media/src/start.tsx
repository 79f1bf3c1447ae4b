import { once, serviceAddresses, subscribeGlobalConfig, UrlProvider } from '@qv/core';
import { GridType, registerTileProvider, type TileProvider } from '@qv/integration';
import { initAbTests } from './ab-test';
import { openGrids, subscribeRetailMediaStore } from './ads/ad-stores';
import { loadRetailMediaData } from './ads/loading';
import { useRetailMediaMixin as placeAds } from './positions/mixin';
import { initializeRetailMediaPositionConfig } from './positions/position-config';
import { URL_KEY } from './service/config';
import { initializeI18n } from './texts/translations';
import { RetailMediaTileView } from './tile/retail-media-tile-view';
import { handleTileSeen } from './tile/tile-tracking';
import { TILE_TYPE_RETAIL_MEDIA } from './tile/tile-type';
import { initRetailMediaTracking } from './tracking/partner';

// Everything stands behind an arrow, so that the app's start evaluates none of it.
const provider: TileProvider = {
  type: TILE_TYPE_RETAIL_MEDIA,
  gridTypes: [GridType.SEARCH, GridType.CATEGORY],
  loadTilesData: request => loadRetailMediaData(request),
  tileView: tile => <RetailMediaTileView {...tile} />,
  useMixin: request => placeAds(request),
  subscribe: subscription => subscribeRetailMediaStore(subscription),
  trackSeen: seen => handleTileSeen(seen),
  onUnmountProductSearchGrid: queryKey => void openGrids.delete(queryKey),
};

/** Sponsored products in result grids. Called after the other tile providers' starts: a paid place goes to its ad. */
export const initRetailMedia = once(() => {
  UrlProvider.registerUrl(URL_KEY, serviceAddresses[URL_KEY]);
  initializeI18n();
  initAbTests();
  subscribeGlobalConfig(() => initializeRetailMediaPositionConfig());
  registerTileProvider(provider);
  initRetailMediaTracking();
});
