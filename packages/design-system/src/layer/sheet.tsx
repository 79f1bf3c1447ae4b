/*
 * Draws what a layer shows: a dimmed surface that fades with `backdrop`, and over it the content
 * with a cross. Pressing the surface, pressing the cross and the escape gesture of a screen reader
 * all call `close`; the sheet holds no state and hides nothing by itself. `styles` reaches each
 * part through `layerStyle`, next to the sizes worked out here.
 */
import type { ReactNode } from 'react';
import { Animated, Pressable as PlainPressable, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CrossIcon } from '../icons/glyphs';
import { Pressable } from '../pressable/pressable';
import { getTranslation } from '../texts/translations';
import { theme } from '../theme/theme';
import { BELOW_EDGE, type LayerStyles, layerStyle } from './layer-styles';

export interface SheetProps {
  children?: ReactNode;
  /** As high as its content instead of the whole window. */
  isDynamicHeight?: boolean;
  closeIconColor?: string;
  styles?: LayerStyles;
  /** 0 transparent, 1 dimmed. */
  backdrop: Animated.Value;
  /** 0 one window height below its place, 1 in place. */
  slide: Animated.Value;
  /**
   * Can be called several times in a row, as neither the surface nor the cross has a pause; the
   * owner must bear that.
   */
  close: () => void;
}

export function Sheet({
  children,
  isDynamicHeight,
  closeIconColor = theme.palette.color2.hex,
  styles = {},
  backdrop,
  slide,
  close,
}: SheetProps) {
  const { height: windowHeight } = useWindowDimensions();
  // Needs a `SafeAreaProvider` above; in a `Layer` it is the one inside the modal window, not that
  // of the screen behind.
  const insets = useSafeAreaInsets();
  // Goes to both the content and the box within it, because a height in percent needs a parent of
  // known height.
  const height = isDynamicHeight ? undefined : ({ height: '100%' } as const);
  // In a window 800 high, `slide` at 0 moves the sheet down by 800, at 0.25 by 600 and at 1 not at
  // all. At full height `rise` is no style, and the sheet isn't moved here.
  const rise = isDynamicHeight && {
    transform: [{ translateY: slide.interpolate({ inputRange: [0, 1], outputRange: [windowHeight, 0] }) }],
  };
  // `Math.max` keeps the padding at 0 where the top inset is smaller than `BELOW_EDGE`, since a
  // padding can't be negative.
  return (
    <View style={layerStyle('container', styles, { paddingTop: Math.max(0, insets.top - BELOW_EDGE) })}>
      <Animated.View style={[layerStyle('fadingContainer', styles), { opacity: backdrop }]}>
        {/* Not for screen readers, which have the cross and a gesture of their own. */}
        <PlainPressable
          aria-hidden
          tabIndex={-1}
          testID="design-system-layer-backdrop"
          onPress={close}
          style={layerStyle('touchableStyle', styles)}
        />
      </Animated.View>
      <Animated.View
        accessibilityViewIsModal
        onAccessibilityEscape={close}
        style={[layerStyle('layerContent', styles, height), rise]}
      >
        <View style={layerStyle('innerContainer', styles, height, { paddingBottom: BELOW_EDGE + insets.bottom })}>
          {children}
          <View style={layerStyle('cancelButton', styles)}>
            <Pressable
              accessible
              accessibilityRole="button"
              accessibilityLabel={getTranslation('ds.layer.closeButton')}
              onPress={close}
            >
              <View
                testID="design-system-layer-close-button"
                style={[layerStyle('innerScreenHeaderItem', styles), layerStyle('innerCancelButton', styles)]}
              >
                <CrossIcon width={22} height={22} color={closeIconColor} />
              </View>
            </Pressable>
          </View>
        </View>
      </Animated.View>
    </View>
  );
}
