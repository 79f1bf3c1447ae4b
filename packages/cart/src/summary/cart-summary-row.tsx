/*
 * Sets a description and its amount side by side in the same weight, color and size.
 */
import { type SizeName, Text } from '@qv/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AmountColumn } from '../prices/amount-column';
import { box } from './box';

const LOOKS = {
  primary: { weight: 'bold', color: 'headline' },
  secondary: { weight: 'normal', color: 'text' },
} as const;

interface CartSummaryRowProps {
  description: ReactNode;
  valueFormatted?: string;
  /** For the second currency. */
  value?: number;
  type?: keyof typeof LOOKS;
  textSize?: SizeName;
}

export function CartSummaryRow({
  description,
  valueFormatted,
  value,
  type = 'secondary',
  textSize = 'm',
}: CartSummaryRowProps) {
  // Label and amount both get this one object, so they can't differ. Without props it is normal
  // weight, text color and size m; `type` never changes the size.
  const look = { ...LOOKS[type], size: textSize };
  return (
    <View style={box.row}>
      <Text {...look} style={box.label}>
        {description}
      </Text>
      <AmountColumn {...look} value={value} formatted={valueFormatted} />
    </View>
  );
}
