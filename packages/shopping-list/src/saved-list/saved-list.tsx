/*
 * Draws the saved items as a scrolling list, with a count and a share button above and the price
 * legend below. The items live in the store, but the rows are handed only their `wob` strings, so
 * a change to another field of an item doesn't make the memoised rows draw again. A row looks its
 * whole item up in the store when it is swiped away. Refreshing and paging come in from the caller
 * as props.
 */
import { SafePart, SwipeToDelete } from '@qv/core';
import { ItemSeparator, SettlingCell, Text, theme } from '@qv/design-system';
import { getPriceLegend, getShoppingListTile } from '@qv/integration';
import { memo, useMemo } from 'react';
import { FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import { type Paging, toListProps } from '../screen/paging';
import { useShoppingListStore } from '../store/shopping-list-store';
import { usePageTranslation } from '../texts/translations';
import { shoppingListErrorContext } from '../tracking/logging';
import { Share } from './share';
import { useDeleteFromShoppingList } from './use-delete-from-shopping-list';

function ProductCount({ total = 0 }: { total?: number }) {
  const { t } = usePageTranslation();
  return (
    <Text testID="shoppinglist-element-count" color="color3" flexShrink={1}>
      {t('shoppinglist.header', { count: total })}
    </Text>
  );
}

const Row = memo(function Row({ wob }: { wob: string }) {
  const deleteFromShoppingList = useDeleteFromShoppingList();
  const Tile = getShoppingListTile();
  const remove = () => {
    // Read at the moment of the swipe and not through the hook, so that a row doesn't subscribe to
    // the store. If the item has gone in the meantime, nothing is removed.
    const item = useShoppingListStore.getState().listItems.find(held => held.wob === wob);
    return item && deleteFromShoppingList(item);
  };
  if (!Tile) return null;
  return (
    <SwipeToDelete onDelete={remove}>
      <View style={styles.row}>
        <Tile wob={Number(wob)} />
      </View>
    </SwipeToDelete>
  );
});

function Footer() {
  const PriceLegend = getPriceLegend();
  return <SafePart errorContext={shoppingListErrorContext}>{PriceLegend && <PriceLegend />}</SafePart>;
}

/**
 * Both functions stand outside the component to stay the same between renders. The key is the
 * `wob` itself, so no two items may share one.
 */
const keyOf = (wob: string) => wob;
const renderRow: ListRenderItem<string> = ({ item }) => <Row wob={item} />;

/**
 * The count above the rows has two sources. With 50 items held and a `total` of 120 it says 120;
 * once `isLast` is set and 49 are held, it says 49.
 */
export function SavedList(paging: Paging) {
  const listItems = useShoppingListStore(store => store.listItems);
  // While a removal is on its way, nobody knows whether the service has counted it.
  const total = useShoppingListStore(store => (store.isLast ? store.listItems.length : store.total));
  const wobs = useMemo(() => listItems.map(({ wob }) => wob), [listItems]);
  // The paging props are spread first, so a prop below wins over one of the same name.
  // `windowSize` includes the visible height: 5 above, 1 in view and 5 below make 11.
  return (
    <FlatList
      {...toListProps(paging)}
      testID="shoppinglist-saved-items"
      data={wobs}
      keyExtractor={keyOf}
      renderItem={renderRow}
      CellRendererComponent={SettlingCell}
      // Five heights ahead is as far as the paging looks.
      windowSize={11}
      // Each batch of rows asks four services: after the first rows, one more batch fills those heights.
      maxToRenderPerBatch={20}
      ItemSeparatorComponent={ItemSeparator}
      ListHeaderComponent={
        <View style={styles.header}>
          <ProductCount total={total} />
          <Share wobs={wobs} />
        </View>
      }
      ListFooterComponent={Footer}
    />
  );
}

const { background, backgroundAlternative } = theme.palette;
const { screenHorizontal, spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacingNext.xxs.value,
    paddingLeft: screenHorizontal.value,
    // The share button stands above the hearts.
    paddingRight: spacingNext.m.value,
    backgroundColor: backgroundAlternative.hex,
  },
  row: { backgroundColor: background.hex },
});
