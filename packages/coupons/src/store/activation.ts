import { AuthorizationMode, fetch, HttpError, rememberSession } from '@qv/core';
import { isQvCoupon } from '../coupon/coupon';
import { logger } from '../logging/logger';
import { doAnimation } from './animation';
import { getCouponData, isBeingActivated, outdateCoupons, useCouponStore } from './coupon-store';
import { hasNetworkConnection, refreshCoupons } from './loading';
import { getFetchErrorSuffix, sayActivated, sayActivationFailed, sayNoConnection } from './messages';

export interface FeedbackOptions {
  showSnackbar?: boolean;
  animate?: boolean;
}

async function requestActivation(activationLink: string) {
  const { status } = await fetch(activationLink, { method: 'post', authorizationMode: AuthorizationMode.conditional });
  // Not `ok`: an answer whose status can't be read has completed all the same.
  if (status >= 400) throw new HttpError(status);
}

/**
 * An answer can be lost after the service has done its part, and it refuses every further request for that coupon. Or the
 * coupon has ended: then it leaves with the former list.
 */
async function isActivatedAllTheSame(couponId: number) {
  void outdateCoupons();
  const { coupons } = await refreshCoupons();
  return Boolean(coupons?.find(coupon => coupon.couponId === couponId)?.activation.activated);
}

/** Activates a coupon of the store and tells the customer how it went. Never fails. */
export async function activateCoupon(couponId: number, { showSnackbar = true, animate = true }: FeedbackOptions = {}) {
  // The service may refuse a second request, and the customer would read that an activated coupon has failed.
  if (isBeingActivated(couponId)) return;
  const store = useCouponStore.getState();
  const stillTheirs = rememberSession();

  function fail(error: unknown, errorCode: string) {
    logger.error(`Error activating coupon with id ${couponId}`, 'couponcenter', { error });
    if (!stillTheirs()) return;
    store.setActivating(couponId, false);
    if (showSnackbar) sayActivationFailed(errorCode);
  }

  store.setActivating(couponId, true);
  const coupon = getCouponData().coupons.find(held => held.couponId === couponId);
  if (!coupon?.activation.activationLink) return fail('Coupon could not be found', '50-02');

  const isOnline = await hasNetworkConnection();
  if (!stillTheirs()) return;
  if (!isOnline) {
    if (showSnackbar) sayNoConnection();
    return store.setActivating(couponId, false);
  }

  try {
    await requestActivation(coupon.activation.activationLink);
  } catch (error) {
    if (!stillTheirs() || !(await isActivatedAllTheSame(couponId)))
      return fail(error, `${isQvCoupon(coupon) ? '51' : '52'}-${getFetchErrorSuffix(error)}`);
  }
  if (!stillTheirs()) return;
  if (animate) doAnimation();
  await store.activateCoupon(couponId);
  if (showSnackbar && stillTheirs()) sayActivated();
}
