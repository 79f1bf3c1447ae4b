/*
 * Draws themed text: names for size, weight, colour and margins are looked up in the theme, and
 * whatever prop isn't known by name becomes a style entry. Two contexts from above also shape it:
 * one takes the text out of the accessibility tree's separate stops, the other limits how far it
 * grows.
 */
import { type ReactNode, use } from 'react';
import {
  type AccessibilityProps,
  Text as NativeText,
  type TextProps as NativeTextProps,
  PixelRatio,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { AnnouncedAsWhole } from '../pressable/grouping';
import { type ColorName, type FontName, type SizeName, type SpacingName, theme } from '../theme/theme';
import { LargestFontScale } from './room';

/**
 * These four take names from the theme's spacing instead of the numbers React Native expects, so
 * they are left out of the style entries below.
 */
type Margins = { [side in 'marginTop' | 'marginBottom' | 'marginLeft' | 'marginRight']?: SpacingName };
type PassedOn = Pick<NativeTextProps, 'allowFontScaling' | 'numberOfLines' | 'onPress' | 'onTextLayout' | 'testID'> &
  Pick<
    AccessibilityProps,
    | 'accessible'
    | 'accessibilityHint'
    | 'accessibilityLabel'
    | 'accessibilityLiveRegion'
    | 'accessibilityRole'
    | 'accessibilityState'
  >;

/** Every other prop is an entry of the text's style: `<Text textAlign="center">`. */
export interface TextProps extends PassedOn, Margins, Omit<TextStyle, keyof Margins | 'color'> {
  size?: SizeName;
  weight?: FontName;
  color?: ColorName;
  kind?: 'default' | 'error';
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export function Text({
  size = 'm',
  weight = 'normal',
  color = 'color3',
  kind = 'default',
  marginTop,
  marginBottom,
  marginLeft,
  marginRight,
  style,
  children = '',
  allowFontScaling = true,
  numberOfLines,
  onPress,
  onTextLayout,
  testID,
  accessible,
  accessibilityHint,
  accessibilityLabel,
  accessibilityLiveRegion,
  accessibilityRole = onPress ? 'button' : 'text',
  accessibilityState,
  ...styleEntries
}: TextProps) {
  // Inside an element announced as a whole, the text isn't a stop of its own unless the caller
  // sets `accessible`.
  const announcedAbove = use(AnnouncedAsWhole);
  const maxFontSizeMultiplier = use(LargestFontScale);
  // Later entries win: theme values, then `style`, then single style props. `kind="error"`
  // overrides `color`, but a colour in `style` still overrides both.
  const look = [
    {
      fontFamily: theme.typography.fontFamily[weight],
      fontSize: theme.typography.fontSize[size].value,
      color: theme.palette[kind === 'error' ? 'color8' : color].hex,
      marginTop: space(marginTop),
      marginBottom: space(marginBottom),
      marginLeft: space(marginLeft),
      marginRight: space(marginRight),
    },
    style,
    styleEntries,
  ];
  return (
    <NativeText
      {...{ allowFontScaling, maxFontSizeMultiplier, numberOfLines, onPress, onTextLayout, testID }}
      {...{ accessibilityHint, accessibilityLabel, accessibilityLiveRegion, accessibilityRole, accessibilityState }}
      accessible={accessible ?? !announcedAbove}
      style={maxFontSizeMultiplier && allowFontScaling ? withLinesHeldAt(maxFontSizeMultiplier, look) : look}
    >
      {children}
    </NativeText>
  );
}

// Android holds the letters back, but not their lines. This can go once React Native limits both there.
function withLinesHeldAt(scale: number, style: StyleProp<TextStyle>) {
  // The line height may come from `style` or from a prop, so the list is flattened to find the one
  // that wins. The result is appended last to replace it. A line of 18 held at 1.2 under a font
  // scale of 1.5 becomes 14.4, which the system enlarges to 21.6, or 18 * 1.2. Without a line
  // height the style stays as it is.
  const lineHeight = Platform.OS === 'android' && StyleSheet.flatten(style)?.lineHeight;
  return lineHeight ? [style, { lineHeight: (lineHeight * scale) / PixelRatio.getFontScale() }] : style;
}

/**
 * A margin that wasn't given stays undefined instead of being looked up.
 */
const space = (name: SpacingName | undefined) => name && theme.dimension.spacing[name].value;
