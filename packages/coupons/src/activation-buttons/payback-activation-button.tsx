/*
 * Renders the button of a payback coupon, as a wide pill with text or as a circle with an icon.
 * The coupon's activation and its link decide what is shown and what a press does: before
 * activation the press reports the coupon to the caller, afterwards it opens the link, if there is
 * one. The only state kept here is whether the button is held down; activation itself is up to the
 * caller, and its progress comes back through the coupon prop.
 */
import { CheckIcon, PlusIcon, Pressable, QuadArrowUpRightIcon, Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { Linking, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PaybackCoupon } from '../coupon/coupon';
import { logger } from '../logging/logger';
import { t } from '../texts/translations';
import { ActivationButtonLoadingIndicator } from './loading-indicator';
import { getButtonColor, getButtonText, getPostRedemptionLink } from './payback-button-state';

interface PaybackActivationButtonProps {
  coupon: PaybackCoupon;
  onActivationButtonPressed?: (coupon: PaybackCoupon) => void;
  /** Otherwise a circle with the sign alone. */
  isTextButton?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function PaybackActivationButton({
  coupon,
  onActivationButtonPressed,
  isTextButton = true,
  style,
  testID,
}: PaybackActivationButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  const { activated, isActivating = false } = coupon.activation;
  // Set only for an activated coupon, so a link implies that activation is done; the text, colour,
  // disabled state and press handler rely on this.
  const link = getPostRedemptionLink(coupon);
  const text = getButtonText(coupon, Boolean(link));
  const color = getButtonColor(coupon, Boolean(link))[isPressed ? 'pressed' : 'default'];

  async function openLink(url: string) {
    try {
      // Awaited inside the try, or a rejected promise would slip past the catch, since onPress
      // does not wait for it.
      await Linking.openURL(url);
    } catch (error) {
      logger.error('Failed to open postRedemptionTarget url', 'payback-activation-button', { coupon, url, error });
    }
  }

  // Disabled while activating, so that the same coupon is not reported again meanwhile, and once
  // activated without a link, when a press would have nothing to open.
  return (
    <View style={style}>
      <View style={[styles.pill, isTextButton && styles.inset]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text}
          accessibilityHint={t('accessibility.activate-coupon-info-text')}
          nativeID={`layer-activate-button${coupon.couponId}`}
          testID={testID}
          disabled={isActivating || (activated && !link)}
          onPressIn={() => setIsPressed(true)}
          onPressOut={() => setIsPressed(false)}
          onPress={() => (link ? openLink(link) : onActivationButtonPressed?.(coupon))}
          style={[
            isTextButton ? styles.wide : styles.circle,
            { backgroundColor: isActivating ? theme.palette.inactive.hex : color },
          ]}
        >
          {isTextButton ? (
            <PaybackActivationButtonText showLoadingIndicator={isActivating} buttonText={text} />
          ) : (
            <PaybackActivationButtonIcon showLoadingIndicator={isActivating} coupon={coupon} />
          )}
        </Pressable>
      </View>
    </View>
  );
}

interface ContentProps {
  showLoadingIndicator: boolean;
}

function PaybackActivationButtonText({ showLoadingIndicator, buttonText }: ContentProps & { buttonText: string }) {
  if (showLoadingIndicator)
    return (
      <View testID="paybackTextButtonLoadingIndicator" style={styles.textSpinner}>
        <ActivationButtonLoadingIndicator />
      </View>
    );
  return (
    <Text weight="bold" color="color5" style={styles.text}>
      {buttonText}
    </Text>
  );
}

function PaybackActivationButtonIcon({ showLoadingIndicator, coupon }: ContentProps & { coupon: PaybackCoupon }) {
  if (showLoadingIndicator)
    return (
      <View testID="paybackIconButtonLoadingIndicator" style={styles.iconSpinner}>
        <ActivationButtonLoadingIndicator />
      </View>
    );
  const color = theme.palette.color5.hex;
  // Asked before activated: a coupon with a link is activated too and would otherwise show the
  // check mark.
  if (getPostRedemptionLink(coupon)) return <QuadArrowUpRightIcon color={color} />;
  return coupon.activation.activated ? <CheckIcon color={color} /> : <PlusIcon color={color} />;
}

/**
 * The usual height is 44 in both forms: one line of text takes 12 + 20 + 12, and the text spinner
 * and the circle are set to 44, so the button keeps its height when loading starts.
 */
const styles = StyleSheet.create({
  pill: { borderRadius: 25, overflow: 'hidden' },
  inset: { marginHorizontal: 20 },
  // With large system texts the label outgrows the usual height.
  wide: { minHeight: 44, paddingHorizontal: 20, justifyContent: 'center' },
  circle: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  text: { padding: 12, lineHeight: 20, textAlign: 'center' },
  textSpinner: { height: 44, justifyContent: 'center' },
  iconSpinner: { width: 25, height: 25, justifyContent: 'center' },
});
