import { ErrorMessage, Navigator, type ScreenPayloads, TemporaryOverlayStyle, useOpenedScreen } from '@qv/core';
import { useEffect, useRef } from 'react';
import { logger } from '../logging/logger';
import { useCoupons } from '../store/use-coupons';
import { t } from '../texts/translations';

export type CouponRequest = ScreenPayloads['CouponDetailsScreen'];

const toInteger = (value?: number | string) => Number.parseInt(String(value), 10);

/** The coupon that the screen was opened for. If the customer doesn't hold it, the screen says so and closes. */
export function useRequestedCoupon({ couponId, couponCode }: CouponRequest, isLoggedIn?: boolean) {
  const { coupons, hasLoadEnded, activateCoupon } = useCoupons();
  const { isVisible } = useOpenedScreen();
  const coupon = coupons.find(
    held => held.couponId === toInteger(couponId) || held.couponCode === toInteger(couponCode),
  );

  // An old list from the device isn't the last word: the load that is under way may bring the coupon.
  const isMissing = isLoggedIn === true && hasLoadEnded && !coupon;
  const hasLeft = useRef(false);
  useEffect(() => {
    // Going back closes the screen in front, so a covered one waits for its turn.
    if (!isMissing || !isVisible || hasLeft.current) return;
    hasLeft.current = true;
    logger.error('CouponDetails for coupon could not be found', 'coupondetails', { couponId, couponCode });
    ErrorMessage.displayTemporary('coupon', t('coupon-details.coupon-not-found'), TemporaryOverlayStyle.Default);
    Navigator.navigateBack();
  }, [isMissing, isVisible, couponId, couponCode]);

  return { coupon, activateCoupon };
}
