/*
 * Draws one picture centred in the given width, or an icon when there is no address, and makes it
 * pressable. While a screen reader runs, ConditionalPressable draws a plain View that drops the
 * role, the label and onPress, so the picture is no stop of its own.
 */
import { QvImageView } from '@qv/core';
import { ProductsIcon, theme, useScreenReaderEnabled } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { ConditionalPressable } from '../press/conditional-pressable';

interface TileImageProps {
  imageUrl?: string;
  onPress: () => void;
  width: number;
  accessibilityLabel?: string;
}

/** A picture of a grid tile. */
export function TileImage({ imageUrl, onPress, width, accessibilityLabel }: TileImageProps) {
  const isScreenReaderEnabled = useScreenReaderEnabled();
  return (
    <ConditionalPressable
      renderPressable={!isScreenReaderEnabled}
      role="img"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.image, { width }]}
    >
      {imageUrl ? (
        <QvImageView uri={imageUrl} accessible={false} resizeMode="contain" style={styles.picture} />
      ) : (
        <ProductsIcon width="60%" height="60%" color={theme.palette.color10.hex} />
      )}
    </ConditionalPressable>
  );
}

/**
 * The height comes from the parent, which therefore needs one; maxWidth holds back a width that is
 * larger than the parent.
 */
const styles = StyleSheet.create({
  image: {
    height: '100%',
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: theme.dimension.spacing.spacingNext.m.value,
  },
  picture: { flex: 1, width: '100%' },
});
