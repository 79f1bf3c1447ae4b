import { QvImageView } from '@qv/core';
import { PixelRatio, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useGetContentResourceUrl } from '../service/addresses';
import type { ContentImage, ContentModuleNode } from '../service/records';

/** The same picture for screens of different density. */
export interface BannerPictures {
  mobile: Partial<Record<`pixelRatio${number}x`, ContentImage>>;
}

/** Banner pictures are laid out at this size, whichever of them was chosen. */
export const BANNER_IMAGE_1_X_DIMENSIONS = { width: 600, height: 320 };

/** The smallest picture that is still sharp in a banner of this width. */
export function getImageDimensions({ mobile }: BannerPictures, width: number) {
  const density = Math.min(Math.round(PixelRatio.get()), 4);
  return (
    mobile[`pixelRatio${Math.round((width * density) / BANNER_IMAGE_1_X_DIMENSIONS.width)}x`] ?? mobile.pixelRatio4x
  );
}

/** Hangs a picture into the top right corner of its frame, which cuts off the rest. */
export function CornerPicture({ url, width, height }: Partial<ContentImage>) {
  return <QvImageView uri={useGetContentResourceUrl(url)} style={[styles.corner, { width, height }]} />;
}

/** The picture of a banner without its words. */
export function BannerPicture({ item }: { item: ContentModuleNode<BannerPictures> }) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.frame}>
      <CornerPicture url={getImageDimensions(item.data, width)?.url} {...BANNER_IMAGE_1_X_DIMENSIONS} />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0 },
  frame: { height: 160, overflow: 'hidden' },
});
