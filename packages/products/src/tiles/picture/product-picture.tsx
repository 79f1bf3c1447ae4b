import { QvImageView } from '@qv/core';
import { ProductsIcon, theme } from '@qv/design-system';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

interface ProductPictureProps {
  uri?: string;
  style?: StyleProp<ImageStyle>;
}

/** The product, or a sign in its place. Its name stands beside it, so that a screen reader can pass it over. */
export function ProductPicture({ uri, style }: ProductPictureProps) {
  if (uri) return <QvImageView uri={uri} accessible={false} resizeMode="contain" style={style} />;
  return (
    <View style={styles.placeholder}>
      <ProductsIcon width="70%" height={50} color={theme.palette.color10.hex} />
    </View>
  );
}

const styles = StyleSheet.create({ placeholder: { width: '100%', alignItems: 'center' } });
