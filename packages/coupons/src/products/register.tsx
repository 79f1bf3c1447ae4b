/*
 * Registers the launcher under its screen key, so that the host can open it by name with a coupon
 * as property.
 */
import { registerComponent } from '@qv/core';
import type { Coupon } from '../coupon/coupon';
import { CouponProductsLauncher } from './coupon-products-launcher';
import { COMPONENT_COUPON_PRODUCTS_LAUNCHER } from './screen-key';

export function initCouponHeaderOnProductsForCouponPage() {
  registerComponent(COMPONENT_COUPON_PRODUCTS_LAUNCHER, ({ coupon }) => (
    <CouponProductsLauncher coupon={coupon as Coupon} />
  ));
}
