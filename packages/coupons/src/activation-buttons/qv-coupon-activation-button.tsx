/*
 * Renders the activation button of a QV coupon, either wide with text or as a circle with an icon.
 * Activation is up to the caller, which gets the coupon on a press and reports progress through
 * the coupon's activation: a plus sign at first, a spinner while activating, then a check mark.
 */
import { Button, CheckIcon, PlusIcon, theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import type { QvCoupon } from '../coupon/coupon';
import { t } from '../texts/translations';
import { ActivationButtonLoadingIndicator } from './loading-indicator';

interface QvCouponActivationButtonProps {
  coupon: QvCoupon;
  onActivationButtonPressed?: (coupon: QvCoupon) => void;
  /** Otherwise a circle with the sign alone. */
  isTextButton?: boolean;
  testId?: string;
}

export function QvCouponActivationButton({
  coupon,
  onActivationButtonPressed,
  isTextButton = true,
  testId = 'activateButtonTestId',
}: QvCouponActivationButtonProps) {
  const { activated, isActivating = false } = coupon.activation;
  // The component itself, not an element, like the loading indicator that can take its place.
  const sign = activated ? CheckIcon : PlusIcon;
  // Unlike the payback button, this one leads nowhere after activation and stays disabled. The
  // circle has no text, so the accessibility label alone tells what it does.
  return (
    <Button
      accessibilityLabel={t(activated ? 'details-layer.qv.already-activated' : 'details-layer.qv.activate')}
      accessibilityHint={t(
        activated ? 'accessibility.already-activated-coupon-info-text' : 'accessibility.activate-coupon-info-text',
      )}
      icon={isActivating ? ActivationButtonLoadingIndicator : sign}
      disabled={isActivating || activated}
      testID={testId}
      onPress={() => onActivationButtonPressed?.(coupon)}
      style={isTextButton ? styles.wide : styles.circle}
      textStyle={styles.text}
    >
      {isTextButton && t(activated ? 'details-layer.qv.already-activated' : 'coupon-details.activate')}
    </Button>
  );
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: 15, marginBottom: 15 },
  circle: { width: 44, height: 44, marginLeft: 'auto', marginRight: 5 },
  text: { fontFamily: theme.typography.fontFamily.bold },
});
