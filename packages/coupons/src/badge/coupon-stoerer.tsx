import { navigateToDetailPageWithScrollAnchor, SearchType } from '@qv/integration';
import { hasOneOf } from '../article-codes/matching';
import { type CodedArticle, useCouponCodes } from '../article-codes/use-coupon-codes';
import { useCouponStore } from '../store/coupon-store';
import { useCouponLoad } from '../store/use-coupons';
import { trackUserAction } from '../tracking/track';
import { CouponStoererView } from './coupon-stoerer-view';

export function useShowCouponStoerer(wob: number, possibleCouponCodes?: readonly string[], source?: string) {
  // Among the products of one coupon, every tile would have it.
  const isHidden = source === SearchType.couponProducts;
  const codes = useCouponCodes({ wob, possibleCouponCodes }, !isHidden) ?? [];
  useCouponLoad(codes.length > 0);
  return { showCouponStoerer: useCouponStore(({ couponData }) => couponData.coupons.some(hasOneOf(codes))) };
}

interface CouponStoererProps extends CodedArticle {
  source?: string;
  /** Leads to the product's page unless told. */
  showCoupons?: () => void;
}

/** The badge of a product for which the customer has a coupon. */
export function CouponStoerer({
  wob,
  possibleCouponCodes,
  source,
  showCoupons = () => navigateToDetailPageWithScrollAnchor(wob, 'coupon'),
}: CouponStoererProps) {
  const { showCouponStoerer } = useShowCouponStoerer(wob, possibleCouponCodes, source);
  if (!showCouponStoerer) return null;
  const onStoererClick = () => {
    trackUserAction('couponStoererPressed', { wob, source });
    showCoupons();
  };
  return <CouponStoererView onStoererClick={onStoererClick} />;
}
