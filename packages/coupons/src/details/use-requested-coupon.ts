import { ErrorMessage, Navigator, type ScreenPayloads, TemporaryOverlayStyle, useOpenedScreen } from '@qv/core';
import { useEffect, useEffectEvent, useRef } from 'react';
import { logger } from '../logging/logger';
import { refreshCoupons } from '../store/loading';
import { useCoupons } from '../store/use-coupons';
import { t } from '../texts/translations';
import { useHasEnded } from './use-has-ended';

export type CouponRequest = ScreenPayloads['CouponDetailsScreen'];

const toInteger = (value?: number | string) => Number.parseInt(String(value), 10);

/** The coupon that the screen was opened for. If the service says that the customer doesn't hold it, the screen closes. */
export function useRequestedCoupon({ couponId, couponCode }: CouponRequest, isLoggedIn?: boolean) {
  const { coupons, loadedFromStorage, hasServiceAnswered, ...rest } = useCoupons();
  const { isVisible } = useOpenedScreen();
  const coupon = coupons.find(
    held => held.couponId === toInteger(couponId) || held.couponCode === toInteger(couponCode),
  );

  const hasEnded = useHasEnded(coupon);
  const leave = useEffectEvent(() => {
    if (!hasEnded) {
      logger.error('CouponDetails for coupon could not be found', 'coupondetails', { couponId, couponCode });
      ErrorMessage.displayTemporary('coupon', t('coupon-details.coupon-not-found'), TemporaryOverlayStyle.Default);
    }
    Navigator.navigateBack();
  });

  const isMissing = isLoggedIn === true && loadedFromStorage && !coupon;
  const hasLeft = useRef(false);
  useEffect(() => {
    // Going back closes the screen in front, so a covered one waits for its turn.
    if (!isMissing || !isVisible || hasLeft.current) return;
    // The coupon may have been granted since the list was loaded.
    if (!hasServiceAnswered) return void refreshCoupons();
    hasLeft.current = true;
    leave();
  }, [isMissing, isVisible, hasServiceAnswered]);

  return { coupon, ...rest };
}
