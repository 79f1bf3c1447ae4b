import { deepEqual } from '@qv/core';
import { Text, type TextProps } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { useCartSelector } from '../store/provider';
import { type Amount, getAmountLines } from './amount-lines';

interface AmountColumnProps extends Amount, Pick<TextProps, 'size' | 'weight' | 'color' | 'testID'> {
  sign?: string;
}

/** An amount at the right end of a row, with the cart's second currency below it. */
export function AmountColumn({ value, formatted, sign, ...look }: AmountColumnProps) {
  const [first, second] = useCartSelector(({ cart }) => getAmountLines(cart, { value, formatted }, sign), deepEqual);
  return (
    <View style={styles.column}>
      <Text {...look} textAlign="right">
        {first}
      </Text>
      {second !== undefined && (
        <Text {...look} textAlign="right">
          {second}
        </Text>
      )}
    </View>
  );
}

// Some amounts are words ("Auswahl an der Kasse"): they wrap, and leave the label its room.
const styles = StyleSheet.create({ column: { maxWidth: '55%' } });
