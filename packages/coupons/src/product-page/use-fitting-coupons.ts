import { useEffect, useState } from 'react';
import { hasOneOf } from '../article-codes/matching';
import { useCouponCodes } from '../article-codes/use-coupon-codes';
import type { Coupon } from '../coupon/coupon';
import { sortByRankDownRankActivated } from '../coupon/sort-orders';

/** A coupon keeps its slide, also when its activation would sort it back; newcomers go to the end. */
function merge(shown: readonly Coupon[], candidates: readonly Coupon[]) {
  const ids = new Set([...shown, ...candidates].map(({ couponId }) => couponId));
  const merged = [...ids].flatMap(id => candidates.find(({ couponId }) => couponId === id) ?? []);
  const isUnchanged = merged.length === shown.length && merged.every((coupon, index) => coupon === shown[index]);
  return isUnchanged ? shown : merged;
}

/** Those of the coupons that count for the article. */
export function useFittingCoupons(wob: number, coupons: readonly Coupon[]) {
  const codes = useCouponCodes({ wob }, coupons.length > 0);
  const [shown, setShown] = useState<readonly Coupon[]>([]);
  useEffect(() => {
    if (!codes) return;
    const candidates = coupons.filter(hasOneOf(codes)).sort(sortByRankDownRankActivated);
    setShown(former => merge(former, candidates));
  }, [codes, coupons]);

  return shown;
}
