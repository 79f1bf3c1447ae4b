/*
 * Connects the coupons with the grids of search, categories and brands. Coupons are loaded ahead,
 * each search answer stores its codes, and the mixin then reads both to fill the slots that the
 * tile view draws. Store changes reach the grid through its subscription.
 */
import { GridType, type TileProvider } from '@qv/integration';
import { clearCouponCodesForArticles } from '../article-codes/product-store';
import { subscribeCouponStore } from '../store/coupon-store';
import { getCouponsNoRender } from '../store/loading';
import { CouponTileView } from './coupon-tile-view';
import { couponTilesMixin } from './mixin';
import { removeCouponCodesByQueryKey, storeCouponCodes } from './search-coupon-store';
import { COUPON_TILE_TYPE } from './tile-data';
import { trackSeen } from './tile-tracking';

// Everything stands behind an arrow, so that the app's start evaluates none of it.
export const couponTileProvider: TileProvider = {
  type: COUPON_TILE_TYPE,
  gridTypes: [GridType.SEARCH, GridType.CATEGORY, GridType.BRAND],
  tileView: ({ tileData }) => <CouponTileView tileData={tileData} />,
  loadTilesData: () => getCouponsNoRender(),
  useMixin: request => couponTilesMixin(request),
  subscribe: subscription => subscribeCouponStore(subscription),
  onSearchResultChanged: change => storeCouponCodes(change),
  onProductSearchGridDidAppear: () => getCouponsNoRender(),
  // Codes and offers go for this key alone, but the article codes are cleared whichever grid
  // closes.
  onUnmountProductSearchGrid(queryKey) {
    removeCouponCodesByQueryKey(queryKey);
    clearCouponCodesForArticles();
  },
  trackSeen: seen => trackSeen(seen),
};
