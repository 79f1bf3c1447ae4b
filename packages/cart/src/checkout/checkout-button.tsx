/*
 * Starts the checkout on a press, and shows a spinner in a disabled button until the check has
 * come to an end.
 */
import { useIsInFront } from '@qv/core';
import { Button, theme } from '@qv/design-system';
import { ActivityIndicator } from 'react-native';
import { useOneAtATime } from '../one-at-a-time';
import { useCartDispatch } from '../store/provider';
import { t } from '../texts/translations';
import { goToCheckout } from './go-to-checkout';

const CheckRuns = () => <ActivityIndicator color={theme.palette.color5.hex} testID="checkout-loading" />;

export function CheckoutButton({ disabled }: { disabled: boolean }) {
  const dispatch = useCartDispatch();
  const isInFront = useIsInFront();
  // The ref is read when `goToCheckout` asks, after the service has answered. A value taken at the
  // press would miss that the customer has left the screen since.
  const [check, isChecking] = useOneAtATime(() => dispatch(goToCheckout(() => isInFront.current)));
  const label = t('cart.checkout.button');
  return (
    <Button
      accessibilityLabel={label}
      icon={isChecking ? CheckRuns : undefined}
      disabled={disabled || isChecking}
      onPress={() => void check()}
    >
      {label}
    </Button>
  );
}
