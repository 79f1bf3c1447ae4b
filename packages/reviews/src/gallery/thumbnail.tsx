/*
 * Draws one pressable picture of the thumbnail bar over a skeleton. Its scale hangs on the shared
 * scroll offset, so scrolling changes its size without drawing the component again. Presses and
 * the measured width go back to the bar through callbacks.
 */
import { Pressable, Skeleton, theme } from '@qv/design-system';
import { memo } from 'react';
import { Animated, Image, StyleSheet } from 'react-native';
import type { GalleryPhoto } from '../review/review';
import { THUMBNAIL_BAR_HEIGHT } from '../review/room';

interface ThumbnailProps {
  item: GalleryPhoto;
  index: number;
  scrollX: Animated.Value;
  width: number;
  height: number;
  /**
   * Takes the index, so that one function serves all thumbnails and `memo` can compare it as
   * equal.
   */
  onPressThumbnail: (index: number) => void;
  /**
   * Gets whole pixels; a measured width that rounds to 0 is replaced by `width`.
   */
  setThumbnailWidth: (width: number) => void;
}

/** At its full size in the middle of the bar, smaller beside it. */
export const Thumbnail = memo(function Thumbnail({
  item,
  index,
  scrollX,
  width,
  height,
  onPressThumbnail,
  setThumbnailWidth,
}: ThumbnailProps) {
  // For index 3 at width 44 the range is 88, 132, 176: full size at 132, 0.9 at 110. Without the
  // clamp, thumbnails further away would go on shrinking below 0.8.
  const scale = scrollX.interpolate({
    inputRange: [(index - 1) * width, index * width, (index + 1) * width],
    outputRange: [0.8, 1, 0.8],
    extrapolate: 'clamp',
  });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Bild ${index + 1}`}
      onPress={() => onPressThumbnail(index)}
      // Cells of one width differ by a pixel on Android, and a hidden one has none.
      onLayout={({ nativeEvent }) => setThumbnailWidth(Math.round(nativeEvent.layout.width) || width)}
      style={[styles.cell, { width }]}
    >
      <Animated.View style={[styles.picture, { width, height, transform: [{ scale }] }]}>
        <Skeleton width="100%" height="95%" />
        <Image
          source={{ uri: item.thumbnailSrc }}
          resizeMode="cover"
          resizeMethod="resize"
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  cell: { height: THUMBNAIL_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  picture: { justifyContent: 'center', borderRadius: theme.radius.s.value, overflow: 'hidden' },
});
