/*
 * Draws the list tile of a Payback coupon. One pressable area covers everything but the badge,
 * opens the coupon and speaks for its contents. The activation button lies inside that area but
 * has its own path through pressActivateButton, which tracks the press and then calls the list's
 * callback, if there is one.
 */
import { Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { PaybackActivationButton } from '../../activation-buttons/payback-activation-button';
import type { PaybackCoupon } from '../../coupon/coupon';
import { getValidityAndUsage, PaybackCouponFace } from '../../faces/payback-coupon-face';
import { isCouponNew } from '../../marks/is-coupon-new';
import { NewBadge } from '../../marks/new-badge';
import { HeroImage } from '../../pictures/hero-image';
import { type CenterTileProps, getPressableArea, pressActivateButton } from './tile-props';

/**
 * The props stay together as one object because both helpers need its callbacks. The two tile
 * names differ: the area's goes into the accessibility props, while the button's ends the tracked
 * name, as in couponCenter_paybackCouponCouponCenterTile.
 */
export function PaybackCouponCouponCenterTile(tile: CenterTileProps<PaybackCoupon>) {
  const { coupon } = tile;
  return (
    <View style={styles.card}>
      {isCouponNew(coupon) && <NewBadge />}
      <Pressable
        {...getPressableArea(tile, 'paybackCouponCenterTile')}
        testID={`PaybackCouponCenterTile${coupon.couponId}`}
      >
        <HeroImage coupon={coupon} />
        <PaybackCouponFace
          coupon={coupon}
          keepsLogoPlace
          textTestID={`PaybackCouponCenterTileText${coupon.couponId}`}
        />
        <PaybackActivationButton
          coupon={coupon}
          testID="activateButtonTestId"
          onActivationButtonPressed={() => pressActivateButton(tile, 'paybackCouponCouponCenterTile')}
        />
        <Text size="s" textAlign="center" padding={theme.dimension.spacing.spacingNext.s.value}>
          {getValidityAndUsage(coupon)}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 160, borderRadius: 8, backgroundColor: theme.palette.background.hex },
});
