/*
 * Draws a rounded card around its children, on a plain colour or an image, and makes it a button
 * only if it is given `onPress`. The outer view takes the caller's style and `testID`, the
 * pressable inside it carries colour and shadow, and the innermost box holds padding and content.
 */
import type { ReactNode } from 'react';
import {
  ImageBackground,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Pressable, type PressableProps } from '../pressable/pressable';
import { cardShadow } from '../theme/looks';
import { theme } from '../theme/theme';

export interface CardProps extends Pick<PressableProps, 'accessibilityLabel' | 'onPress' | 'testID'> {
  children?: ReactNode;
  backgroundColor?: string;
  /**
   * Covers `backgroundColor`, which stays behind it and shows through where the image is
   * transparent.
   */
  backgroundImage?: ImageSourcePropType;
  noPadding?: boolean;
  /** The box around the card: margins, width. */
  style?: StyleProp<ViewStyle>;
}

export function Card({
  children,
  backgroundColor = theme.palette.color5.hex,
  onPress,
  accessibilityLabel,
  backgroundImage,
  noPadding,
  testID,
  style,
}: CardProps) {
  // `edgeToEdge` must come second to override the padding of `content`. The image and the plain
  // view share this style, so children are laid out alike in both.
  const contentStyle = [styles.content, noPadding && styles.edgeToEdge];
  return (
    <View testID={testID} style={style}>
      <Pressable
        // A card that leads nowhere is no button: a screen reader then stops at what is in it.
        {...(onPress ? { accessibilityRole: 'button' } : { accessible: false, disableRipple: true })}
        accessibilityLabel={accessibilityLabel}
        borderRadius={theme.radius.s.value}
        containerStyle={[styles.surface, { backgroundColor }]}
        onPress={onPress}
        style={styles.fill}
      >
        {backgroundImage ? (
          <ImageBackground source={backgroundImage} style={contentStyle}>
            {children}
          </ImageBackground>
        ) : (
          <View style={contentStyle}>{children}</View>
        )}
      </Pressable>
    </View>
  );
}

/**
 * Clipping is set on `content` and not on `surface`: it cuts images to the rounded corners,
 * whereas on iOS the same setting on `surface` would cut off its shadow too.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  surface: {
    flex: 1,
    borderRadius: theme.radius.s.value,
    ...cardShadow,
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: theme.radius.s.value,
    padding: theme.dimension.spacing.boxPadding.value,
  },
  edgeToEdge: { padding: 0 },
});
