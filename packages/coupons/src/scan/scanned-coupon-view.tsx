/*
 * Draws one coupon from the answer to a scan as a card: badge and face above, a coloured strip
 * with the discount below. It works on the scan's own data instead of a mapped coupon, so it
 * derives the programme and fills the gaps itself.
 */
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { getRedemptionChannelText } from '../coupon/redemption-channel';
import { card } from '../faces/card';
import { Discount, getProgrammeColor, QvCouponFace } from '../faces/qv-coupon-face';
import { NewBadge } from '../marks/new-badge';
import { CouponPicture } from '../pictures/qv-coupon-image';
import type { ScannedCouponStammdaten } from './scan-request';

export function ScannedCouponView({ couponStammdaten }: { couponStammdaten: ScannedCouponStammdaten }) {
  const { programType, imageUrl, headline, legalLabel, discountValue, redemptionChannel = '' } = couponStammdaten;
  // Any other programme, or none, gets the plain face. The same flag colours the strip, which
  // keeps both halves matching.
  const isLumeno = programType === 'LUMENO';
  // An empty text leaves the label out altogether, along with its margin beside the discount.
  const channel = getRedemptionChannelText(redemptionChannel);
  return (
    <View style={card.frame}>
      <NewBadge />
      <QvCouponFace
        picture={<CouponPicture accessible uri={imageUrl} />}
        isLumeno={isLumeno}
        headline={headline}
        legalLabel={legalLabel}
        minHeight={190}
      />
      <View style={[card.bottom, styles.row, { backgroundColor: getProgrammeColor(isLumeno) }]}>
        <Discount value={discountValue}>
          {channel !== '' && (
            <Text accessible={false} size="s" style={styles.channel}>
              {channel}
            </Text>
          )}
        </Discount>
      </View>
    </View>
  );
}

const { xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', padding: xs.value },
  channel: { marginLeft: xs.value },
});
