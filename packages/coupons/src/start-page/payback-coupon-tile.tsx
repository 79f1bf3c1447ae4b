/*
 * Fills a start page slide with a payback coupon: the compact face above, the activation button
 * and the validity below. `SlideCard` supplies the frame, the press that opens the details and the
 * accessibility.
 */
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { PaybackActivationButton } from '../activation-buttons/payback-activation-button';
import type { PaybackCoupon } from '../coupon/coupon';
import { getValidityAndUsage, PaybackCouponFace } from '../faces/payback-coupon-face';
import { SlideCard, type SlideProps } from './slide-card';

export function PaybackCouponStartPageSliderTile(slide: SlideProps<PaybackCoupon>) {
  // The activation handler is used twice: the button calls it directly, and `SlideCard` gets it
  // with the rest of `slide` for its accessibility.
  const { coupon, onPressActivateButton } = slide;
  return (
    <SlideCard
      {...slide}
      origin="paybackCouponStartPageSliderTile"
      testID={`PaybackCouponStartPageSliderTile${coupon.couponId}`}
    >
      <PaybackCouponFace
        isCompact
        coupon={coupon}
        textTestID={`PaybackCouponStartPageSliderTileText${coupon.couponId}`}
      />
      <View style={styles.bottom}>
        <PaybackActivationButton
          coupon={coupon}
          testID="activateButtonTestId"
          onActivationButtonPressed={onPressActivateButton}
        />
        <Text size="s" textAlign="center" style={styles.validity}>
          {getValidityAndUsage(coupon)}
        </Text>
      </View>
    </SlideCard>
  );
}

const { xs } = theme.dimension.spacing.spacingNext;

/**
 * The automatic margin takes up the free height above the button, so a short face leaves the gap
 * in the middle and not at the foot.
 */
const styles = StyleSheet.create({
  bottom: { marginTop: 'auto' },
  validity: { padding: xs.value },
});
