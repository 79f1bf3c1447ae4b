/*
 * Wraps the native pressable with a ripple, rounded corners and a pause between presses. Corners
 * are props of their own, because rounding also decides whether the surface clips its content.
 * Through `AnnouncedAsWhole` it tells the texts inside whether they are stops of their own for a
 * screen reader.
 */
import type { ReactNode, Ref } from 'react';
import {
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { AnnouncedAsWhole } from './grouping';
import { rippleConfig } from './ripple';
import { LINK_PAUSE, useUnhurriedPress } from './use-unhurried-press';

const CORNERS = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;
type Corners = { [corner in (typeof CORNERS)[number]]?: number };

export interface PressableProps extends Omit<NativePressableProps, 'children' | 'style'>, Corners {
  children?: ReactNode;
  /** The surface itself: background, padding, layout of the children. */
  style?: StyleProp<ViewStyle>;
  /** A box around the surface: margins, position, width. Without it there is no such box. */
  containerStyle?: StyleProp<ViewStyle>;
  disableRipple?: boolean;
  /** Milliseconds after a press during which further presses are ignored; a link has some by itself. */
  throttleDuration?: number;
  /**
   * Leads to the surface, not to the box of `containerStyle`, as do `testID` and the other props
   * that aren't named below.
   */
  ref?: Ref<View>;
}

export function Pressable({
  children,
  style,
  containerStyle,
  disableRipple,
  accessibilityRole,
  throttleDuration = accessibilityRole === 'link' ? LINK_PAUSE : 0,
  android_ripple,
  onPress,
  accessible,
  accessibilityElementsHidden,
  borderRadius,
  borderTopLeftRadius,
  borderTopRightRadius,
  borderBottomLeftRadius,
  borderBottomRightRadius,
  ...surfaceProps
}: PressableProps) {
  const press = useUnhurriedPress(onPress, throttleDuration);
  // Laid over the defaults key by key: `{ borderless: true }` keeps their colour and `foreground`.
  const ripple: NativePressableProps['android_ripple'] = { ...rippleConfig, ...android_ripple };
  const corners = {
    borderRadius,
    borderTopLeftRadius,
    borderTopRightRadius,
    borderBottomLeftRadius,
    borderBottomRightRadius,
  };
  // A radius of 0 counts as none: `borderRadius={0}` alone neither rounds nor clips, while a
  // single corner of 8 is enough for both.
  const rounded = CORNERS.some(corner => corners[corner]);

  // The named props follow the spread and win over it. `style` stands last and can replace the
  // corners and the clipping. A borderless ripple leaves clipping out, or it would be cut off at
  // the edge. `accessible` left undefined counts as announced as a whole; only false makes the
  // texts inside stops again.
  const surface = (
    <NativePressable
      {...surfaceProps}
      accessibilityRole={accessibilityRole}
      accessible={accessible}
      aria-hidden={accessibilityElementsHidden}
      android_ripple={disableRipple ? null : ripple}
      onPress={press}
      style={[rounded && corners, rounded && !ripple.borderless && styles.clipped, style]}
    >
      <AnnouncedAsWhole value={accessible !== false}>{children}</AnnouncedAsWhole>
    </NativePressable>
  );
  return containerStyle ? <View style={containerStyle}>{surface}</View> : surface;
}

const styles = { clipped: { overflow: 'hidden' } } as const;
