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

/** The badge of a product's tile; it leads to the coupons on the product's page. */
export function CouponStoerer({ wob, possibleCouponCodes, source }: BadgedArticle & { source?: string }) {
  const { showCouponStoerer } = useShowCouponStoerer(wob, possibleCouponCodes, source);
  if (!showCouponStoerer) return null;
  const openProduct = () => {
    trackUserAction('couponStoererPressed', { wob, source });
    navigateToDetailPageWithScrollAnchor(wob, 'coupon');
  };
  return <CouponStoererView onStoererClick={openProduct} />;
}
