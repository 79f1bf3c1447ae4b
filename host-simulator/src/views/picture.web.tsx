/*
 * Puts a sample picture's SVG markup straight into the page, inside a `View` that carries the
 * layout and the accessibility properties. Loading is reported through the same hook as in the
 * plain variant.
 */
import { type Ref, useMemo } from 'react';
import { type ImageProps, StyleSheet, View } from 'react-native';
import { picture } from '../pictures';
import { useLoadEvents } from './image-loader';

const fits: Record<string, string> = { cover: 'xMidYMid slice', stretch: 'none' };

/** Draws the picture in place, since a picture of its own can't use the page's fonts. */
export function Picture({ uri, ref, ...image }: { uri: string; ref?: Ref<View> } & Omit<ImageProps, 'source'>) {
  const { accessible = true, accessibilityLabel = image.alt, testID, onLayout } = image;
  // `resizeMode` is split off because it belongs to images, not to a `View`.
  const { resizeMode, ...style } = StyleSheet.flatten(image.style) ?? {};
  // The property wins over the style; other modes, or none, show the whole picture centred.
  const fit = fits[image.resizeMode ?? resizeMode ?? ''] ?? 'xMidYMid';
  // Only the first `<svg ` is changed, so nested drawings keep their own fit.
  const drawing = useMemo(
    () => ({ __html: picture(uri)?.replace('<svg ', `<svg preserveAspectRatio="${fit}" `) ?? '' }),
    [uri, fit],
  );
  useLoadEvents(uri, image);
  return (
    <View
      {...{ ref, style, testID, onLayout }}
      accessibilityRole={accessible && accessibilityLabel ? 'image' : undefined}
      accessibilityLabel={accessible ? accessibilityLabel : undefined}
    >
      {/* biome-ignore lint/security/noDangerouslySetInnerHtml: the simulator's own drawings */}
      <div className="picture" aria-hidden dangerouslySetInnerHTML={drawing} />
    </View>
  );
}
