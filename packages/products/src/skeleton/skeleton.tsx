import { theme, useReducedMotion } from '@qv/design-system';
import { useEffect, useState } from 'react';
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
  const isStill = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(0.4));

  useEffect(() => {
    if (isStill) return;
    const fadeTo = (toValue: number) => Animated.timing(opacity, { toValue, duration: 1000, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0.4)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, isStill]);

  return (
    <Animated.View
      style={[
        { width, height, backgroundColor, borderRadius: theme.radius.xs.value, opacity: isStill ? 1 : opacity },
        styles,
      ]}
    />
  );
}
