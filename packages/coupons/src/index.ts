/** Loaded early, so that other features find the coupon store. */
export function startCoupons() {}
/** The coupon center, coupon details, and coupons on products and in grids. */
export function initCouponModule() {}
