/*
 * Draws one row of the checklist: a swipeable line with the product tile, its amount and a
 * checkbox. A press on the line, the tile or the checkbox ends in the same function, which hands
 * the item to the shared toggle and holds back further presses until it completes. Deleting goes
 * past the toggle.
 */
import { SwipeToDelete } from '@qv/core';
import { ItemSeparator, Pressable, theme, useReducedMotion } from '@qv/design-system';
import { getShoppingListCheckableTile } from '@qv/integration';
import { memo, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useDeleteFromShoppingList } from '../saved-list/use-delete-from-shopping-list';
import type { ListedItem } from '../service/records';
import { type Trigger, trackStoreModeRemoval } from '../tracking/events';
import { AmountDropdown } from './amount-dropdown';
import { CheckableIcon } from './checkable-icon';
import type { Toggle } from './use-toggle-checked';

interface CheckableProductProps {
  item: ListedItem;
  toggle: Toggle;
}

/**
 * memo compares item and toggle by identity, so a tick redraws just the row whose item object was
 * replaced.
 */
export const CheckableProduct = memo(function CheckableProduct({ item, toggle }: CheckableProductProps) {
  const deleteFromShoppingList = useDeleteFromShoppingList();
  const isMotionReduced = useReducedMotion();
  const [isSwiped, setIsSwiped] = useState(false);
  const [isToggling, setIsToggling] = useState(false);
  // Without a tile, the row keeps its checkbox but loses the amount too, which is drawn inside the
  // tile.
  const Tile = getShoppingListCheckableTile();

  async function press(trigger: Trigger) {
    // A swiped row is open for deleting, and a second press during a toggle would start from the
    // same old item.
    if (isSwiped || isToggling) return;
    setIsToggling(true);
    // Needs no try, because a Toggle doesn't fail. A rejection would leave isToggling set and the
    // row deaf to presses.
    await toggle(item, trigger);
    setIsToggling(false);
    if (!isMotionReduced) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  }
  const pressTile = () => void press('tile');

  function remove() {
    trackStoreModeRemoval();
    return deleteFromShoppingList(item);
  }

  return (
    <>
      <SwipeToDelete onDelete={remove} onSwipeOpen={() => setIsSwiped(true)} onSwipeClose={() => setIsSwiped(false)}>
        <Pressable
          accessible={false}
          focusable={false}
          onPress={pressTile}
          style={[styles.line, item.checked && styles.done]}
        >
          <View style={styles.tile}>
            {Tile && (
              <Tile
                key={item.id}
                wob={Number(item.wob)}
                onPress={pressTile}
                bottom={[<AmountDropdown key="amount" item={item} />]}
              />
            )}
          </View>
          <CheckableIcon isSelected={item.checked} isLoading={isToggling} onPress={() => void press('checkbox')} />
        </Pressable>
      </SwipeToDelete>
      <ItemSeparator />
    </>
  );
});

const { background, backgroundAlternative } = theme.palette;
const { screenHorizontal, spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: screenHorizontal.value,
    backgroundColor: background.hex,
  },
  done: { backgroundColor: backgroundAlternative.hex },
  tile: { flex: 1, marginVertical: spacingNext.xxs.value },
});
