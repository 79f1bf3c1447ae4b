/*
 * Shows the picture of one article with a spinner until it has loaded, and an icon instead when
 * loading fails or there is no image component.
 */
import { ProductsIcon, theme } from '@qv/design-system';
import { getImage } from '@qv/integration';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

function useTeaserImageModel() {
  // The state isn't tied to the wob: an instance that gets another wob keeps its old state. The
  // product grid avoids this with keys that change along with its list.
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  return {
    onLoadImage: () => setState('loaded'),
    onLoadError: () => setState('failed'),
    isSpinnerVisible: state === 'loading',
    isPlaceholderVisible: state === 'failed',
  };
}

const ProductPlaceholder = () => (
  <ProductsIcon testID="product-placeholder" size={32} color={theme.palette.color10.hex} />
);

export function TeaserImageView({ wob }: { wob: number }) {
  const { onLoadImage, onLoadError, isSpinnerVisible, isPlaceholderVisible } = useTeaserImageModel();
  const Image = getImage();
  // A failure takes the image away, so there is no second try until the component is mounted anew.
  if (!Image || isPlaceholderVisible) return <ProductPlaceholder />;
  return (
    <>
      <Image wob={wob} resizeMode="contain" onLoad={onLoadImage} onError={onLoadError} style={styles.image} />
      {isSpinnerVisible && <ActivityIndicator testID="ps-image-spinner" color={theme.palette.color2.hex} />}
    </>
  );
}

const styles = StyleSheet.create({
  image: { position: 'absolute', width: '100%', height: '100%' },
});
