import { type Coupon, getPostRedemptionTarget } from '../coupon/coupon';

/** In the middle of a purchase, no coupon leads out of the app. */
export const noLinkToPayback = (coupon: Coupon) => !getPostRedemptionTarget(coupon);
