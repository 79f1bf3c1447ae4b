/*
 * Draws a small white spinner on the inactive colour, shown by the coupon buttons during
 * activation.
 */
import { Loading, theme } from '@qv/design-system';
import { View } from 'react-native';

export function ActivationButtonLoadingIndicator() {
  return (
    <View testID="activationButtonLoadingIndicator">
      <Loading size="small" color="white" style={{ backgroundColor: theme.palette.inactive.hex }} />
    </View>
  );
}
