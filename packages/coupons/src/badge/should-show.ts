import { fetchCouponCodesForWob } from '../article-codes/fetch-coupon-codes';
import { hasOneOf } from '../article-codes/matching';
import { useProductStore } from '../article-codes/product-store';
import { getCouponsNoRender } from '../store/loading';

export interface BadgedArticle {
  wob: number;
  /** The article's codes, where they came with it. */
  possibleCouponCodes?: readonly string[];
}

/** Whether the customer holds a coupon for the article, activated or not. */
export async function shouldShowStoerer({ possibleCouponCodes, wob }: BadgedArticle) {
  const { couponCodesForArticles, setCouponCodesForArticles } = useProductStore.getState();
  if (possibleCouponCodes) setCouponCodesForArticles(new Map([[wob, possibleCouponCodes]]));
  const codes = possibleCouponCodes ?? couponCodesForArticles.get(wob) ?? (await fetchCouponCodesForWob(wob));
  return codes.length > 0 && (await getCouponsNoRender()).some(hasOneOf(codes));
}
