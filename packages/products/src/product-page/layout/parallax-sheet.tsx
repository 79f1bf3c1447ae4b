import { theme, useReducedMotion } from '@qv/design-system';
import { type ReactNode, type Ref, useMemo, useState } from 'react';
import { Animated, type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

interface ParallaxSheetProps extends Pick<ScrollViewProps, 'onScroll'> {
  background: ReactNode;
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
      contentContainerStyle={styles.content}
      testID="product-page"
    >
      <View style={[styles.sheet, { marginTop: maxHeight }]}>{foreground}</View>
      <View style={[styles.background, { height: maxHeight }]}>
        <Animated.View style={{ height: maxHeight - 2 * margin, marginVertical: margin, transform: [{ translateY }] }}>
          {background}
        </Animated.View>
      </View>
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  sheet: {
    ...theme.shadow,
    flexGrow: 1,
    borderTopLeftRadius: theme.radius.xl.value,
    borderTopRightRadius: theme.radius.xl.value,
    backgroundColor: theme.palette.background.hex,
  },
  background: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
});
