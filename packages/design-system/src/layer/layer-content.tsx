import type { ReactNode } from 'react';
import { View } from 'react-native';
import { theme } from '../theme/theme';

export interface LayerContentProps {
  children?: ReactNode;
  noPadding?: boolean;
  backgroundColor?: string;
}

export function LayerContent({ children, noPadding, backgroundColor = theme.palette.color5.hex }: LayerContentProps) {
  // Shrinks, so that a scrolling body fits into a sheet that has reached its full height.
  return (
    <View
      style={{ flexShrink: 1, padding: noPadding ? 0 : theme.dimension.spacing.spacingNext.xs.value, backgroundColor }}
    >
      {children}
    </View>
  );
}
