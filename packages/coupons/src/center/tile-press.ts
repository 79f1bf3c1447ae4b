import { type Coupon, isPaybackCoupon } from '../coupon/coupon';
import { trackUserAction } from '../tracking/track';

export function trackTilePress(eventName: string, coupon: Coupon) {
  // The reports are built on the misspelt name.
  const origin = isPaybackCoupon(coupon) ? 'paybackCouponCouponCenterTile' : 'qvCouponCouponCetnerSliderTile';
  trackUserAction(eventName, { couponCode: coupon.couponCode, origin });
}
