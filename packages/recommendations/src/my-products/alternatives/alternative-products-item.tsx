/*
 * Shows one product as a picture that works like a radio button, with its name read out by screen
 * readers. The parent owns the selection: it passes active in and hears of a press through
 * onPress.
 */
import { useLoad } from '@qv/core';
import { Pressable, theme } from '@qv/design-system';
import { getImage, getShoppingListShareableProducts } from '@qv/integration';
import { StyleSheet, View } from 'react-native';

interface AlternativeProductsItemProps {
  wob: number;
  active: boolean;
  onPress: () => void;
}

/** A picture alone tells a screen reader nothing. */
function useProductName(wob: number) {
  // Until the product is found there is no label; a missing brand or title is left out without a
  // stray space.
  const [product] = useLoad(() => getShoppingListShareableProducts([wob]), [wob]).data ?? [];
  return product && [product.brandName, product.title].filter(Boolean).join(' ');
}

export function AlternativeProductsItem({ wob, active, onPress }: AlternativeProductsItemProps) {
  const Image = getImage();
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={useProductName(wob)}
      aria-checked={active}
      onPress={onPress}
      style={[styles.item, active && styles.active]}
    >
      <View style={styles.picture}>{Image && <Image wob={wob} resizeMode="contain" style={styles.picture} />}</View>
    </Pressable>
  );
}

const { color2, color4 } = theme.palette;
/**
 * Both states have the 3-point border, so selecting an item moves nothing.
 */
const styles = StyleSheet.create({
  item: { opacity: 0.5, borderBottomWidth: 3, borderColor: color4.hex },
  active: { opacity: 1, borderColor: color2.hex },
  picture: { width: 70, height: 107.7 },
});
