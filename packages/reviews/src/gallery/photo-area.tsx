/*
 * Draws the large photos, one to a page, in an area that lies over the top of the gallery and
 * whose height is animated by `share`. Everything about scrolling is passed through to
 * `SyncedGallery`; this part adds the page width and the drawing of a photo, and reports its own
 * height on each layout.
 */
import { theme } from '@qv/design-system';
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { Animated, Dimensions, type ListRenderItem, StyleSheet } from 'react-native';
import type { GalleryPhoto } from '../review/review';
import { SimplePhotoView } from './simple-photo-view';
import { PHOTO_SLIDER, type SliderPair, SyncedGallery } from './synced-gallery';

const MARGIN = theme.dimension.spacing.spacingNext.m.value;

interface PhotoAreaProps extends SliderPair<GalleryPhoto> {
  initialScrollIndex: number;
  /** In tenths of the screen's height. */
  share: Animated.Value;
  onHeight: (height: number) => void;
  onIndexChange: (photoIndex: number) => void;
  /** Stands under the photos. */
  children: ReactNode;
}

export function PhotoArea({ share, onHeight, children, ...slider }: PhotoAreaProps) {
  // Measured once, so pages keep their width while the gallery is open. A window of 390 with
  // margins of 16 gives 358.
  const [width] = useState(() => Dimensions.get('window').width - 2 * MARGIN);
  // A share of 7 becomes '70%' of the parent's height.
  const height = useMemo(() => share.interpolate({ inputRange: [0, 10], outputRange: ['0%', '100%'] }), [share]);
  // Taken out as a plain number, since `slider` is a new object at each drawing and would renew
  // `renderItem` every time.
  const firstImageIndex = slider.initialScrollIndex;
  const renderItem = useCallback<ListRenderItem<GalleryPhoto>>(
    ({ item, index }) => <SimplePhotoView src={item.regularSrc} {...{ width, index, firstImageIndex }} />,
    [width, firstImageIndex],
  );

  return (
    <Animated.View
      testID="photo-area"
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[styles.area, { height }]}
    >
      <SyncedGallery
        {...slider}
        testID="photos"
        galleryId={PHOTO_SLIDER}
        renderItem={renderItem}
        itemWidth={width}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        // A page is as wide as the list, also after the window has changed.
        style={{ width }}
      />
      {children}
    </Animated.View>
  );
}

/**
 * Fixed to the top edge, so a change of height moves only the lower edge.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    padding: MARGIN,
    backgroundColor: theme.palette.background.hex,
  },
});
