import { useReducedMotion } from '@qv/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

const DURATION_MILLIS = 200;

interface SlideDownProps {
  isOpen: boolean;
  /** `shown` stays true until the content has slid out of sight. */
  renderItem: (shown: boolean) => ReactNode;
}

/** Slides open to the height of its content, and follows when that changes. */
export function SlideDown({ isOpen, renderItem }: SlideDownProps) {
  const isMotionReduced = useReducedMotion();
  const [height] = useState(() => new Animated.Value(0));
  const [contentHeight, setContentHeight] = useState(0);
  const [isOut, setIsOut] = useState(isOpen);
  if (isOpen && !isOut) setIsOut(true);

  useEffect(() => {
    if (!isOut) return;
    const slide = Animated.timing(height, {
      toValue: isOpen ? contentHeight : 0,
      duration: isMotionReduced ? 0 : DURATION_MILLIS,
      easing: Easing.out(Easing.ease),
      useNativeDriver: false,
    });
    slide.start(({ finished }) => finished && setIsOut(isOpen));
    return slide.stop;
  }, [isOpen, isOut, contentHeight, height, isMotionReduced]);

  return (
    <Animated.View style={[styles.window, { height }]}>
      <View style={styles.content} onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
        {renderItem(isOut)}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  // Out of the flow, so that it has its own height however far the window is open.
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
