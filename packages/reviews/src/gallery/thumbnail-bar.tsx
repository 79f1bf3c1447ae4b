/*
 * Draws the thumbnails as one slider of a synced pair, at the bottom edge of its parent. A press
 * first takes the lead and then asks for the thumbnail's offset, which is to come back as
 * `xPosition` and make the slider scroll. The slider's own offset runs through `scrollX` to the
 * thumbnails, which scale by it. In return they report their laid-out width, from which the item
 * width, the stops and the side padding follow.
 */
import { theme, useLatest } from '@qv/design-system';
import { useCallback, useMemo, useState } from 'react';
import { Animated, type ListRenderItem, StyleSheet, useWindowDimensions } from 'react-native';
import type { GalleryPhoto } from '../review/review';
import { THUMBNAIL_BAR_HEIGHT } from '../review/room';
import { type SliderPair, SyncedGallery, THUMBNAIL_BAR } from './synced-gallery';
import { Thumbnail } from './thumbnail';

const WIDTH = 44;
const HEIGHT = 60;
/** The offset 0 would ask for nothing. */
const FIRST_THUMBNAIL = -0.001;

interface ThumbnailBarProps extends SliderPair<GalleryPhoto> {
  /** How far the bar is moved down. */
  shift: Animated.Value;
  /** The offset that the last press asked for. */
  xPosition: number;
  onRequestOffset: (offset: number) => void;
  endIsReached: () => void;
}

export function ThumbnailBar({ shift, onRequestOffset, ...slider }: ThumbnailBarProps) {
  const { width: windowWidth } = useWindowDimensions();
  // The nominal width holds until a thumbnail has been laid out and reports its own.
  const [thumbnailWidth, setThumbnailWidth] = useState(WIDTH);
  const [scrollX] = useState(() => new Animated.Value(0));

  // Read at the time of the press, so `onPressThumbnail` stays the same function while the width
  // changes, and the memoised thumbnails need no redraw for it.
  const showPhoto = useLatest((index: number) => {
    // A screen reader presses without a touch.
    slider.onSetActiveGallery(THUMBNAIL_BAR);
    // At a width of 44, index 3 asks for 132; index 0 gives 0, which is falsy and becomes -0.001.
    onRequestOffset(index * thumbnailWidth || FIRST_THUMBNAIL);
  });
  const onPressThumbnail = useCallback((index: number) => showPhoto.current(index), [showPhoto]);
  const renderItem = useCallback<ListRenderItem<GalleryPhoto>>(
    ({ item, index }) => (
      <Thumbnail {...{ item, index, scrollX, onPressThumbnail, setThumbnailWidth }} width={WIDTH} height={HEIGHT} />
    ),
    [scrollX, onPressThumbnail],
  );
  // Android cuts a `snapToInterval` to whole pixels, which adds up from thumbnail to thumbnail.
  const stops = useMemo(() => slider.data.map((_, index) => index * thumbnailWidth), [slider.data, thumbnailWidth]);

  // In a window of 390 the padding is (390 - 44) / 2 = 173, so at offset 0 the first thumbnail
  // stands in the middle, and at `index * thumbnailWidth` the one with that index.
  return (
    <Animated.View style={[styles.bar, { transform: [{ translateY: shift }] }]}>
      <SyncedGallery
        {...slider}
        testID="thumbnails"
        galleryId={THUMBNAIL_BAR}
        renderItem={renderItem}
        itemWidth={thumbnailWidth}
        contentContainerStyle={{ paddingHorizontal: (windowWidth - thumbnailWidth) / 2 }}
        snapToOffsets={stops}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollX={scrollX}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: THUMBNAIL_BAR_HEIGHT,
    backgroundColor: theme.palette.background.hex,
  },
});
