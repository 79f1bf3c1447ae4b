/*
 * Draws a plain half-transparent box in place of content. The caller's `styles` are laid last and
 * win over the size, colour and radius set here.
 */
import { memo } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { theme } from '../theme/theme';

export interface SkeletonProps {
  width?: DimensionValue;
  height?: DimensionValue;
  backgroundColor?: string;
  styles?: StyleProp<ViewStyle>;
}

/** Stands in for content that is loading; pulses inside a `PulseAnimation`. */
export const Skeleton = memo(function Skeleton({
  width,
  height,
  backgroundColor = theme.palette.color9.hex,
  styles,
}: SkeletonProps) {
  // A width or height of 0 also becomes 40 here; a real 0 has to come through `styles`.
  return (
    <View
      style={[
        {
          width: width || 40,
          height: height || 40,
          backgroundColor,
          opacity: 0.5,
          borderRadius: theme.radius.xs.value,
        },
        styles,
      ]}
    />
  );
});
