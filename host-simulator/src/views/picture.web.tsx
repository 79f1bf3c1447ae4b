import { useMemo } from 'react';
import { type ImageProps, View } from 'react-native';
import { picture } from '../pictures';

/** Draws the picture in place, since a picture of its own can't use the page's fonts. */
export function Picture({
  uri,
  style,
  accessible = true,
  accessibilityLabel,
  resizeMode,
  testID,
}: { uri: string } & Omit<ImageProps, 'source'>) {
  const svg = useMemo(() => {
    const drawing = picture(uri) ?? '';
    return resizeMode === 'cover' ? drawing.replace('<svg ', '<svg preserveAspectRatio="xMidYMid slice" ') : drawing;
  }, [uri, resizeMode]);
  return (
    <View
      style={style as ImageProps['style'] & object}
      testID={testID}
      accessibilityRole={accessible && accessibilityLabel ? 'image' : undefined}
      accessibilityLabel={accessible ? accessibilityLabel : undefined}
    >
      {/* biome-ignore lint/security/noDangerouslySetInnerHtml: the simulator's own drawings */}
      <div className="picture" aria-hidden dangerouslySetInnerHTML={{ __html: svg }} />
    </View>
  );
}
