/*
 * Shows a `QvCoupon` in full: headline, description, the conditions as one block, and the coupon's
 * code where there is one. Everything is read from the coupon passed in, and there is neither
 * state nor loading here.
 */
import { Text } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { QvCoupon } from '../coupon/coupon';
import { t } from '../texts/translations';
import { join } from './join';

/**
 * Redemption condition and legal text go through `join`, so a blank line separates them only if
 * both are there; with just one of them, the block holds that text and no gap.
 */
export function QvCouponTextDetails({ coupon: { stammdaten, couponCode } }: { coupon: QvCoupon }) {
  // The code is shown only if it is an integer, which rules out undefined, null, NaN and numeric
  // strings. `Number.isInteger` also yields a real boolean: a plain truth test on `couponCode`
  // would hide a code of 0 and leave a bare 0 outside a `Text`, which React Native rejects. The
  // accessibility label puts the number into a sentence, since a number read out alone says
  // little.
  return (
    <View style={styles.block}>
      <Text weight="bold" color="headline" style={styles.headline}>
        {stammdaten.headline}
      </Text>
      <Text size="l" color="headline" marginBottom="m">
        {stammdaten.description}
      </Text>
      <Text weight="light" style={styles.terms}>
        {join([stammdaten.redemptionCondition, stammdaten.legalText], '\n\n')}
      </Text>
      {Number.isInteger(couponCode) && (
        <Text
          size="s"
          color="inactive"
          marginTop="m"
          marginBottom="m"
          accessibilityLabel={t('accessibility.coupon-code', { code: couponCode })}
        >
          {couponCode}
        </Text>
      )}
    </View>
  );
}

/**
 * `terms` sets 18-point lines for 15-point text, so a larger `fontSize` needs a larger
 * `lineHeight` with it, or the lines crowd each other.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 12 },
  headline: { fontSize: 23, marginBottom: 10 },
  terms: { color: 'black', fontSize: 15, lineHeight: 18 },
});
