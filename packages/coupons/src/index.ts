export { CouponDebugView } from './debug/coupon-debug-view';
export { initCouponModule, startCoupons } from './start';
export { VELM_7652_COUPONS_IN_KATEGORIEN, VELM_7869_ERKLAERFUNKTION } from './tracking/ab-tests';
