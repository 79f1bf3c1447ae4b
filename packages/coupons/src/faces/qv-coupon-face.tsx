import { Text, theme, useLacksRoomFor } from '@qv/design-system';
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
  const isNarrow = useLacksRoomFor('twoColumns');
  return (
    <>
      <View style={[styles.row, { minHeight }]}>
        {picture}
        <View style={[styles.texts, isNarrow && styles.widerTexts]}>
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

interface DiscountProps {
  value?: string;
  textAlign?: 'left' | 'center';
  /** The conditions: beside the value, or below it where the row is narrow. */
  children?: ReactNode;
}

export function Discount({ value, textAlign = 'center', children }: DiscountProps) {
  const isNarrow = useLacksRoomFor('twoColumns');
  const amount = (
    <View testID="discountValueView" style={[styles.discount, !isNarrow && styles.quarter]}>
      <Text accessible={false} weight="bold" color="headline" fontSize={25} textAlign={isNarrow ? 'left' : textAlign}>
        {value}
      </Text>
    </View>
  );
  return (
    <>
      {!isNarrow && amount}
      <View style={styles.rest}>
        {isNarrow && amount}
        {children}
      </View>
    </>
  );
}

const { s, xs, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: s.value, overflow: 'hidden' },
  texts: { flex: 0.65, justifyContent: 'center', gap: xxs.value },
  widerTexts: { flex: 1.2 },
  // Overlaps the part below, or a hairline shows between the two.
  edge: { marginBottom: -0.5 },
  discount: { paddingHorizontal: xs.value },
  // A long amount widens its quarter instead of breaking.
  quarter: { minWidth: '25%', maxWidth: '50%' },
  rest: { flex: 1 },
});
