import { hasOneOf } from '../article-codes/matching';
import { type CodedArticle, findCouponCodes } from '../article-codes/use-coupon-codes';
import { getCouponData } from '../store/coupon-store';
import { loadCoupons } from '../store/loading';

/** Whether the customer holds a coupon for the article, activated or not. Fails while nobody knows. */
export async function shouldShowStoerer(article: CodedArticle) {
  const codes = await findCouponCodes(article);
  if (codes.length === 0) return false;
  const { error } = await loadCoupons();
  // After a failure, the coupons of the former list still count.
  const isFitting = getCouponData().coupons.some(hasOneOf(codes));
  if (error && !isFitting) throw error;
  return isFitting;
}
