/*
 * Draws the details tile of a PaybackCoupon, from the picture down to the validity. The frame
 * takes its spoken text and actions from getDetailTileAccessibility, which is why the validity
 * text opts out of being read by itself. One activation handler serves both the visible button and
 * the spoken action.
 */
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { PaybackActivationButton } from '../activation-buttons/payback-activation-button';
import type { PaybackCoupon } from '../coupon/coupon';
import { card } from '../faces/card';
import { getValidityAndUsage, PaybackCouponFace } from '../faces/payback-coupon-face';
import { isCouponNew } from '../marks/is-coupon-new';
import { NewBadge } from '../marks/new-badge';
import { HeroImage } from '../pictures/hero-image';
import { getDetailTileAccessibility } from './tile-accessibility';

interface DetailTileProps {
  coupon: PaybackCoupon;
  onPressActivateButton: (coupon: PaybackCoupon) => void;
}

export function PaybackCouponCouponDetailTile({ coupon, onPressActivateButton }: DetailTileProps) {
  // The frame doesn't clip, so the picture gets a wrapper that rounds its upper corners. The badge
  // stays outside that wrapper, whose hidden overflow could cut it.
  return (
    <View {...getDetailTileAccessibility(coupon, onPressActivateButton)} style={card.frame}>
      <View style={card.top}>
        <HeroImage coupon={coupon} />
      </View>
      {isCouponNew(coupon) && <NewBadge />}
      <View testID={`PaybackCouponStartPageSliderTile${coupon.couponId}`}>
        <PaybackCouponFace coupon={coupon} textTestID={`PaybackCouponStartPageSliderTileText${coupon.couponId}`} />
        <PaybackActivationButton
          coupon={coupon}
          onActivationButtonPressed={onPressActivateButton}
          testID="activateButtonTestId"
        />
        <Text accessible={false} size="s" style={styles.validity}>
          {getValidityAndUsage(coupon)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  validity: { padding: theme.dimension.spacing.spacingNext.s.value, textAlign: 'center' },
});
