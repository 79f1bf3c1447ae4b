import type { TileContext } from '@qv/integration';
import { getCodesOfContext } from '../article-codes/matching';
import { CouponStoerer } from './coupon-stoerer';
import { shouldShowStoerer } from './should-show';

interface ShownProduct {
  wob: number;
  context?: TileContext;
  scrollToCouponSlider: () => void;
}

/** The badge on the picture of the product page, if the customer has a coupon for the product. */
export async function registerStoererOnPds({ wob, context, scrollToCouponSlider }: ShownProduct) {
  const article = { wob, possibleCouponCodes: getCodesOfContext(context) };
  // After a failure nobody knows yet, and the badge goes on asking.
  if (!(await shouldShowStoerer(article).catch(() => true))) return undefined;
  return <CouponStoerer {...article} source="product-detail-page" showCoupons={scrollToCouponSlider} />;
}
