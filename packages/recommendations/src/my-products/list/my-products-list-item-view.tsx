/*
 * Draws one row of the product list: a tile that can be swiped away, the arrow below it and the
 * alternatives that slide open. The view model holds the chosen product, which the strip sets and
 * the tile shows. The strip lies outside the swipe area, and is mounted only when shown, so a
 * closed row loads no alternatives.
 */
import { SwipeToDelete } from '@qv/core';
import { theme } from '@qv/design-system';
import { getMyProductsTile } from '@qv/integration';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { createComparator } from '../../recommendation/create-comparator';
import { toTileContext } from '../../recommendation/tracking';
import { SlideDown } from '../../rows/slide-down';
import { AlternativesSliderView } from '../alternatives/alternatives-slider-view';
import { AlternativesToggle } from '../alternatives/alternatives-toggle';
import { type MyProductsListItemProps, useMyProductsListItemViewModel } from './list-item-view-model';

function Row(row: MyProductsListItemProps) {
  const { item } = row;
  const { selectedProduct, setSelectedProduct, isOpen, setIsOpen, onPress, swipeProps } =
    useMyProductsListItemViewModel(row);
  // Without a registered tile the row still draws its arrow.
  const Tile = getMyProductsTile();
  return (
    <View testID={`my-products-row-${item.wob}`}>
      <SwipeToDelete {...swipeProps}>
        <View style={styles.row}>
          {/* Buying an alternative counts for the recommendation that led to it. */}
          {Tile && <Tile wob={Number(selectedProduct.wob)} onPress={onPress} context={toTileContext(item)} />}
          <AlternativesToggle open={isOpen} setOpen={setIsOpen} />
        </View>
      </SwipeToDelete>
      <SlideDown
        isOpen={isOpen}
        renderItem={shown =>
          shown && (
            <AlternativesSliderView
              product={item}
              selectedAlternative={selectedProduct}
              setSelectedAlternative={setSelectedProduct}
            />
          )
        }
      />
    </View>
  );
}

/**
 * Rows are redrawn from outside only for another wob; a new removeProduct alone doesn't count.
 * Their own state, such as the chosen alternative, still redraws them.
 */
export const MyProductsListItemView = memo(
  Row,
  createComparator(({ item }) => item.wob),
);

const styles = StyleSheet.create({
  row: { gap: theme.dimension.spacing.spacingNext.xs.value, backgroundColor: theme.palette.background.hex },
});
