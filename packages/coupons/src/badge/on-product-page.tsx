import type { TileContext } from '@qv/integration';
import { getCodesOfContext } from '../article-codes/matching';
import { trackUserAction } from '../tracking/track';
import { CouponStoererView } from './coupon-stoerer-view';
import { shouldShowStoerer } from './should-show';

interface ShownProduct {
  wob: number;
  context?: TileContext;
  scrollToCouponSlider: () => void;
}

/** The badge on the picture of the product page, if the customer has a coupon for the product. */
export async function registerStoererOnPds({ wob, context, scrollToCouponSlider }: ShownProduct) {
  if (!(await shouldShowStoerer({ possibleCouponCodes: getCodesOfContext(context), wob }))) return undefined;
  const showCoupons = () => {
    trackUserAction('couponStoererPressed', { wob, source: 'product-detail-page' });
    scrollToCouponSlider();
  };
  return <CouponStoererView onStoererClick={showCoupons} />;
}
