/*
 * Draws a developer panel whose button deletes the stored mark that the coupon explanation has
 * already been shown.
 */
import { Storage } from '@qv/core';
import { Button, Heading, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { ALREADY_SHOWN_KEY } from '../explanation/device-key';

function forgetExplanation() {
  console.log('Die Hilfefunktion wurde niemals geöffnet 😉');
  // Nobody waits for the removal, and a failure is dropped without a message, so a press can't end
  // in an unhandled rejection.
  Storage.clearFromDisk(ALREADY_SHOWN_KEY).catch(() => {});
}

/** For developers: lets the product page explain its coupons once more. */
export function CouponDebugView() {
  return (
    <View style={styles.panel}>
      <Heading>Coupons</Heading>
      <Text>Hier entstehen Debug-Buttons für die Coupon-Funktionen.</Text>
      <Button accessibilityLabel="todo" onPress={forgetExplanation}>
        Öffne Hilfefunktion wieder
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: theme.dimension.spacing.spacingNext.s.value } });
