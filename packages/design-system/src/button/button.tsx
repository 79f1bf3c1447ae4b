/*
 * Draws a button in one of three kinds and sizes, with a label, an icon or both. The props and the
 * pressed state select a set of colours from `buttonColors`, which the box, the icon and the label
 * share. `Pressable` handles the touch, while the visible box lies inside it. Without a label the
 * button becomes a circle of fixed size; with one it grows with its text.
 */
import { Children, type ComponentType, type ReactNode, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Pressable, type PressableProps } from '../pressable/pressable';
import { Text } from '../text/text';
import { theme } from '../theme/theme';
import { type ButtonKind, buttonColors } from './colors';

const { spacingNext } = theme.dimension.spacing;
const TOUCH_AREA = 44;

/** `length` is the height, the width of a button without a label, and the corner radius that makes each a pill. */
const SIZES = {
  s: { length: 20, paddingVertical: 0 },
  m: { length: 44, paddingVertical: 9 },
  l: { length: 55, paddingVertical: 14.5 },
} as const;

export interface ButtonProps
  extends Pick<
    PressableProps,
    'accessibilityHint' | 'accessibilityLabel' | 'disabled' | 'hitSlop' | 'onPress' | 'testID' | 'throttleDuration'
  > {
  kind?: ButtonKind;
  size?: keyof typeof SIZES;
  /** A text, or an element that is drawn as it is. */
  children?: ReactNode;
  /**
   * Receives the content colour of the current state, so it changes together with the label.
   */
  icon?: ComponentType<{ color: string }>;
  buttonColor?: string;
  /** The box around the button: margins, alignment, width. */
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to a text label only and comes last, so it can override even the label's colour.
   */
  textStyle?: StyleProp<TextStyle>;
}

export function Button({
  kind = 'primary',
  size = 'm',
  children,
  icon: Icon,
  buttonColor = theme.palette.cta.hex,
  disabled,
  style,
  textStyle,
  hitSlop,
  ...pressableProps
}: ButtonProps) {
  // Changes on iOS only, where the press handlers are attached; Android shows a ripple instead.
  const [selected, setSelected] = useState(false);
  const { length, paddingVertical } = SIZES[size];
  // `disabled` is asked first, so it outranks a press that is still held.
  const colors = buttonColors(kind, disabled ? 'disabled' : selected ? 'pressed' : 'normal', buttonColor);
  // `toArray` drops `null`, `undefined` and booleans, so a label of `{false}` counts as none and
  // gives a circle.
  const label = Children.toArray(children);
  // `Add {3}` arrives as a string and a number and still becomes one text. As soon as one part is
  // an element, all of them are drawn unwrapped, so a string beside an element needs its own
  // `Text`. An empty list passes as well, which is why the drawing code also asks for `circle`.
  const isText = label.every(part => typeof part !== 'object');
  const circle = label.length === 0 && { width: length, height: length };

  // The button's own props follow the spread and therefore win. The touch margin is 12 for size s,
  // (44 - 20) / 2, unless `xs` is larger; for m and l the formula gives 0 and -5.5, so `xs`
  // applies. With the border of 2, the paddings of m and l both leave 22 points for a line of
  // text: 44 - 18 - 4 and 55 - 29 - 4.
  return (
    <Pressable
      {...pressableProps}
      {...(Platform.OS === 'ios' && { onPressIn: () => setSelected(true), onPressOut: () => setSelected(false) })}
      accessibilityRole="button"
      android_ripple={{ foreground: true }}
      borderRadius={length}
      containerStyle={style}
      disabled={disabled}
      disableRipple={kind === 'invisible'}
      hitSlop={hitSlop ?? Math.max(spacingNext.xs.value, (TOUCH_AREA - length) / 2)}
      style={circle}
    >
      <View
        style={[
          styles.box,
          {
            borderRadius: length,
            backgroundColor: colors.fill,
            borderColor: colors.border,
            borderWidth: kind === 'invisible' ? 0 : 2,
          },
          // With large system texts a label outgrows the usual height.
          circle || {
            minHeight: length,
            paddingHorizontal: spacingNext.m.value,
            paddingVertical: Icon ? 0 : paddingVertical,
          },
        ]}
      >
        {Icon && (
          <View style={!circle && styles.besideLabel}>
            <Icon color={colors.content} />
          </View>
        )}
        {isText && !circle ? (
          <Text weight="medium" style={[styles.label, Icon && styles.besideIcon, { color: colors.content }, textStyle]}>
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  besideLabel: { paddingRight: spacingNext.xs.value },
  // Keeps a label of several lines off the edge.
  besideIcon: { paddingVertical: spacingNext.xxs.value },
  label: { flexShrink: 1, fontSize: 17, textAlign: 'center' },
});
