import { useEffect, useEffectEvent } from 'react';
import type { ImageErrorEvent, ImageLoadEvent, ImageProps } from 'react-native';
import { picture } from '../pictures';

const cached = new Set<string>();
export const forgetPictures = () => cached.clear();

/** Only the sample pictures load: no other address is ever asked. */
function load(uri: string) {
  const [, width, height] = picture(uri)?.match(/ width="([\d.]+)" height="([\d.]+)"/) ?? [];
  if (!width) return undefined;
  cached.add(uri);
  return { uri, width: Number(width), height: Number(height) };
}

async function loadOrFail(uri: string) {
  const source = load(uri);
  if (!source) throw new Error(`No picture at ${uri}`);
  return source;
}

/** The phone's own module behind `Image.getSize`, `Image.prefetch` and `Image.queryCache`. */
export const ImageLoader = {
  getSize: (uri: string) => loadOrFail(uri).then(({ width, height }) => [width, height] as const),
  prefetchImage: (uri: string) => loadOrFail(uri).then(() => true),
  queryCache: async (uris: string[]) =>
    Object.fromEntries(uris.filter(uri => cached.has(uri)).map(uri => [uri, 'disk/memory'])),
};

/** Tells the holder of a picture how its loading went. */
export function useLoadEvents(uri: string, { onLoadStart, onLoad, onError, onLoadEnd }: Omit<ImageProps, 'source'>) {
  const report = useEffectEvent((address: string) => {
    onLoadStart?.();
    const source = load(address);
    if (source) onLoad?.({ nativeEvent: { source } } as ImageLoadEvent);
    else onError?.({ nativeEvent: { error: `No picture at ${address}` } } as ImageErrorEvent);
    onLoadEnd?.();
  });
  useEffect(() => report(uri), [uri]);
}
