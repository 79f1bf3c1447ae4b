/*
 * Works out the link, label and colours of the payback button from the coupon's state. The button
 * asks for the link first and tells the other two functions whether there is one.
 */
import { type Coupon, getPostRedemptionTarget, type PaybackCoupon } from '../coupon/coupon';
import { couponTheme } from '../coupon/theme';
import { isPaybackCountry } from '../marks/countries';
import { t } from '../texts/translations';

/** Where the button leads once the coupon is activated. */
export const getPostRedemptionLink = (coupon: Coupon) =>
  coupon.activation.activated ? getPostRedemptionTarget(coupon) : undefined;

export function getButtonText({ activation }: PaybackCoupon, isPostRedemption: boolean): string {
  if (isPostRedemption)
    return t(isPaybackCountry() ? 'details-layer.payback.to-payback' : 'details-layer.payback.to-aurelle');
  return t(activation.activated ? 'details-layer.payback.already-activated' : 'details-layer.payback.activate-coupon');
}

/**
 * The order matters: a link outranks activated, and activated outranks golden, so an activated
 * golden coupon without a link gets the disabled colour. Its two shades are equal because the
 * button can't be pressed then.
 */
export function getButtonColor({ activation, stammdaten }: PaybackCoupon, isPostRedemption: boolean) {
  const { hex, button } = couponTheme.palette.coupon.payback;
  if (isPostRedemption) return { default: button.postRedemption.hex, pressed: button.postRedemption.pressed.hex };
  if (activation.activated) return { default: button.disabled.hex, pressed: button.disabled.hex };
  if (stammdaten.golden) return { default: button.golden.hex, pressed: button.golden.pressed.hex };
  return { default: hex, pressed: button.pressed.hex };
}
