import { useEffect, useState } from 'react';
import { fetchCouponCodesForWob } from '../article-codes/fetch-coupon-codes';
import { hasOneOf } from '../article-codes/matching';
import { useProductStore } from '../article-codes/product-store';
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
  const codesByArticle = useProductStore(state => state.couponCodesForArticles);
  const [shown, setShown] = useState<readonly Coupon[]>([]);

  useEffect(() => {
    let isNewest = true;
    function choose(codes: readonly string[]) {
      const candidates = coupons.filter(hasOneOf(codes)).sort(sortByRankDownRankActivated);
      if (isNewest) setShown(former => merge(former, candidates));
    }
    const knownCodes = coupons.length > 0 ? codesByArticle.get(wob) : [];
    if (knownCodes) choose(knownCodes);
    else void fetchCouponCodesForWob(wob).then(choose);
    return () => {
      isNewest = false;
    };
  }, [codesByArticle, coupons, wob]);

  return shown;
}
