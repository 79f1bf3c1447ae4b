import type { GridType, MixedInTile, TrackingProduct } from '@qv/integration';
import type { QvCoupon } from '../coupon/coupon';

export const COUPON_TILE_TYPE = 'searchcoupon';

export interface CouponTileData extends QvCoupon, MixedInTile {
  trackingProduct: TrackingProduct & { gridType: GridType };
  /** The grid's query key, not what the customer has typed. */
  searchQuery: string;
}
