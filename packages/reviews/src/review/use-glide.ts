import { useReducedMotion } from '@qv/design-system';
import { useCallback, useRef } from 'react';
import { Animated, Easing } from 'react-native';

/** Moves a value evenly to a target. Every scroll event may ask: a move to the same target isn't begun again. */
export function useGlide(value: Animated.Value, millis: number, useNativeDriver: boolean) {
  const duration = useReducedMotion() ? 0 : millis;
  const target = useRef<number>(undefined);
  return useCallback(
    (toValue: number) => {
      if (toValue === target.current) return;
      target.current = toValue;
      Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver }).start();
    },
    [value, duration, useNativeDriver],
  );
}
