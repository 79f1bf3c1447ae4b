/** The screen with the products for which a coupon counts. */
export const COMPONENT_COUPON_PRODUCTS_LAUNCHER = 'CouponProductsLauncher';
