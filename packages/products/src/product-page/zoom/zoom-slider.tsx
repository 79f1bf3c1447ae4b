import { useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import type { ProductImage } from '../../data/detail-page-product';
import type { Size } from './geometry';
import { useZoom, type ZoomOptions } from './use-zoom';

interface ZoomSliderProps extends Pick<ZoomOptions, 'currentIndex' | 'onChange' | 'onClose'> {
  medias: readonly ProductImage[];
}

const pagingActions = [{ name: 'increment' }, { name: 'decrement' }];

function ZoomPages({ medias, size, ...options }: ZoomSliderProps & { size: Size }) {
  const { index, pages, translateX, panHandlers, turnPage } = useZoom({ ...options, size, count: medias.length });
  return (
    <View
      {...panHandlers}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={medias[index]?.alt}
      accessibilityValue={{ text: `${index + 1}/${medias.length}` }}
      accessibilityActions={pagingActions}
      onAccessibilityAction={({ nativeEvent }) => turnPage(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={styles.glass}
    >
      <Animated.View style={[size, { transform: [{ translateX }] }]}>
        {pages.map(({ place, scale, x, y, setPictureSize }) => {
          const media = medias[place];
          // The neighbours load ahead; the rest would only take memory.
          if (!media || Math.abs(place - index) > 1) return null;
          return (
            <View key={place} style={[styles.page, size, { left: place * size.width }]}>
              <Animated.View style={[size, { transform: [{ translateX: x }, { translateY: y }, { scale }] }]}>
                <Image
                  source={{ uri: media.zoomSrc ?? media.src }}
                  resizeMode="contain"
                  // Android would keep only as many pixels as the unzoomed page has.
                  resizeMethod="scale"
                  onLoad={({ nativeEvent }) => setPictureSize(nativeEvent.source)}
                  style={size}
                />
              </Animated.View>
            </View>
          );
        })}
      </Animated.View>
    </View>
  );
}

/** The pictures at full size, to pinch, page through and swipe away. */
export function ZoomSlider(props: ZoomSliderProps) {
  const [size, setSize] = useState<Size>();
  return (
    <View
      testID="zoom"
      style={styles.viewer}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {size && <ZoomPages {...props} size={size} />}
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, overflow: 'hidden' },
  // Every touch lands on this one view, which doesn't move: so a finger's place within it is known.
  glass: { ...StyleSheet.absoluteFill, pointerEvents: 'box-only' },
  page: { position: 'absolute', overflow: 'hidden' },
});
