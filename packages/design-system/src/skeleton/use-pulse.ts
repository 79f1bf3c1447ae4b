import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '../accessibility/settings';

/** An opacity that fades there and back without end, each way in `duration` ms; 1 for customers who want less motion. */
export function usePulse(from: number, to: number, duration: number) {
  const isStill = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(isStill ? 1 : from));

  useEffect(() => {
    if (isStill) return opacity.setValue(1);
    opacity.setValue(from);
    const fadeTo = (toValue: number) => Animated.timing(opacity, { toValue, duration, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fadeTo(to), fadeTo(from)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, isStill, from, to, duration]);

  return opacity;
}
