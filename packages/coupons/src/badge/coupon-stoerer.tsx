import { useLifecycle, useLoad } from '@qv/core';
import { navigateToDetailPageWithScrollAnchor, SearchType } from '@qv/integration';
import { trackUserAction } from '../tracking/track';
import { CouponStoererView } from './coupon-stoerer-view';
import { type BadgedArticle, shouldShowStoerer } from './should-show';

export function useShowCouponStoerer(wob: number, possibleCouponCodes?: readonly string[], source?: string) {
  // Among the products of one coupon, every tile would have it.
  const isHidden = source === SearchType.couponProducts;
  const { data, loading, reload } = useLoad(
    async () => !isHidden && shouldShowStoerer({ possibleCouponCodes, wob }),
    [wob, isHidden, possibleCouponCodes?.join()],
  );
  useLifecycle(function determineShowStoerer() {
    if (!loading) reload();
  });
  return { showCouponStoerer: data === true };
}

interface CouponStoererProps extends BadgedArticle {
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
