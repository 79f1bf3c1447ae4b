/*
 * Draws a floating button whose label folds away when `isCollapsed` is set. Two animated values
 * drive it: `pressed` scales the whole button during a touch, and `expansion` runs from 0 (icon
 * only) to 1 (full label) and feeds margins, opacity and the label's width. The label stays
 * mounted while collapsed and is only squeezed to nothing.
 */
import { type ColorName, Pressable, theme, useReducedMotion } from '@qv/design-system';
import { type ComponentType, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';

interface FABProps {
  icon?: ComponentType<{ fill: string; color: string; width: number; height: number }>;
  /** Without it the button is round. */
  label?: string;
  /**
   * Has a visible effect only with a label: a round button keeps its fixed width.
   */
  isCollapsed?: boolean;
  accessibilityLabel?: string;
  disabled?: boolean;
  backgroundColor?: ColorName;
  textColor?: ColorName;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const { palette, typography } = theme;

/** The window that just holds the longest label at normal size. */
const TIGHTEST_WINDOW = 230;

/** A button that floats over a list, and shrinks to its icon while the customer reads on. */
export function FAB({
  icon: Icon,
  label,
  isCollapsed = false,
  accessibilityLabel = label,
  disabled = false,
  backgroundColor = 'color2',
  textColor = 'color5',
  onPress,
  style,
}: FABProps) {
  const isMotionReduced = useReducedMotion();
  // The window's width limits how far the system's font size may enlarge the label: 345 gives 345
  // / 230 = 1.5, and below 230 the limit stays 1.
  const { width } = useWindowDimensions();
  const [pressed] = useState(() => new Animated.Value(0));
  // Starts expanded, so a button that mounts collapsed springs shut at once, or jumps there under
  // reduced motion.
  const [expansion] = useState(() => new Animated.Value(1));

  // `pressed` may use the native driver because it feeds nothing but a scale; a width or margin
  // tied to it would fail.
  const springTo = (value: number) => () => Animated.spring(pressed, { toValue: value, useNativeDriver: true }).start();
  useEffect(() => {
    const toValue = isCollapsed ? 0 : 1;
    if (isMotionReduced) expansion.setValue(toValue);
    // It moves the layout, which the native driver can't.
    else Animated.spring(expansion, { toValue, useNativeDriver: false }).start();
  }, [isCollapsed, isMotionReduced, expansion]);

  // A spring swings past its target. Without the clamp, collapsing would push widths and opacity
  // below zero; above 1 the values may overshoot.
  const between = (collapsed: number, expanded: number) =>
    expansion.interpolate({ inputRange: [0, 1], outputRange: [collapsed, expanded], extrapolateLeft: 'clamp' });
  // Collapsed, a labelled button is 8 + 10 + 20 + 10 + 8 = 56 wide, the same as its height, and so
  // becomes a circle.
  const iconMargin = between(10, 8);
  const iconColor = palette[disabled ? 'color10' : 'color5'].hex;

  return (
    <Animated.View
      style={[
        styles.button,
        { backgroundColor: palette[backgroundColor].hex, elevation: disabled ? 0 : 6 },
        { transform: [{ scale: pressed.interpolate({ inputRange: [0, 1], outputRange: [1, 0.95] }) }] },
        style,
      ]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        disabled={disabled}
        borderRadius={28}
        throttleDuration={300}
        onPress={onPress}
        onPressIn={springTo(1)}
        onPressOut={springTo(0)}
      >
        <Animated.View style={[styles.content, label ? styles.labelled : styles.round]}>
          {Icon && (
            <Animated.View style={{ marginStart: iconMargin, marginEnd: iconMargin }}>
              <Icon fill={iconColor} color={iconColor} width={20} height={20} />
            </Animated.View>
          )}
          {label && (
            <Animated.Text
              numberOfLines={1}
              maxFontSizeMultiplier={Math.max(1, width / TIGHTEST_WINDOW)}
              style={[
                styles.label,
                {
                  color: palette[textColor].hex,
                  marginEnd: between(0, 8),
                  opacity: between(0, 1),
                  maxWidth: between(0, 500),
                },
              ]}
            >
              {label}
            </Animated.Text>
          )}
        </Animated.View>
      </Pressable>
    </Animated.View>
  );
}

/**
 * The radius is half the height of 56, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: { borderRadius: 28 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 28, height: 56 },
  labelled: { paddingHorizontal: 8 },
  round: { width: 56 },
  label: { fontFamily: typography.fontFamily.medium, fontSize: 17 },
});
