import { theme, useLacksRoomFor } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface PurchaseFactsProps {
  /** What was bought, and when. */
  children: ReactNode;
  amounts: ReactNode;
  /** Stands before the amounts. */
  sign?: ReactNode;
  alignAmounts: 'center' | 'flex-end';
}

/** The middle of a row of the purchase list. The amounts stand beside the words, or below where these need the room. */
export function PurchaseFacts({ children, amounts, sign, alignAmounts }: PurchaseFactsProps) {
  const isNarrow = useLacksRoomFor('threeColumns');
  return (
    <View style={[styles.facts, !isNarrow && [styles.sideBySide, { alignItems: alignAmounts }]]}>
      <View style={!isNarrow && styles.words}>{children}</View>
      <View style={styles.price}>
        {sign}
        <View style={isNarrow ? styles.amountsInLine : styles.amounts}>{amounts}</View>
      </View>
    </View>
  );
}

const { s, xs, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  facts: { flex: 1, marginLeft: xs.value, marginRight: xxs.value },
  sideBySide: { flexDirection: 'row', gap: xs.value },
  words: { flex: 1 },
  price: { flexDirection: 'row', alignItems: 'center', gap: xxs.value },
  amounts: { alignItems: 'flex-end' },
  amountsInLine: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: s.value },
});
