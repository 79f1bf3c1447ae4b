/*
 * Decides when a bar at the bottom of the page appears, and slides it in and out. The hook
 * compares the scroll offset with a threshold measured from a button's place on the page. Its
 * callbacks have to be attached to the scroll view and to the button's layout by the caller, which
 * passes the resulting flag on to the bar.
 */
import { NarrowColumn, theme, useReducedMotion } from '@qv/design-system';
import { type ReactNode, type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  type View,
} from 'react-native';

export const STICKY_ACTION_HEIGHT = 80;

/** Whether the buy box's own button has scrolled out of sight. */
export function useStickyAction() {
  const [showStickyAction, setShowStickyAction] = useState(false);
  // Kept in refs, so that scrolling and measuring don't draw the page; only a change of the flag
  // does.
  const threshold = useRef(0);
  const offset = useRef(0);

  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    setShowStickyAction(offset.current > threshold.current);
  }, []);
  const measureBuyBoxActionPosition = useCallback((action?: RefObject<View | null>) => {
    action?.current?.measureInWindow((_x, y, _width, height) => {
      // The window position shrinks as the page scrolls, so the offset is added back to get a
      // fixed place in the content. With y 300, height 50 and offset 200 the threshold is 550, and
      // the bar appears beyond that.
      threshold.current = y + height + offset.current;
    });
  }, []);
  return { showStickyAction, onScroll, measureBuyBoxActionPosition };
}

export function StickyAction({ show, children }: { show: boolean; children: ReactNode }) {
  // Starts a full bar height down, so nothing flashes up before the first slide.
  const [translateY] = useState(() => new Animated.Value(STICKY_ACTION_HEIGHT));
  const duration = useReducedMotion() ? 0 : 100;
  useEffect(() => {
    const toValue = show ? 0 : STICKY_ACTION_HEIGHT;
    const slide = Animated.timing(translateY, {
      toValue,
      duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    });
    slide.start();
    // A change halfway stops the running slide before the next one starts towards the other end.
    return slide.stop;
  }, [show, duration, translateY]);
  return (
    <Animated.View
      aria-hidden={!show}
      testID="sticky-action"
      style={[styles.bar, { pointerEvents: show ? 'auto' : 'none', transform: [{ translateY }] }]}
    >
      <NarrowColumn>{children}</NarrowColumn>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: STICKY_ACTION_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: theme.dimension.spacing.screenHorizontal.value,
    borderTopWidth: 1,
    borderColor: theme.palette.border.hex,
    backgroundColor: theme.palette.background.hex,
  },
});
