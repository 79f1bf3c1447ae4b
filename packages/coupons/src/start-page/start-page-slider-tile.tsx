import { type Coupon, isPaybackCoupon, isQvCoupon } from '../coupon/coupon';
import { UnknownKind } from '../logging/unknown-kind';
import { PaybackCouponStartPageSliderTile } from './payback-coupon-tile';
import { QvCouponStartPageSliderTile } from './qv-coupon-tile';
import type { SlideProps } from './slide-card';

export function StartPageSliderTile({ coupon, ...slide }: SlideProps<Coupon>) {
  if (isQvCoupon(coupon)) return <QvCouponStartPageSliderTile coupon={coupon} {...slide} />;
  if (isPaybackCoupon(coupon)) return <PaybackCouponStartPageSliderTile coupon={coupon} {...slide} />;
  return <UnknownKind coupon={coupon} subsystem="start-page-slider-tile" />;
}
