import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { usePulse } from './use-pulse';

/** Makes all the skeletons of a loading state pulse together. */
export function PulseAnimation({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const opacity = usePulse(1, 0.4, 800);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
