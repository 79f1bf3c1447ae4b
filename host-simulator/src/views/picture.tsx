import type { ComponentProps } from 'react';
import { Image } from 'react-native';
import { useLoadEvents } from './image-loader';

/** Tests need to know that a picture is there, not what it shows. */
export function Picture({ uri, ...view }: { uri: string } & Omit<ComponentProps<typeof Image>, 'source'>) {
  useLoadEvents(uri, view);
  return <Image {...view} source={{ uri }} />;
}
