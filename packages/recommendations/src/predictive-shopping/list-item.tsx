/*
 * Draws one predicted product as a tile that can be swiped away, with a tinted ground and a pill
 * when the product is flagged as inspiration. The tile component comes from the integration
 * package. A row is drawn again only when its item or one of its two callbacks changes, so the
 * list has to pass callbacks that keep their identity.
 */
import { SwipeToDelete } from '@qv/core';
import { theme } from '@qv/design-system';
import { getPredictiveShoppingTile } from '@qv/integration';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { createComparator } from '../recommendation/create-comparator';
import type { RecommendationItem } from '../recommendation/recommendation';
import { getTileKey, toTileContext } from '../recommendation/tracking';
import type { Ignore } from '../rows/use-removable-row';
import { HighlightingPill } from './highlighting-pill';
import { usePredictiveShoppingListItemModel } from './list-item-model';

interface ListItemProps {
  /**
   * The list hands over its whole row info, of which only `item` is read.
   */
  productWithRecoData: { item: RecommendationItem };
  onPress: (item: RecommendationItem) => void;
  onIgnore: Ignore;
}

/**
 * HighlightingPill splits this into the text and the mark, and draws the mark as a heart icon.
 */
const INSPIRATION = 'Inspiration für Dich :heart:';

const InspirationPill = () => (
  <HighlightingPill textColor="color2" backgroundColor="#EAE1FB">
    {INSPIRATION}
  </HighlightingPill>
);

export const PredictiveShoppingListItemView = memo(
  function PredictiveShoppingListItemView({ productWithRecoData: { item }, onPress, onIgnore }: ListItemProps) {
    // Stays above the early return below, since hooks must run in the same order at each drawing.
    const { swipeableProductProps } = usePredictiveShoppingListItemModel({ product: item, onIgnore });
    const Tile = getPredictiveShoppingTile();
    if (!Tile) return null;
    return (
      <SwipeToDelete {...swipeableProductProps}>
        <View style={item.showInspireHighlighting ? styles.highlighted : styles.plain}>
          <Tile
            key={getTileKey(item)}
            wob={Number(item.wob)}
            onPress={() => onPress(item)}
            context={toTileContext(item)}
            top={item.showInspireHighlighting ? <InspirationPill /> : undefined}
          />
        </View>
      </SwipeToDelete>
    );
  },
  // The list wraps the item anew at every drawing.
  createComparator<ListItemProps>(row => [row.productWithRecoData.item, row.onPress, row.onIgnore]),
);

const styles = StyleSheet.create({
  plain: { backgroundColor: theme.palette.background.hex },
  highlighted: { backgroundColor: '#fbf7fd' },
});
