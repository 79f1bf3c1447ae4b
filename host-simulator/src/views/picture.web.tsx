import { useMemo } from 'react';
import { type ImageProps, View } from 'react-native';
import { picture } from '../pictures';

/** Draws the picture in place, since a picture of its own can't use the page's fonts. */
export function Picture({ uri, style, accessible = true, accessibilityLabel, testID }: { uri: string } & Omit<ImageProps, 'source'>) {
  const svg = useMemo(() => picture(uri) ?? '', [uri]);
  return (
    <View style={style as ImageProps['style'] & object} testID={testID} accessibilityRole={accessible && accessibilityLabel ? 'image' : undefined} accessibilityLabel={accessible ? accessibilityLabel : undefined}>
      {/* biome-ignore lint/security/noDangerouslySetInnerHtml: the simulator's own drawings */}
      <div className="picture" aria-hidden dangerouslySetInnerHTML={{ __html: svg }} />
    </View>
  );
}
