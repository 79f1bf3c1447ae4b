/*
 * Fills a start page slide with a QV coupon, in the manner of a paper voucher: picture and texts
 * above, a tear-off edge, and a coloured strip with discount, validity and activation button.
 * `SlideCard` around it opens the details on a press. The coupon's programme decides the colour
 * and whether the wordmark shows.
 */
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { QvCouponActivationButton } from '../activation-buttons/qv-coupon-activation-button';
import { getValidUntilText } from '../coupon/accessibility';
import type { QvCoupon } from '../coupon/coupon';
import { getRedemptionChannelText } from '../coupon/redemption-channel';
import { getProgrammeColor } from '../faces/qv-coupon-face';
import { LumenoWordmark } from '../marks/lumeno-wordmark';
import { CouponTearOffEdge } from '../marks/tear-off-edge';
import { QvCouponImage } from '../pictures/qv-coupon-image';
import { SlideCard, type SlideProps } from './slide-card';

export function QvCouponStartPageSliderTile(slide: SlideProps<QvCoupon>) {
  // As with the payback tile, the handler reaches both the button and, within `slide`, the card's
  // accessibility.
  const { coupon, onPressActivateButton } = slide;
  // Channel and validity are later joined into one text without a separator, so whatever parts
  // them has to come from the functions that word them.
  const { couponId, stammdaten } = coupon;
  // Used for the edge and for the strip below it; with two different colours the edge would no
  // longer look torn from the strip.
  const color = getProgrammeColor(stammdaten.lumeno);
  return (
    <SlideCard {...slide} origin="qvCouponStartPageSliderTile" testID={`QvCouponStartPageSliderTile${couponId}`}>
      <View style={styles.upper}>
        <QvCouponImage coupon={coupon} />
        <View style={styles.texts}>
          {stammdaten.lumeno && <LumenoWordmark width={60} height={20} testID={`LumenoIcon_${couponId}`} />}
          <Text weight="bold" color="headline" numberOfLines={2}>
            {stammdaten.headline}
          </Text>
          <Text numberOfLines={2}>{stammdaten.legalLabel}</Text>
        </View>
      </View>
      <CouponTearOffEdge width="100%" height={4} preserveAspectRatio="none" fill={color} style={styles.edge} />
      <View style={[styles.lower, { backgroundColor: color }]}>
        <View testID="discountValueView" style={styles.discount}>
          <Text size="xl" weight="bold" color="headline" textAlign="center">
            {stammdaten.promotionDiscountValueDisplay}
          </Text>
        </View>
        <Text size="s" testID={`QvCouponStartPageSliderTileText${couponId}`} style={styles.validity}>
          {getRedemptionChannelText(stammdaten.redemptionChannel) + getValidUntilText(coupon)}
        </Text>
        <QvCouponActivationButton
          coupon={coupon}
          isTextButton={false}
          onActivationButtonPressed={onPressActivateButton}
        />
      </View>
    </SlideCard>
  );
}

const { s, xs, xxs } = theme.dimension.spacing.spacingNext;

/**
 * The upper part grows with the card while the strip keeps to its content, so spare height ends up
 * beside the picture. At the least the parts need 130 + 4 - 0.5 + 60 = 193.5. In the strip the
 * validity takes the width that discount and button leave: with 320 to share, the discount has
 * between 80 and 160.
 */
const styles = StyleSheet.create({
  upper: { flexGrow: 1, flexDirection: 'row', minHeight: 130, padding: s.value },
  texts: { flex: 0.65, justifyContent: 'center', gap: xxs.value },
  // Overlaps the part below, or a hairline shows between the two.
  edge: { marginBottom: -0.5 },
  lower: { flexDirection: 'row', alignItems: 'center', minHeight: 60, padding: xxs.value },
  // A long amount widens its quarter instead of breaking.
  discount: { minWidth: '25%', maxWidth: '50%', paddingHorizontal: xxs.value },
  validity: { flex: 1, marginHorizontal: xs.value },
});
