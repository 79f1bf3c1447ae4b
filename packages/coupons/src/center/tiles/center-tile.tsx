import { useGlobalConfig } from '@qv/core';
import { memo } from 'react';
import { type Coupon, isPaybackCoupon, isQvCoupon } from '../../coupon/coupon';
import { PaybackCouponCouponCenterTile } from './payback-coupon-center-tile';
import { QvCouponCouponCenterTile } from './qv-coupon-center-tile';
import type { CenterTileProps } from './tile-props';

function TileOfItsKind({ coupon, ...tile }: CenterTileProps<Coupon>) {
  // The coupons stay when only the language changes, but their words and dates don't.
  useGlobalConfig();
  if (isQvCoupon(coupon)) return <QvCouponCouponCenterTile coupon={coupon} {...tile} />;
  return isPaybackCoupon(coupon) ? <PaybackCouponCouponCenterTile coupon={coupon} {...tile} /> : null;
}

/** A reload brings new records of the same coupons: only a coupon that reads differently is drawn again. */
export const CenterTile = memo(
  TileOfItsKind,
  (before, now) => before.coupon === now.coupon || JSON.stringify(before.coupon) === JSON.stringify(now.coupon),
);
