/*
 * Loads an article by its wob, makes a view model of it and draws that as a row, with the picture
 * on the left and the texts on the right. The same press goes to the surface around the row and to
 * the button around the title, so both act alike. A press that the caller hands in replaces the
 * one of the view model.
 */
import { Pressable, theme, useLacksRoomFor } from '@qv/design-system';
import type { ShoppingListCheckableTileProps } from '@qv/integration';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTileByWob } from '../../data/tile-loaders';
import { ProductTitleView } from '../facts/product-title-view';
import { ProductPicture } from '../picture/product-picture';
import { TouchSurface } from '../press/touch-surface';
import { getProductTileViewModel, type ProductTileViewModel } from '../tile-view-model';

/**
 * Both members are taken out and declared anew: the hint has to be able to stay away, and bottom
 * takes any node of the caller's.
 */
interface ShoppingListCheckableTileViewProps extends Omit<ProductTileViewModel, 'bottom' | 'accessibilityHint'> {
  accessibilityHint?: string;
  bottom?: ReactNode;
}

/** A compact row to tick off in the store. */
export function ShoppingListCheckableTileView({
  imageUrls,
  onPress,
  accessibilityLabel,
  accessibilityHint,
  bottom,
  ...tile
}: ShoppingListCheckableTileViewProps) {
  // In a narrow place the picture gives way to the texts: its share falls from 1.5 of 4.5, a
  // third, to 0.8 of 3.8, about a fifth.
  const isNarrow = useLacksRoomFor('twoColumns');
  return (
    <TouchSurface onPress={onPress} style={styles.row}>
      <View style={[styles.image, isNarrow && styles.smallerImage]}>
        <ProductPicture uri={imageUrls?.[0]} style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <Pressable accessibilityRole="button" {...{ accessibilityLabel, accessibilityHint, onPress }}>
          <ProductTitleView {...tile} />
        </Pressable>
        {bottom}
      </View>
    </TouchSurface>
  );
}

export function ShoppingListCheckableTileByWob({ wob, bottom, context, onPress }: ShoppingListCheckableTileProps) {
  const { tile } = useTileByWob(wob);
  // The caller's press stays out of this call, so the model brings its own press and hint as the
  // default.
  const viewModel = getProductTileViewModel({ tile, context });
  // The hint promises the product's page.
  const ownPress = onPress && { onPress, accessibilityHint: undefined };
  // The order of the spreads matters: ownPress comes later and wins, and its undefined hint wipes
  // out the model's. Without a press of the caller's it adds nothing.
  return viewModel && <ShoppingListCheckableTileView {...viewModel} {...ownPress} bottom={bottom} />;
}

const { xs, s } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: s.value },
  image: { flex: 1.5, height: 120, alignItems: 'center', justifyContent: 'center' },
  smallerImage: { flex: 0.8 },
  picture: { width: '100%', height: 96 },
  texts: { flex: 3, gap: xs.value, paddingVertical: s.value, paddingRight: s.value },
});
