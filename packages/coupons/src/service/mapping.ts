/*
 * Turns the coupon list as the backend sends it into the app's two kinds of coupon.
 * `mapCouponList` clears the body of nulls and hands each entry to the mapper of its kind; both
 * build on `mapBothKinds` for code, validity, rank and activation. Texts that are missing from a
 * QV coupon become empty strings, whereas an address the app can't do without throws.
 */
import { withoutNulls } from '@qv/core';
import type { Coupon, PaybackCoupon, QvCoupon } from '../coupon/coupon';

type Link = { href?: string };

interface BackendCoupon {
  /** Digits, perhaps with leading zeros. */
  couponCode: string;
  validFrom?: string;
  validUntil?: string;
  rank: number;
  showProductsButton: boolean;
  activated: boolean;
  _links?: { request_redemption?: Link; post_redemption_target?: Link };
}

/**
 * The texts may be missing, hence `Partial`. `lumeno` is left out because it doesn't come over the
 * wire: the mapper derives it from `programType`.
 */
export interface BackendQvCoupon extends BackendCoupon, Partial<Omit<QvCoupon['stammdaten'], 'lumeno'>> {
  couponId: number;
  /** By the size of the picture. */
  couponImages?: Record<string, Link | undefined>;
  programType?: string;
}

/**
 * Unlike in the other kind the id is a string here, and `isGolden` takes the place of `golden`.
 */
export interface BackendPaybackCoupon extends BackendCoupon, Omit<PaybackCoupon['stammdaten'], 'golden'> {
  couponId: string;
  heroImageUrl?: string;
  fmcgLogoImageUrl?: string;
  usageType: number | string;
  remainingUsages?: number;
  isGolden: boolean;
}

export interface CouponListResponse {
  qvCoupons: BackendQvCoupon[];
  paybackCoupons: BackendPaybackCoupon[];
  paybackError: { errorCode?: string | null };
}

/** "2024-05-06T00:00:00.123+02:00[Europe/Berlin]" as ISO 8601 to the second; what is no date gives "". */
export function ofZonedDateTime(text = '') {
  // `Date.parse` can't be relied on to take the zone in brackets, so that goes first; the offset
  // before it already fixes the instant. The fraction goes too, which leaves `.000` as the only
  // one to cut below. The example above ends as "2024-05-05T22:00:00Z", two hours back and thus on
  // the day before.
  const instant = Date.parse(text.replace(/\[.*\]/, '').replace(/\.\d+/, ''));
  return Number.isNaN(instant) ? '' : new Date(instant).toISOString().replace('.000', '');
}

function requireAddress(link: Link | undefined, name: string) {
  if (typeof link?.href !== 'string') throw new Error(`A coupon came without its ${name}.`);
  return link.href;
}

/**
 * The code becomes a number and loses its leading zeros: "00123" gives 123. Base 10 is spelled out
 * because the wire has a string.
 */
const mapBothKinds = (wire: BackendCoupon) => ({
  couponCode: Number.parseInt(wire.couponCode, 10),
  validity: { validFrom: ofZonedDateTime(wire.validFrom), validUntil: ofZonedDateTime(wire.validUntil) },
  meta: { rank: wire.rank, showProductsButton: wire.showProductsButton },
  activation: {
    activated: wire.activated === true,
    activationLink: requireAddress(wire._links?.request_redemption, 'activation address'),
  },
});

/**
 * Needs the picture in exactly the size 280x430; other sizes don't make up for it, and the coupon
 * throws.
 */
export const mapBackendToQvCoupon = (wire: BackendQvCoupon): QvCoupon => ({
  couponId: wire.couponId,
  ...mapBothKinds(wire),
  images: { couponImageUrl: requireAddress(wire.couponImages?.['280x430'], 'picture') },
  stammdaten: {
    lumeno: wire.programType === 'LUMENO',
    headline: wire.headline ?? '',
    legalLabel: wire.legalLabel ?? '',
    promotionDiscountValueDisplay: wire.promotionDiscountValueDisplay ?? '',
    redemptionChannel: wire.redemptionChannel ?? '',
    description: wire.description ?? '',
    redemptionCondition: wire.redemptionCondition ?? '',
    legalText: wire.legalText ?? '',
  },
});

export function mapBackendToPaybackCoupon(wire: BackendPaybackCoupon): PaybackCoupon {
  // `activation` is taken out of the shared part because this kind adds a target to it. That
  // target may be missing, so it is read without `requireAddress`.
  const { activation, ...shared } = mapBothKinds(wire);
  return {
    couponId: Number.parseInt(wire.couponId, 10),
    ...shared,
    images: { heroImageUrl: wire.heroImageUrl, fmcgLogoImageUrl: wire.fmcgLogoImageUrl },
    usage: { usageType: Number(wire.usageType), remainingUsages: wire.remainingUsages },
    activation: { ...activation, postRedemptionTarget: wire._links?.post_redemption_target?.href },
    stammdaten: {
      golden: wire.isGolden,
      headline: wire.headline,
      couponDescription: wire.couponDescription,
      usefulInformation: wire.usefulInformation,
      considerations: wire.considerations,
      couponRedemptionCondition: wire.couponRedemptionCondition,
      pointBooking: wire.pointBooking,
      validity: wire.validity,
      combinations: wire.combinations,
      furtherHints: wire.furtherHints,
      notesOnRedemption: wire.notesOnRedemption,
    },
  };
}

/** Fails as a whole when the answer, or one coupon in it, lacks what it must have. */
export function mapCouponList(body: unknown): { coupons: Coupon[]; paybackError: string | null } {
  // The nulls have to go first: the default in `ofZonedDateTime` applies to undefined only, and a
  // null would break on `replace`. `paybackError` must be there even when nothing went wrong, as
  // its code is read without a check.
  const { qvCoupons, paybackCoupons, paybackError } = withoutNulls(body) as CouponListResponse;
  return {
    coupons: [...qvCoupons.map(mapBackendToQvCoupon), ...paybackCoupons.map(mapBackendToPaybackCoupon)],
    paybackError: paybackError.errorCode ?? null,
  };
}
