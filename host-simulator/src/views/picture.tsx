import type { ComponentProps } from 'react';
import { Image } from 'react-native';

/** Tests need to know that a picture is there, not what it shows. */
export function Picture({ uri, ...view }: { uri: string } & Omit<ComponentProps<typeof Image>, 'source'>) {
  return <Image {...view} source={{ uri }} />;
}
