import type { ReactNode } from 'react';
import { View } from 'react-native';
import { theme } from '../theme/theme';

export interface LayerContentProps {
  children?: ReactNode;
  noPadding?: boolean;
  /** Takes the rest of the sheet, so that a button can stand at its foot. */
  fillsLayer?: boolean;
  backgroundColor?: string;
}

export function LayerContent({
  children,
  noPadding,
  fillsLayer,
  backgroundColor = theme.palette.color5.hex,
}: LayerContentProps) {
  // Shrinks, so that a scrolling body fits into a sheet that has reached its full height.
  return (
    <View
      style={[
        { flexShrink: 1, padding: noPadding ? 0 : theme.dimension.spacing.spacingNext.xs.value, backgroundColor },
        fillsLayer && { flex: 1 },
      ]}
    >
      {children}
    </View>
  );
}
