import { useLoad } from '@qv/core';
import { fetchCouponCodesForWob } from './fetch-coupon-codes';
import { useProductStore } from './product-store';

export interface CodedArticle {
  wob: number;
  /** The article's codes, where they came with it. */
  possibleCouponCodes?: readonly string[];
}

export async function findCouponCodes({ wob, possibleCouponCodes }: CodedArticle) {
  const { couponCodesForArticles, setCouponCodesForArticles } = useProductStore.getState();
  if (possibleCouponCodes) setCouponCodesForArticles(new Map([[wob, possibleCouponCodes]]));
  return possibleCouponCodes ?? couponCodesForArticles.get(wob) ?? fetchCouponCodesForWob(wob);
}

const NONE: readonly string[] = [];

/** The article's codes, also when another view has found them. Undefined while nobody knows. */
export function useCouponCodes({ wob, possibleCouponCodes }: CodedArticle, isNeeded: boolean) {
  const known = useProductStore(state => state.couponCodesForArticles.get(wob));
  const { data } = useLoad(
    async () => (isNeeded ? findCouponCodes({ wob, possibleCouponCodes }) : undefined),
    [wob, possibleCouponCodes?.join(), isNeeded],
  );
  return isNeeded ? (known ?? data) : NONE;
}
