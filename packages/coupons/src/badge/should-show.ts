import { fetchCouponCodesForWob } from '../article-codes/fetch-coupon-codes';
import { hasOneOf } from '../article-codes/matching';
import { useProductStore } from '../article-codes/product-store';
import { getCouponData } from '../store/coupon-store';
import { loadCoupons } from '../store/loading';

export interface BadgedArticle {
  wob: number;
  /** The article's codes, where they came with it. */
  possibleCouponCodes?: readonly string[];
}

/** Whether the customer holds a coupon for the article, activated or not. Fails while nobody knows. */
export async function shouldShowStoerer({ possibleCouponCodes, wob }: BadgedArticle) {
  const { couponCodesForArticles, setCouponCodesForArticles } = useProductStore.getState();
  if (possibleCouponCodes) setCouponCodesForArticles(new Map([[wob, possibleCouponCodes]]));
  const codes = possibleCouponCodes ?? couponCodesForArticles.get(wob) ?? (await fetchCouponCodesForWob(wob));
  if (codes.length === 0) return false;
  const { error } = await loadCoupons();
  // After a failure, the coupons of the former list still count.
  const isFitting = getCouponData().coupons.some(hasOneOf(codes));
  if (error && !isFitting) throw error;
  return isFitting;
}
