import type { Coupon } from './coupon';

// A date that can't be read counts as long ago, so that the other coupons still sort.
const toInstant = (date: string) => Date.parse(date) || 0;

export const sortByRank = (a: Coupon, b: Coupon) => a.meta.rank - b.meta.rank;

export const sortByLatest = (a: Coupon, b: Coupon) => toInstant(b.validity.validFrom) - toInstant(a.validity.validFrom);

export const sortByValidUntil = (a: Coupon, b: Coupon) =>
  toInstant(a.validity.validUntil) - toInstant(b.validity.validUntil);

/** By rank, with the activated coupons behind all others. */
export function sortByRankDownRankActivated(a: Coupon, b: Coupon) {
  if (a.activation.activated !== b.activation.activated) return a.activation.activated ? 1 : -1;
  return Math.sign(sortByRank(a, b));
}
