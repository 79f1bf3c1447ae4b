import { once, registerComponent, serviceAddresses, UrlProvider } from '@qv/core';
import { Platform, UIManager } from 'react-native';
import { CouponCenterScreen } from './center/coupon-center-screen';
import { CouponDetailsScreen } from './details/coupon-details-screen';
import { ScannedCouponScreen } from './scan/scanned-coupon-screen';
import { VevoVadEdCouponCenterScreen } from './scan-and-go/coupon-center-screen';
import { VevoVadEdCouponDetailScreen } from './scan-and-go/coupon-detail-screen';
import { COUPON_CENTER_URL_KEY, TRIGGER_URL_KEY } from './service/url-keys';
import { initLoginListener, initLogoutListener } from './store/login-listeners';
import { initializeCouponTexts } from './texts/translations';
import {
  initCouponModuleAbTests,
  VELM_7652_COUPONS_IN_KATEGORIEN,
  VELM_7869_ERKLAERFUNKTION,
} from './tracking/ab-tests';

/** Android animates a change of the layout only after it has been asked to. */
export function startCoupons() {
  if (Platform.OS === 'android') UIManager.setLayoutAnimationEnabledExperimental?.(true);
}

/** The coupon center, coupon details, and coupons on the start page, on products and in grids. */
export const initCouponModule = once(() => {
  UrlProvider.registerUrl(COUPON_CENTER_URL_KEY, serviceAddresses[COUPON_CENTER_URL_KEY]);
  UrlProvider.registerUrl(TRIGGER_URL_KEY, serviceAddresses[TRIGGER_URL_KEY]);
  initializeCouponTexts();

  void initCouponModuleAbTests([VELM_7652_COUPONS_IN_KATEGORIEN, VELM_7869_ERKLAERFUNKTION]);

  registerComponent('VevoVadEdCouponCenterScreen', ({ customerId }) => (
    <VevoVadEdCouponCenterScreen customerId={customerId} />
  ));
  registerComponent('VevoVadEdCouponDetailScreen', ({ couponId }) => (
    <VevoVadEdCouponDetailScreen couponId={couponId} />
  ));
  registerComponent('CouponCenterScreen', ({ features, activatedCoupons, customerId }) => (
    <CouponCenterScreen features={features} customerId={customerId} openOnActivatedCoupons={activatedCoupons} />
  ));
  registerComponent('CouponDetailsScreen', ({ couponId, couponCode }) => (
    <CouponDetailsScreen {...(couponId ? { couponId } : { couponCode })} />
  ));
  registerComponent('ScannedCouponScreen', ({ scannerInput }) => <ScannedCouponScreen scannerInput={scannerInput} />);

  initLoginListener();
  initLogoutListener();
});
