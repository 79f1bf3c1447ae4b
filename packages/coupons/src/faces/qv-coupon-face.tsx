import { Text, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { couponTheme } from '../coupon/theme';
import { LumenoWordmark } from '../marks/lumeno-wordmark';
import { CouponTearOffEdge } from '../marks/tear-off-edge';

/** The colour of an own coupon's lower part. */
export const getProgrammeColor = (isLumeno: boolean) =>
  couponTheme.palette.coupon[isLumeno ? 'lumeno' : 'qv'].background.hex;

interface QvCouponFaceProps {
  picture: ReactNode;
  isLumeno: boolean;
  headline?: string;
  legalLabel?: string;
  minHeight: number;
  wordmarkTestID?: string;
}

/** The upper part of a large own coupon, down to its tear-off edge. Its tile speaks for it. */
export function QvCouponFace({
  picture,
  isLumeno,
  headline,
  legalLabel,
  minHeight,
  wordmarkTestID,
}: QvCouponFaceProps) {
  return (
    <>
      <View style={[styles.row, { minHeight }]}>
        {picture}
        <View style={styles.texts}>
          {isLumeno && <LumenoWordmark width={60} height={20} testID={wordmarkTestID} />}
          <Text accessible={false} size="xl" weight="bold" color="headline">
            {headline}
          </Text>
          <Text accessible={false}>{legalLabel}</Text>
        </View>
      </View>
      <CouponTearOffEdge
        width="100%"
        height={7}
        preserveAspectRatio="none"
        fill={getProgrammeColor(isLumeno)}
        style={styles.edge}
      />
    </>
  );
}

export function DiscountValue({
  children,
  textAlign = 'center',
}: {
  children?: string;
  textAlign?: 'left' | 'center';
}) {
  return (
    <View testID="discountValueView" style={styles.discount}>
      <Text accessible={false} weight="bold" color="headline" fontSize={25} textAlign={textAlign}>
        {children}
      </Text>
    </View>
  );
}

const { s, xs, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: s.value, overflow: 'hidden' },
  texts: { flex: 0.65, justifyContent: 'center', gap: xxs.value },
  // Overlaps the part below, or a hairline shows between the two.
  edge: { marginBottom: -0.5 },
  // A long amount widens its quarter instead of breaking.
  discount: { minWidth: '25%', maxWidth: '50%', paddingHorizontal: xs.value },
});
