/*
 * Draws the details tile of a QvCoupon: a face with picture and headline above a coloured strip
 * with the discount, the conditions and the activation button. The frame speaks for the whole tile
 * through getDetailTileAccessibility, so the condition texts opt out of being read one by one. The
 * activation handler goes to the button and to the spoken action alike.
 */
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { QvCouponActivationButton } from '../activation-buttons/qv-coupon-activation-button';
import { getValidUntilText } from '../coupon/accessibility';
import type { QvCoupon } from '../coupon/coupon';
import { getRedemptionChannelText } from '../coupon/redemption-channel';
import { card } from '../faces/card';
import { Discount, getProgrammeColor, QvCouponFace } from '../faces/qv-coupon-face';
import { isCouponNew } from '../marks/is-coupon-new';
import { NewBadge } from '../marks/new-badge';
import { QvCouponImage } from '../pictures/qv-coupon-image';
import { getDetailTileAccessibility } from './tile-accessibility';

interface DetailTileProps {
  coupon: QvCoupon;
  onPressActivateButton: (coupon: QvCoupon) => void;
}

export function QvCouponCouponDetailTile({ coupon, onPressActivateButton }: DetailTileProps) {
  const { couponId, stammdaten } = coupon;
  // May be empty, and then its line is left out. The explicit comparison matters: an empty string
  // used as the condition would itself become a child of the View, where React Native accepts text
  // only inside a Text.
  const channel = getRedemptionChannelText(stammdaten.redemptionChannel);
  // The test ID and the style come after the spread, so they win over equal names in it. The strip
  // takes its colour from the same lumeno flag as the face, which keeps the two in step, and
  // rounds its own lower corners because the frame doesn't clip.
  return (
    <View
      {...getDetailTileAccessibility(coupon, onPressActivateButton)}
      testID={`QvCouponCenterTile${couponId}`}
      style={card.frame}
    >
      {isCouponNew(coupon) && <NewBadge />}
      <QvCouponFace
        picture={<QvCouponImage coupon={coupon} />}
        isLumeno={stammdaten.lumeno}
        headline={stammdaten.headline}
        legalLabel={stammdaten.legalLabel}
        minHeight={175}
        wordmarkTestID={`LumenoIcon_${couponId}`}
      />
      <View style={[card.bottom, { backgroundColor: getProgrammeColor(stammdaten.lumeno) }]}>
        <View style={styles.row}>
          <Discount value={stammdaten.promotionDiscountValueDisplay}>
            <View testID={`QvCouponStartPageSliderTileText${couponId}`} style={styles.conditions}>
              {channel !== '' && (
                <Text accessible={false} size="s">
                  {channel}
                </Text>
              )}
              <Text accessible={false} size="s">
                {getValidUntilText(coupon)}
              </Text>
            </View>
          </Discount>
        </View>
        <QvCouponActivationButton coupon={coupon} onActivationButtonPressed={onPressActivateButton} />
      </View>
    </View>
  );
}

const { m, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: m.value, paddingHorizontal: xs.value },
  conditions: { marginLeft: xs.value },
});
