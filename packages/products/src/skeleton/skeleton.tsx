/*
 * Draws a plain animated box whose opacity comes from usePulse. The caller's styles stand last in
 * the style array, so they win over the size, colour, radius and even the opacity set here.
 */
import { theme, usePulse } from '@qv/design-system';
import { Animated, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

interface SkeletonProps {
  width?: DimensionValue;
  height?: DimensionValue;
  backgroundColor?: string;
  styles?: StyleProp<ViewStyle>;
}

/** Stands in for something that is loading, and pulses by itself. */
export function Skeleton({
  width = 40,
  height = 40,
  backgroundColor = theme.palette.color9.hex,
  styles,
}: SkeletonProps) {
  const opacity = usePulse(0.4, 1, 1000);
  return (
    <Animated.View style={[{ width, height, backgroundColor, borderRadius: theme.radius.xs.value, opacity }, styles]} />
  );
}
