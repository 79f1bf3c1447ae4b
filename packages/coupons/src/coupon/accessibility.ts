/*
 * Builds what a screen reader says about a coupon tile and what its gestures do. A label is put
 * together from an optional position, the offer, the channel or usage and the end date, and passes
 * through one clean-up of degree signs at the end. The same coupon decides which actions are
 * offered, while the handlers look at its state again when an action arrives. Opening the details
 * is tracked before it navigates; a magic tap follows the coupon's link if it has one and
 * otherwise activates it.
 */
import { type AccessibilityActionEvent, type AccessibilityActionInfo, Linking, Platform } from 'react-native';
import { logger } from '../logging/logger';
import { t } from '../texts/translations';
import { trackUserAction } from '../tracking/track';
import {
  type Coupon,
  getPostRedemptionTarget,
  isQvCoupon,
  type PaybackCoupon,
  type QvCoupon,
  UsageType,
} from './coupon';
import { parseDateByISO } from './dates';
import { navigateToCouponDetailsById } from './navigation';
import { getRedemptionChannelText } from './redemption-channel';

/** How a tile reports that the screen reader has opened its details. */
export interface CouponTracking {
  eventName: string;
  origin: string;
}

/** What is read before the coupon itself. */
export interface LabelContext {
  /**
   * The key picks the sentence, which gets `index` and `couponCount` filled in: 1 and 3 can give
   * "Dein Coupon: 1 von 3: ".
   */
  contextLabelKey: 'coupon.coupon' | 'start-page.accessibility.coupon-headline';
  /**
   * Spoken as it is given, so it counts from 1.
   */
  index?: number;
  couponCount?: number;
}

/** A screen reader would read PAYBACK's sign for points as degrees. */
export const ensureA11y = (text: string) =>
  text.replace(/°P(?![\wÀ-ž])/g, () => t('products-for-coupon.payback-points')).replace(/°/g, '');

export const getValidUntilText = ({ validity }: Coupon) =>
  t('coupon.valid-until', { date: parseDateByISO(validity.validUntil) });

/**
 * The clean-up runs over the finished sentence, so that signs from the coupon's own texts and from
 * the translations are both caught.
 */
function toLabel(coupon: Coupon, description: string, context?: LabelContext) {
  const before = context ? `${t(context.contextLabelKey, { index: context.index, total: context.couponCount })}: ` : '';
  // Only iOS hears that a coupon is already activated. A coupon with a link is left out, because
  // it still has something to offer after its activation.
  const isDone = Platform.OS === 'ios' && coupon.activation.activated && !getPostRedemptionTarget(coupon);
  const after = isDone ? `. ${t('accessibility.already-activated-coupon-info-text')}` : '';
  return ensureA11y(before + description + after);
}

export function getAccessibilityLabelOfQvCoupon(coupon: QvCoupon, context?: LabelContext) {
  const { headline, legalLabel, promotionDiscountValueDisplay, redemptionChannel } = coupon.stammdaten;
  const offer = `${headline}. ${legalLabel} ${promotionDiscountValueDisplay}. `;
  return toLabel(coupon, offer + getRedemptionChannelText(redemptionChannel) + getValidUntilText(coupon), context);
}

/**
 * A coupon that counts once, or whose type is unknown, adds nothing to the label.
 */
function getUsageText({ usageType, remainingUsages }: PaybackCoupon['usage']) {
  if (usageType === UsageType.MULTIPLE_LIMITED) return t('coupon.usage.redeemable-x-times', { remainingUsages });
  return usageType === UsageType.MULTIPLE_UNLIMITED ? t('coupon.usage.redeemable-multiple-times') : '';
}

export function getAccessibilityLabelOfPaybackCoupon(coupon: PaybackCoupon, context?: LabelContext) {
  // The service may leave out both texts; without the defaults the label would say "undefined".
  const { headline = '', couponDescription = '' } = coupon.stammdaten;
  const offer = `${t('accessibility.payback-coupon', { headline })} ${couponDescription}. `;
  return toLabel(coupon, offer + getValidUntilText(coupon) + getUsageText(coupon.usage), context);
}

/**
 * The way to the details comes first. iOS may get a magic tap after it, and the link is checked
 * before the activation, so an activated coupon with a link still offers to follow it.
 */
function getActions(coupon: Coupon): AccessibilityActionInfo[] {
  const details = { name: 'activate', label: t('coupon.accessibility.navigate-to-details-page') };
  if (Platform.OS !== 'ios') return [details];
  if (getPostRedemptionTarget(coupon))
    return [details, { name: 'magicTap', label: t('accessibility.to-payback-info-text') }];
  if (coupon.activation.activated) return [details];
  return [details, { name: 'magicTap', label: t('coupon.accessibility.activate-coupon') }];
}

/** The properties with which a tile's pressable area reads as one element that can be opened and activated. */
export function getCouponAccessibility<Kind extends Coupon>(
  coupon: Kind,
  activate: ((coupon: Kind) => void) | undefined,
  tracking: CouponTracking,
  context?: LabelContext,
) {
  function onMagicTap() {
    // An activated coupon stays as it is, and a tile without an `activate` does nothing.
    if (!coupon.activation.activated) activate?.(coupon);
  }

  function onAccessibilityAction({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
    if (actionName === 'activate') {
      trackUserAction(tracking.eventName, { couponCode: coupon.couponCode, origin: tracking.origin });
      navigateToCouponDetailsById(coupon.couponId);
    }
    if (actionName !== 'magicTap') return;
    // The link wins over the activation here as well, in step with the label that `getActions`
    // gives the magic tap.
    const target = getPostRedemptionTarget(coupon);
    if (!target) return onMagicTap();
    Linking.openURL(target).catch(error =>
      logger.error('Failed to open postRedemptionTarget url', 'payback-activation-button', { coupon, error }),
    );
  }

  // Whatever isn't one of the chain's own coupons is read as a PAYBACK coupon, even one that
  // carries neither flag.
  return {
    accessibilityLabel: isQvCoupon(coupon)
      ? getAccessibilityLabelOfQvCoupon(coupon, context)
      : getAccessibilityLabelOfPaybackCoupon(coupon as PaybackCoupon, context),
    accessibilityActions: getActions(coupon),
    accessibilityRole: 'none' as const,
    onMagicTap,
    onAccessibilityAction,
  };
}
