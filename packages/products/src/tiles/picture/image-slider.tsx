/*
 * Shows a product's pictures as pages of a horizontal ScrollView and marks the current one among
 * the dots. Scrolling sets the page, which only the dots read; lifting the finger after a drag
 * reports the slider as used.
 */
import { TrackingApi } from '@qv/core';
import { theme } from '@qv/design-system';
import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { TileImage } from './tile-image';

interface ImageSliderProps {
  gtin: number;
  /**
   * Each address serves as the key of its picture and of its dot, so none may occur twice.
   */
  imageUrls: readonly string[];
  width: number;
  height?: number;
  onPress: () => void;
  accessibilityLabel?: string;
}

/** All pictures of a product, to swipe through, with a dot for each. */
export function ImageSlider({ gtin, imageUrls, width, height = 170, onPress, accessibilityLabel }: ImageSliderProps) {
  const [page, setPage] = useState(0);
  // A ref, as reporting has nothing to redraw. It lasts as long as the slider is mounted, so a
  // slider that is mounted anew reports again.
  const isReported = useRef(false);
  // The nearest page wins: with pages 160 wide, an offset of 230 gives 1.44 and so page 1, the
  // second dot. The width from the props steps in for a measured width of 0, which would make the
  // division useless.
  const scroll = ({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPage(Math.round(contentOffset.x / (layoutMeasurement.width || width)));
  const reportFirstDrag = () => {
    if (isReported.current) return;
    isReported.current = true;
    TrackingApi.trackUserAction({
      type: 'ProductTileImageSliderScrolled',
      gtin: String(gtin),
      useForPersonalization: true,
    });
  };
  return (
    <View style={{ width, height }}>
      <ScrollView
        horizontal
        scrollsToTop={false}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={scroll}
        onScrollEndDrag={reportFirstDrag}
      >
        {imageUrls.map(imageUrl => (
          <TileImage key={imageUrl} {...{ imageUrl, onPress, width, accessibilityLabel }} />
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {imageUrls.map((imageUrl, index) => (
          <View key={imageUrl} testID="page-dot" style={[styles.dot, index === page && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 4,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 3, backgroundColor: theme.palette.color10.hex },
  current: { backgroundColor: theme.palette.color2.hex },
});
