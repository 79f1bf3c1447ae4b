import { Banner, Text, theme } from '@qv/design-system';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CartHintContainer } from '../hints/cart-hints';
import { isUnsettled } from '../store/order-of-answers';
import { useCartSelector } from '../store/provider';
import { t } from '../texts/translations';
import { trackGoToCheckoutDisabled } from '../tracking/track';
import { AmountToPay } from './amount-to-pay';
import { CheckoutButton } from './checkout-button';

interface CartFooterProps {
  /** Absent until a check has answered or failed: the checkout waits, but there is no problem to tell of. */
  isAvailabilityAggregateCheckOk?: boolean;
}

/** Stays below the list: the amount to pay, the way to the checkout, and what bars it. */
export function CartFooter({ isAvailabilityAggregateCheckOk }: CartFooterProps) {
  const { entries, calculationState, failedValidations, checkoutDisabled } = useCartSelector(state => state.cart);
  const isChanging = useCartSelector(isUnsettled);
  // However many banners there are, and however low the phone, some of the list stays in sight.
  const maxHeight = Math.min(200, useWindowDimensions().height / 4);
  const isCalculated = calculationState === 'CALCULATED';
  const isAvailable = isAvailabilityAggregateCheckOk === true;
  const failures = failedValidations?.length ?? 0;
  const isReady = isCalculated && isAvailable && failures === 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new reason is reported
  useEffect(() => {
    if (!isReady) trackGoToCheckoutDisabled();
  }, [calculationState, failures, isAvailable]);

  if (!entries?.length) return null;
  return (
    <View style={styles.bar}>
      <ScrollView alwaysBounceVertical={false} scrollsToTop={false} style={[styles.banners, { maxHeight }]}>
        {isCalculated && isAvailabilityAggregateCheckOk === false && (
          <Banner kind="error" testID="checkoutButtonDisabled-hint" styles={{ container: styles.banner }}>
            <Text accessibilityRole="alert" accessibilityLiveRegion="polite">
              {t('checkout.hint.checkoutButtonDisabled')}
            </Text>
          </Banner>
        )}
        <CartHintContainer location="HEADER" style={styles.banner} />
        <CartHintContainer location="SUMMARY" style={styles.banner} />
      </ScrollView>
      <AmountToPay />
      <CheckoutButton disabled={!isReady || isChanging || checkoutDisabled === true} />
    </View>
  );
}

const { s, xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  bar: {
    ...theme.shadow,
    padding: s.value,
    borderTopWidth: 1,
    borderTopColor: theme.palette.border.hex,
    backgroundColor: theme.palette.background.hex,
  },
  banners: { flexGrow: 0 },
  banner: { marginBottom: xs.value },
});
