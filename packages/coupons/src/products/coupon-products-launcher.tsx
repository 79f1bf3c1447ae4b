/*
 * Puts the coupon's banner above a product search grid that was registered from elsewhere and is
 * looked up on each render. If anything below the boundary throws while rendering, the failure is
 * logged with the coupon's ids and a closable hint replaces the whole screen, banner included.
 */
import { ErrorBoundary, Navigator, Screen } from '@qv/core';
import { getProductSearchGrid, SearchType } from '@qv/integration';
import type { Coupon } from '../coupon/coupon';
import { CouponingHintViewScreen } from '../hints/couponing-hint-view-screen';
import { COST_CENTER, logger } from '../logging/logger';
import { SprayBottleIllustration } from '../pictures/illustrations';
import { t } from '../texts/translations';
import { CouponProductsBanner } from './coupon-products-banner';

/**
 * The scope tells the screens apart in the log, while team and cost center stay the same.
 */
export const getLoggingContext = (scope: string) => ({ scope, team: 'couponing', 'qv-costcenter': COST_CENTER });

export const CouponProductsLauncherFallback = () => (
  <CouponingHintViewScreen
    image={<SprayBottleIllustration />}
    message={t('qrCodeScan.messages.requestFailed')}
    submessage={t('qrCodeScan.messages.alreadyCreated')}
    primaryButtonText={t('qrCodeScan.buttons.close')}
    primaryButtonAction={() => Navigator.navigateBack()}
  />
);

/**
 * Has to be a component of its own: an error boundary catches what its children throw, not what
 * the component that renders the boundary throws itself. Looking up the grid in
 * CouponProductsLauncher would bypass the fallback.
 */
function Products({ coupon }: { coupon: Coupon }) {
  const Grid = getProductSearchGrid();
  if (!Grid) throw new Error('No product search grid is registered.');
  // The grid expects text, so code 123456 is sent as "123456".
  const queryParams = { couponCodes: String(coupon.couponCode) };
  return <Grid cached searchType={SearchType.couponProducts} queryParams={queryParams} />;
}

/** The products for which a coupon counts. */
export function CouponProductsLauncher({ coupon }: { coupon: Coupon }) {
  const logFailure = (error: Error) =>
    logger.error('No product was found although there should be one', 'CouponProductsLauncherFallback', {
      couponCode: coupon.couponCode,
      couponId: coupon.couponId,
      error,
    });
  // The fallback brings a screen's frame of its own, and two would keep off the phone's edges twice.
  return (
    <ErrorBoundary
      errorContext={getLoggingContext('ProductsForCoupon')}
      fallback={<CouponProductsLauncherFallback />}
      onError={logFailure}
    >
      <Screen>
        <CouponProductsBanner coupon={coupon} />
        <Products coupon={coupon} />
      </Screen>
    </ErrorBoundary>
  );
}
