import { useLatest, useReducedMotion } from '@qv/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { createSwipe } from './swipe';

export type Offset = Animated.AnimatedInterpolation<number>;

export interface SwipeableItemProps {
  children?: ReactNode;
  actionWidth: number;
  /** What the swipe uncovers at the right end; the offset is how far it is still out of sight. */
  renderAction: (offset: Offset) => ReactNode;
  /** The row closes when this turns false. */
  isActionVisible?: boolean;
  /** The row closes and can't be pulled; its content stays as it is. */
  disabled?: boolean;
  onSwipeOpen?: () => void;
  onSwipeClose?: () => void;
  testID?: string;
}

/** A row of a list that uncovers an action when it is pulled to the left. */
export function SwipeableItem({
  children,
  actionWidth,
  renderAction,
  isActionVisible,
  disabled = false,
  onSwipeOpen,
  onSwipeClose,
  testID,
}: SwipeableItemProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [isPulled, setIsPulled] = useState(false);
  const isMotionReduced = useReducedMotion();
  const latest = useLatest({ isMotionReduced, onSwipeOpen, onSwipeClose });

  const [{ offset, panHandlers, close }] = useState(() =>
    createSwipe({
      width: actionWidth,
      isMotionReduced: () => latest.current.isMotionReduced,
      onPull: setIsPulled,
      onChange(opened) {
        setIsOpen(opened);
        if (opened) latest.current.onSwipeOpen?.();
        else latest.current.onSwipeClose?.();
      },
    }),
  );
  useEffect(() => {
    if (disabled || isActionVisible === false) close();
  }, [disabled, isActionVisible, close]);

  return (
    <View testID={testID} style={styles.row} {...(!disabled && panHandlers)}>
      <Animated.View style={{ transform: [{ translateX: offset }] }}>
        {children}
        {/* A tap on an open row closes it, whatever lies under the finger; a mouse that lets go presses nothing. */}
        {(isOpen || isPulled) && <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={close} />}
      </Animated.View>
      <View style={styles.action} pointerEvents="box-none">
        {!disabled &&
          renderAction(offset.interpolate({ inputRange: [-actionWidth, 0], outputRange: [0, actionWidth] }))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, overflow: 'hidden' },
  action: { position: 'absolute', top: 0, bottom: 0, right: 0, flexDirection: 'row' },
});
