import { QvImageView } from '@qv/core';
import type { ImageStyle, StyleProp } from 'react-native';
import { useGetContentResourceUrl } from '../service/addresses';
import type { ContentImage, PictureSet } from '../service/records';

/** Editors can't publish a set without a picture; a module that meets one shows nothing. */
export function getPicture({ original, landscape }: PictureSet): ContentImage {
  const image = original ?? landscape?.big;
  if (!image) throw new Error('A set of pictures is empty');
  return image;
}

/** A picture as wide as its place, in its own proportions. */
export function PictureView({ pictures, style }: { pictures: PictureSet; style?: StyleProp<ImageStyle> }) {
  const { url, width, height } = getPicture(pictures);
  return (
    <QvImageView
      uri={useGetContentResourceUrl(url)}
      style={[{ width: '100%', aspectRatio: width / height }, style]}
      accessible={!!pictures.alt}
      accessibilityLabel={pictures.alt}
    />
  );
}
