/*
 * Stands in for React Native's Image: web addresses are drawn by `Picture`, the rest by the
 * browser's version, and the static functions answer from `ImageLoader`.
 */
import type { ImageProps, ImageURISource } from 'react-native';
import { StyleSheet, Image as WebImage } from 'react-native-web';
import { ImageLoader } from '../views/image-loader';
import { Picture } from '../views/picture';

/** Draws the sample picture that an address stands for; pictures that come with the app stay the browser's. */
export function Image({ source, ...image }: ImageProps) {
  // A bundled picture's number or a list of sources has no `uri`, so unless `src` is set it falls
  // through to the browser's image.
  const { uri = image.src, width, height } = (source ?? {}) as ImageURISource;
  if (!uri?.startsWith('http')) return <WebImage {...image} source={source} />;
  const style = [{ width, height, overflow: 'hidden', resizeMode: 'cover' } as const, image.style];
  return <Picture {...image} uri={uri} style={StyleSheet.flatten(style)} />;
}

Image.prefetch = ImageLoader.prefetchImage;
Image.queryCache = ImageLoader.queryCache;
// Serves both ways of calling: without a callback it returns a promise of the size, with one it
// reports there and returns nothing.
Image.getSize = (uri: string, success?: (width: number, height: number) => void, failure = console.warn) => {
  const size = ImageLoader.getSize(uri);
  if (!success) return size.then(([width, height]) => ({ width, height }));
  size.then(([width, height]) => success(width, height), failure);
};
