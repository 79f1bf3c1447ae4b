/*
 * Wraps React Native's Pressable in two variants, a plain one and one that takes a flex value, and
 * gives both a ripple and a limit on how fast presses may follow each other. A press goes to the
 * module-level throttle of its variant, which decides whether the caller's handler runs. All
 * instances of a variant share that throttle, so a press on one button also holds back its
 * neighbours.
 */
import type { ReactNode } from 'react';
import {
  type AccessibilityProps,
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  View,
} from 'react-native';
import { Throttle } from '../timing/throttle';
import { createRippleConfig } from './ripple';

interface TouchableProps
  extends Pick<
    AccessibilityProps,
    'accessible' | 'accessibilityLabel' | 'accessibilityRole' | 'accessibilityHint' | 'accessibilityState'
  > {
  children?: ReactNode;
  /** The colour of the ripple. */
  color?: string;
  onPress: (event: GestureResponderEvent) => void;
  /** Milliseconds after a press during which all touchables of this kind ignore further presses. */
  throttleDuration?: number;
  borderlessAndroid?: boolean;
  disabled?: boolean;
}
interface TouchableWithFeedbackProps extends TouchableProps, Pick<PressableProps, 'onPressIn' | 'onPressOut'> {}
interface TouchableFlexWithFeedbackProps extends TouchableProps {
  flex?: number;
  useForegroundOnAndroid?: boolean;
}

// One for all touchables of a kind: two things that open a screen can't both be pressed.
const presses = new Throttle();
/**
 * Kept apart from the other throttle, so a press on a flex touchable does not block a plain one.
 */
const flexPresses = new Throttle();

export function TouchableWithFeedback({
  children,
  color,
  onPress,
  throttleDuration = 300,
  borderlessAndroid = true,
  disabled = false,
  accessibilityRole = 'button',
  ...pressable
}: TouchableWithFeedbackProps) {
  return (
    <Pressable
      {...pressable}
      accessibilityRole={accessibilityRole}
      disabled={disabled}
      android_ripple={createRippleConfig(color, borderlessAndroid, true)}
      onPress={event => presses.exec(() => onPress(event), throttleDuration)}
    >
      {Platform.OS === 'ios' ? children : <View>{children}</View>}
    </Pressable>
  );
}

export function TouchableFlexWithFeedback({
  children,
  color,
  onPress,
  flex,
  throttleDuration = 300,
  useForegroundOnAndroid = false,
  borderlessAndroid = true,
  accessibilityRole = 'button',
  ...pressable
}: TouchableFlexWithFeedbackProps) {
  // The inner View gets flex too; otherwise the children outside iOS would take only the height of
  // their content. The disabled prop arrives through the spread.
  return (
    <Pressable
      {...pressable}
      accessibilityRole={accessibilityRole}
      style={{ flex }}
      android_ripple={createRippleConfig(color, borderlessAndroid, useForegroundOnAndroid, -5)}
      onPress={event => flexPresses.exec(() => onPress(event), throttleDuration)}
    >
      {Platform.OS === 'ios' ? children : <View style={{ flex }}>{children}</View>}
    </Pressable>
  );
}
