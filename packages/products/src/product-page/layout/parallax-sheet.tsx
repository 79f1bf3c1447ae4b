import { theme, useReducedMotion } from '@qv/design-system';
import { type ReactNode, type Ref, useMemo, useState } from 'react';
import { Animated, type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

interface ParallaxSheetProps extends Pick<ScrollViewProps, 'onScroll' | 'contentContainerStyle'> {
  background: ReactNode;
  /** The sections of the sheet: one that grows late doesn't push away those below it that are being read. */
  foreground: ReactNode;
  /** Where the sheet begins. */
  maxHeight: number;
  /** Above and below the background. */
  margin?: number;
  ref?: Ref<ScrollView>;
}

/** A sheet that scrolls up over a background, which follows at half its speed. */
export function ParallaxSheet({
  background,
  foreground,
  maxHeight,
  margin = theme.dimension.spacing.spacingNext.m.value,
  onScroll,
  contentContainerStyle,
  ref,
}: ParallaxSheetProps) {
  const [y] = useState(() => new Animated.Value(0));
  const lag = useReducedMotion() ? 0 : maxHeight / 2;
  const translateY = useMemo(
    () => y.interpolate({ inputRange: [0, maxHeight], outputRange: [0, lag], extrapolate: 'clamp' }),
    [y, maxHeight, lag],
  );
  return (
    <Animated.ScrollView
      ref={ref}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y } } }], {
        useNativeDriver: true,
        listener: onScroll,
      })}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={anySection}
      contentContainerStyle={[styles.content, contentContainerStyle, { paddingTop: maxHeight }]}
      testID="product-page"
    >
      <View style={[styles.sheet, { top: maxHeight }]} />
      {foreground}
      <View style={[styles.background, { height: maxHeight }]}>
        <Animated.View style={{ height: maxHeight - 2 * margin, marginVertical: margin, transform: [{ translateY }] }}>
          {background}
        </Animated.View>
      </View>
    </Animated.ScrollView>
  );
}

// The first child is the sheet itself, which never moves.
const anySection = { minIndexForVisible: 1 };

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  sheet: {
    ...theme.shadow,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: theme.radius.xl.value,
    borderTopRightRadius: theme.radius.xl.value,
    backgroundColor: theme.palette.background.hex,
  },
  background: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
});
