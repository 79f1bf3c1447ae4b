import { type Coupon, isPaybackCoupon, isQvCoupon } from '../coupon/coupon';
import { UnknownKind } from '../logging/unknown-kind';
import { PaybackCouponSliderTile } from './payback-coupon-slider-tile';
import { QvCouponSliderTile } from './qv-coupon-slider-tile';
import type { SliderTileProps } from './tile-frame';

export function CouponSliderTile({ coupon, ...tile }: SliderTileProps<Coupon>) {
  if (isQvCoupon(coupon)) return <QvCouponSliderTile coupon={coupon} {...tile} />;
  if (isPaybackCoupon(coupon)) return <PaybackCouponSliderTile coupon={coupon} {...tile} />;
  return <UnknownKind coupon={coupon} subsystem="coupon-slider-tile-pds" />;
}
