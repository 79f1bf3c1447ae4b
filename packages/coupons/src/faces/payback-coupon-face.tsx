import { QvImageView } from '@qv/core';
import { Text, theme, useLacksRoomFor } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { getValidUntilText } from '../coupon/accessibility';
import { type PaybackCoupon, UsageType } from '../coupon/coupon';
import { AurelleWordmark } from '../marks/aurelle-marks';
import { isPaybackCountry } from '../marks/countries';
import { PaybackHeading } from '../marks/payback-heading';
import { PaybackWordmark } from '../marks/payback-marks';
import { t } from '../texts/translations';

/** Its plate begins 10 from the left, whichever it is. */
function ProgrammeWordmark() {
  if (isPaybackCountry()) return <PaybackWordmark width={100} height={35} />;
  return <AurelleWordmark width={100} height={40} style={styles.inset} />;
}

/** "Gültig bis 31.12.2024 | Noch 2x einlösbar" */
export function getValidityAndUsage(coupon: PaybackCoupon): string {
  const { usageType, remainingUsages } = coupon.usage;
  const validUntil = getValidUntilText(coupon);
  if (usageType === UsageType.ONCE) return validUntil;
  const usage = usageType === UsageType.MULTIPLE_LIMITED ? 'redeemable-x-times' : 'redeemable-multiple-times';
  return `${validUntil} | ${t(`coupon.usage.${usage}`, { remainingUsages })}`;
}

interface PaybackCouponFaceProps {
  coupon: PaybackCoupon;
  textTestID: string;
  /** Without a brand's logo its place stays empty, instead of going to the texts. */
  keepsLogoPlace?: boolean;
  /** For a slide: a small headline, and texts that are cut short. */
  isCompact?: boolean;
}

/** Programme, offer and brand of a large PAYBACK coupon. Its tile speaks for it. */
export function PaybackCouponFace({ coupon, textTestID, keepsLogoPlace, isCompact }: PaybackCouponFaceProps) {
  const logoUrl = coupon.images.fmcgLogoImageUrl;
  const isLogoAbove = useLacksRoomFor('twoColumns');
  return (
    <View style={styles.row}>
      <View style={{ flex: logoUrl && !isLogoAbove ? 0.7 : 1 }}>
        <ProgrammeWordmark />
        <View testID={textTestID} style={[styles.inset, styles.texts]}>
          <PaybackHeading accessible={false} {...(isCompact && { size: 16, numberOfLines: 1 })}>
            {coupon.stammdaten.headline}
          </PaybackHeading>
          <Text accessible={false} numberOfLines={isCompact ? 2 : undefined}>
            {coupon.stammdaten.couponDescription}
          </Text>
        </View>
      </View>
      {logoUrl || keepsLogoPlace ? (
        <View style={isLogoAbove ? styles.brandAbove : styles.brand}>
          {logoUrl ? <QvImageView accessible uri={logoUrl} resizeMode="contain" style={styles.logo} /> : null}
        </View>
      ) : null}
    </View>
  );
}

const { m, s, xs, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: s.value, paddingRight: m.value },
  inset: { marginLeft: 10 },
  texts: { marginTop: xs.value, gap: xxs.value },
  brand: { flex: 0.3, marginLeft: xs.value },
  // Level with the programme's mark, which leaves the texts the whole width.
  brandAbove: { position: 'absolute', top: s.value, right: m.value, width: '30%', height: 35 },
  logo: { position: 'absolute', top: '10%', width: '100%', height: '80%' },
});
