/** How often a PAYBACK coupon may be redeemed. */
export const UsageType = { ONCE: 1, MULTIPLE_UNLIMITED: 2, MULTIPLE_LIMITED: 3 } as const;

/** "ONLINE_UND_FILIALE" or "ONLINE"; anything else means the stores only. */
export type RedemptionChannel = string;

interface Activation {
  activated: boolean;
  activationLink: string;
  /** Set by the store while an activation runs. */
  isActivating?: boolean;
}

// Coupons are stored on the device as JSON, so they hold nothing but texts, numbers, booleans and records.
interface CouponBase {
  couponId: number;
  couponCode: number;
  /** ISO 8601 with offset. */
  validity: { validFrom: string; validUntil: string };
  /** A smaller rank comes first. */
  meta: { rank: number; showProductsButton: boolean };
}

/** One of the chain's own coupons. */
export interface QvCoupon extends CouponBase {
  images: { couponImageUrl: string };
  activation: Activation;
  stammdaten: {
    /** Whether it belongs to the family programme. */
    lumeno: boolean;
    headline: string;
    /** The line under the headline. */
    legalLabel: string;
    promotionDiscountValueDisplay: string;
    redemptionChannel: RedemptionChannel;
    description: string;
    redemptionCondition: string;
    legalText: string;
  };
}

export interface PaybackCoupon extends CouponBase {
  images: { heroImageUrl?: string; fmcgLogoImageUrl?: string };
  usage: { usageType: number; remainingUsages?: number };
  /** Once activated, a coupon with a `postRedemptionTarget` leads there instead of showing itself as done. */
  activation: Activation & { postRedemptionTarget?: string };
  stammdaten: {
    golden: boolean;
    headline?: string;
    couponDescription?: string;
    usefulInformation?: string;
    considerations?: string;
    couponRedemptionCondition?: string;
    pointBooking?: string;
    validity?: string;
    combinations?: string;
    furtherHints?: string;
    notesOnRedemption?: string;
  };
}

export type Coupon = QvCoupon | PaybackCoupon;

// The kind shows in which flag is there. A coupon with neither is of no kind, and nothing draws it.
export const isQvCoupon = (coupon: Coupon): coupon is QvCoupon =>
  'lumeno' in coupon.stammdaten && coupon.stammdaten.lumeno !== undefined;

export const isPaybackCoupon = (coupon: Coupon): coupon is PaybackCoupon =>
  'golden' in coupon.stammdaten && coupon.stammdaten.golden !== undefined;

export const getPostRedemptionTarget = (coupon: Coupon) =>
  isPaybackCoupon(coupon) ? coupon.activation.postRedemptionTarget : undefined;
