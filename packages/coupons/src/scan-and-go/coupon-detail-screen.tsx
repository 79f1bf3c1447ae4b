/*
 * Shows one coupon from the store, found by its id, and lets the customer activate it or open the
 * PAYBACK app. The screen goes back to the coupon center on its own when the coupon has ended, by
 * the same function as the close icon.
 */
import { Screen, useOpenedScreen } from '@qv/core';
import { CrossIcon } from '@qv/design-system';
import { useEffect } from 'react';
import type { Coupon } from '../coupon/coupon';
import { navigateBackToVevoVadEdCouponCenter } from '../coupon/navigation';
import { CouponDetails } from '../details/coupon-details';
import { openPaybackApp, usePaybackOpenAppUrl } from '../details/payback-app';
import { useHasEnded } from '../details/use-has-ended';
import { useCoupons } from '../store/use-coupons';
import { t } from '../texts/translations';
import { trackCouponPress, trackUserAction } from '../tracking/track';
import { Header } from './header';
import { noLinkToPayback } from './no-link-to-payback';

export function VevoVadEdCouponDetailScreen({ couponId }: { couponId?: number }) {
  const { coupons, loaded, activateCoupon } = useCoupons();
  const paybackAppUrl = usePaybackOpenAppUrl();
  // Applies the same filter as the list, so an id that the list leaves out finds nothing here
  // either.
  const coupon = coupons.find(held => held.couponId === couponId && noLinkToPayback(held));

  // Else a press on the button would leave an empty page, without a way back.
  const { isVisible } = useOpenedScreen();
  // The hook stands first on purpose: behind loaded or isVisible, && would skip it on some
  // renders, which React forbids. The other two hold the way back until the coupons are there and
  // the screen is in view.
  const isLeaving = useHasEnded(coupon) && loaded && isVisible;
  useEffect(() => {
    if (isLeaving) navigateBackToVevoVadEdCouponCenter();
  }, [isLeaving]);
  // Stays below the hooks, as they have to run on renders without a coupon too.
  if (!coupon) return null;

  function activate(pressed: Coupon) {
    trackCouponPress('vevoVadEdPressActivateCoupon', pressed, 'vevoVadEdCouponDetailScreen');
    void activateCoupon(pressed.couponId);
  }
  function goToPayback() {
    trackUserAction('vevoVadEdPressOpenPaybackApp', {});
    void openPaybackApp(paybackAppUrl, 'scan-and-go-coupon-details-screen');
  }

  return (
    <Screen>
      <Header
        title={t('coupon-details.your-coupon')}
        icon={CrossIcon}
        iconLabel={t('accessibility.close')}
        onPressIcon={navigateBackToVevoVadEdCouponCenter}
      />
      <CouponDetails
        coupon={coupon}
        onPressActivateButton={activate}
        onPressOpenPaybackApp={goToPayback}
        onCancelOpenPaybackApp={() => trackUserAction('vevoVadEdCancelOpenPaybackApp', {})}
      />
    </Screen>
  );
}
