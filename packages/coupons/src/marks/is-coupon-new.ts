import type { Coupon } from '../coupon/coupon';

const NEW_FOR_DAYS = 5;

export function isCouponNew({ validity }: Coupon): boolean {
  // Calendar days: across a change of the clocks they aren't 24 hours each.
  const limit = new Date();
  limit.setDate(limit.getDate() - NEW_FOR_DAYS);
  return Date.parse(validity.validFrom) > limit.getTime();
}
