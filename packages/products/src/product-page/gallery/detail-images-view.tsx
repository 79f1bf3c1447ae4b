/*
 * Draws the media list as a swipeable gallery, with badges at the bottom left, the caller's
 * buttons and sharing at the top right, and a zoom layer for images. A tap on an image tracks the
 * zoom and stores its index, which opens the layer; closing clears the index. Paging in the zoom
 * scrolls the gallery along through the slider's handle. Gallery and zoom share one index, which
 * works because images come before videos in the list.
 */
import { QvImageView } from '@qv/core';
import { Layer, Pressable, ProductsIcon, ShareButton, theme } from '@qv/design-system';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductImage } from '../../data/detail-page-product';
import { useT } from '../../texts/translations';
import { ZoomSlider } from '../zoom/zoom-slider';
import { DetailEyecatchersView, type DetailEyecatchersViewProps } from './detail-eyecatchers-view';
import { byImageMedia, type MediaItem, type MediaViewModel } from './media-view-model';
import { Slider, type SliderHandle } from './slider';
import { YouTubeVideo } from './you-tube-video';

function ImageView({ src, alt, onPress }: ProductImage & { onPress: () => void }) {
  const t = useT();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('details.image.zoom.button')}
      accessibilityHint={alt}
      android_ripple={{ borderless: true }}
      throttleDuration={300}
      onPress={onPress}
      style={styles.fill}
    >
      <QvImageView uri={src} accessible accessibilityLabel={alt} resizeMode="contain" style={styles.fill} />
    </Pressable>
  );
}

/**
 * A video's mark is a triangle made of borders: the left one takes the colour, while those above
 * and below have the page's colour and cut it to a point.
 */
function getIndicatorStyle({ type }: MediaItem, _index: number, isActive: boolean) {
  const { hex } = isActive ? palette.color2 : palette.color10;
  return type === 'youtube' ? [styles.triangle, { borderLeftColor: hex }] : [styles.dot, { backgroundColor: hex }];
}

/**
 * Whatever is left after medias, share and topRight goes on to the badges, so a new property that
 * isn't meant for them has to be taken out by name.
 */
interface DetailImagesViewProps extends MediaViewModel, DetailEyecatchersViewProps {
  topRight: ReactNode;
}

/** The product's pictures and videos, with badges in one corner and buttons in the other. */
export function DetailImagesView({ medias, share, topRight, ...badges }: DetailImagesViewProps) {
  // Stays null with fewer than two media, as no slider is drawn then, and the zoom's `onChange`
  // does nothing.
  const slider = useRef<SliderHandle>(null);
  // Undefined means closed. Index 0 is the first image, so the layer tests against undefined and
  // not for a truthy value.
  const [zoomIndex, setZoomIndex] = useState<number>();
  const closeZoom = () => setZoomIndex(undefined);

  function renderMedia(media: MediaItem, index: number) {
    if (media.type === 'youtube') return <YouTubeVideo iframeSrc={media.iframeSrc} />;
    const zoom = () => {
      media.trackZoom();
      setZoomIndex(index);
    };
    return <ImageView src={media.src} alt={media.alt} onPress={zoom} />;
  }

  function renderGallery() {
    const [first, second] = medias;
    if (!first)
      return (
        <View style={[styles.fill, styles.centred]}>
          <ProductsIcon width="50%" height="50%" color={palette.color10.hex} />
        </View>
      );
    // A lone item gets neither paging nor indicators, and its `trackSeen` isn't called.
    if (!second) return renderMedia(first, 0);
    // The index in the key keeps two media with the same address apart.
    return (
      <Slider
        ref={slider}
        items={medias}
        keyExtractor={(media, index) => `${index} ${byImageMedia(media) ? media.src : media.iframeSrc}`}
        renderItem={renderMedia}
        indicatorStyle={getIndicatorStyle}
        onChange={media => media.trackSeen()}
      />
    );
  }

  return (
    <View style={styles.fill}>
      {renderGallery()}
      <View style={[styles.corner, styles.bottomLeft]}>
        <DetailEyecatchersView {...badges} />
      </View>
      <View style={[styles.corner, styles.topRight]}>
        {topRight}
        {share && <ShareButton accessibilityLabel={share.label} title={share.title} message={share.message} />}
      </View>
      <Layer open={zoomIndex !== undefined} onClose={closeZoom}>
        <ZoomSlider
          medias={medias.filter(byImageMedia)}
          currentIndex={zoomIndex ?? 0}
          onChange={index => slider.current?.scrollToIndex(index)}
          onClose={closeZoom}
        />
      </Layer>
    </View>
  );
}

/**
 * Has to stand above the styles, which read it while the module loads. The functions further up
 * read it when they draw, by which time it is set.
 */
const { palette } = theme;
const { s, xs, xxs } = theme.dimension.spacing.spacingNext;

/**
 * With `box-none` a corner lets touches through to the gallery, while the badges and buttons in it
 * still take theirs.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', overflow: 'hidden', alignItems: 'center', pointerEvents: 'box-none' },
  bottomLeft: { left: 0, bottom: 0, gap: xs.value, paddingLeft: s.value },
  topRight: { right: 0, top: 0, paddingRight: xxs.value },
  dot: { width: 10, height: 10, borderRadius: 5 },
  triangle: {
    borderLeftWidth: 10,
    borderTopWidth: 5,
    borderBottomWidth: 5,
    borderTopColor: palette.backgroundPage.hex,
    borderBottomColor: palette.backgroundPage.hex,
  },
});
