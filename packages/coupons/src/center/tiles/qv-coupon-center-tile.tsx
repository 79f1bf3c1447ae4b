/*
 * Draws the list tile of a QvCoupon: the face with its picture above, and a coloured half with
 * discount, conditions and activation button below. The lumeno flag reaches both the face and the
 * lower half's colour, so the two stay in step. Opening and activating run through the helpers
 * that the Payback tile uses as well.
 */
import { Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { QvCouponActivationButton } from '../../activation-buttons/qv-coupon-activation-button';
import { getValidUntilText } from '../../coupon/accessibility';
import type { QvCoupon } from '../../coupon/coupon';
import { getRedemptionChannelText } from '../../coupon/redemption-channel';
import { Discount, getProgrammeColor, QvCouponFace } from '../../faces/qv-coupon-face';
import { isCouponNew } from '../../marks/is-coupon-new';
import { NewBadge } from '../../marks/new-badge';
import { QvCouponImage } from '../../pictures/qv-coupon-image';
import { type CenterTileProps, getPressableArea, pressActivateButton } from './tile-props';

/**
 * A press on the activation button is tracked as couponCenter_qvCouponCouponCenterTile when the
 * origin is COUPONCENTER, and with the prefix scan-and-go otherwise.
 */
export function QvCouponCouponCenterTile(tile: CenterTileProps<QvCoupon>) {
  const { coupon } = tile;
  // The id makes the test IDs differ from tile to tile. Picture, badge, validity text and
  // activation button take the whole coupon instead of these parts.
  const { couponId, stammdaten } = coupon;
  return (
    <View testID={`QvCouponCenterTile${couponId}`} style={styles.card}>
      {isCouponNew(coupon) && <NewBadge />}
      <Pressable {...getPressableArea(tile, 'qvCouponCenterTile')}>
        <QvCouponFace
          picture={<QvCouponImage coupon={coupon} />}
          isLumeno={stammdaten.lumeno}
          headline={stammdaten.headline}
          legalLabel={stammdaten.legalLabel}
          minHeight={175}
          wordmarkTestID={`LumenoIcon_${couponId}`}
        />
        <View style={[styles.lowerHalf, { backgroundColor: getProgrammeColor(stammdaten.lumeno) }]}>
          <Discount value={stammdaten.promotionDiscountValueDisplay} textAlign="left">
            <Text testID={`QvCouponCenterTileText${couponId}`} size="s" style={styles.conditions}>
              {getRedemptionChannelText(stammdaten.redemptionChannel) + getValidUntilText(coupon)}
            </Text>
          </Discount>
          <QvCouponActivationButton
            coupon={coupon}
            isTextButton={false}
            onActivationButtonPressed={() => pressActivateButton(tile, 'qvCouponCouponCenterTile')}
          />
        </View>
      </Pressable>
    </View>
  );
}

const { xs, xxs } = theme.dimension.spacing.spacingNext;

/**
 * Minimum heights let the card and its lower half grow with larger text. In the lower half
 * paddingLeft replaces the general padding on that side alone, and the conditions add a margin of
 * xs on both of their sides.
 */
const styles = StyleSheet.create({
  card: { minHeight: 160, borderRadius: theme.radius.m.value, backgroundColor: theme.palette.background.hex },
  lowerHalf: { minHeight: 75, flexDirection: 'row', alignItems: 'center', padding: xs.value, paddingLeft: xxs.value },
  conditions: { marginHorizontal: xs.value },
});
