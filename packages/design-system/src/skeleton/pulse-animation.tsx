import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../accessibility/settings';

const DURATION = 800;

/** Makes all the skeletons of a loading state pulse together. */
export function PulseAnimation({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const [opacity] = useState(() => new Animated.Value(1));
  const isStill = useReducedMotion();

  useEffect(() => {
    if (isStill) return;
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: DURATION, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fadeTo(0.4), fadeTo(1)]));
    pulse.start();
    return () => {
      pulse.stop();
      opacity.setValue(1);
    };
  }, [opacity, isStill]);

  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
