import { useReducedMotion } from '@qv/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const hues = [0, 60, 120, 180, 240, 300, 360];

/** Runs from 0 to the end in two seconds, again and again; stands still for people who want less motion. */
export function useLoop(toValue: number, easing?: (value: number) => number) {
  const [value] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return undefined;
    const loop = Animated.loop(Animated.timing(value, { toValue, duration: 2000, easing, useNativeDriver: false }));
    loop.start();
    return () => loop.stop();
  }, [value, toValue, easing, isStill]);
  return value;
}

/** Marks the places that other features fill, so that nobody overlooks them. */
export function ColorWheel({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const hue = useLoop(360, Easing.linear);
  const backgroundColor = hue.interpolate({
    inputRange: hues,
    outputRange: hues.map(degrees => `hsl(${degrees}, 100%, 66%)`),
  });
  return <Animated.View style={[styles.wheel, style, { backgroundColor }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ wheel: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
