/*
 * Lays out the predicted products as a list with its summary, the complementary slider and the
 * price legend in the footer. One model hook supplies data and handlers, and the view passes them
 * to the rows, the empty state and the pull to refresh. The summary exists twice, once in the
 * footer, where it is measured, and once pinned over the bottom edge, where an animated value from
 * the model moves it in and out. Scrolling and size changes are passed both to the scroll registry
 * and to the model.
 */
import { SafePart, ScrollListenerRegistryContext, useScrollListenerRegistry } from '@qv/core';
import { ItemSeparator, SettlingCell, theme } from '@qv/design-system';
import { AddToShoppingListContext, getPriceLegend } from '@qv/integration';
import { ActivityIndicator, Animated, FlatList, Platform, RefreshControl, StyleSheet, View } from 'react-native';
import { keyExtractor } from '../recommendation/recommendation';
import { PredictiveShoppingSliderView } from './complementary-slider';
import { EmptyList } from './empty-list';
import { PredictiveShoppingListItemView } from './list-item';
import { usePredictiveShoppingListModel } from './list-model';
import { AnimatedSummary, UnderListSummary } from './summary';

/**
 * Kept outside the component so that the context value stays the same object and its readers are
 * not drawn again each time the list is.
 */
const WITH_HEARTS = { hideShoppingListCTA: false };

export function PredictiveShoppingListView({ customerId }: { customerId?: string }) {
  const list = usePredictiveShoppingListModel(customerId);
  const { products, isEmpty, error, isLoading, refetch, showSuccessBanner, flatListProps, onPress, onIgnore } = list;
  const scrollListeners = useScrollListenerRegistry();
  // There may be no legend, hence the check in the footer.
  const PriceLegend = getPriceLegend();

  // The footer also shows under an empty list, so the slider stays when the last row leaves and
  // then learns through `empty` that the page has become the confirmation. While an error is set
  // the slider is left out, and the error hint stands without it.
  const footer = (
    <>
      {!isEmpty && <UnderListSummary ref={list.measuredViewRef} products={products} />}
      {!error && <PredictiveShoppingSliderView empty={isEmpty} />}
      <SafePart>{PriceLegend && <PriceLegend />}</SafePart>
    </>
  );

  // `collapsable={false}` keeps Android from flattening the frame away, as a flattened view cannot
  // be measured. The pinned summary comes after the veil and waits until loading is over.
  return (
    <AddToShoppingListContext value={WITH_HEARTS}>
      <ScrollListenerRegistryContext value={scrollListeners}>
        <View ref={list.frameRef} collapsable={false} style={styles.frame}>
          <FlatList
            {...flatListProps}
            testID="predictiveShoppingList"
            data={products}
            keyExtractor={keyExtractor}
            renderItem={row => <PredictiveShoppingListItemView productWithRecoData={row} {...{ onPress, onIgnore }} />}
            CellRendererComponent={SettlingCell}
            ItemSeparatorComponent={ItemSeparator}
            ListEmptyComponent={<EmptyList {...{ isLoading, showSuccessBanner, error, refetch }} />}
            ListFooterComponent={footer}
            scrollEventThrottle={16}
            onScroll={() => {
              // This handler replaces the one spread in above, so it has to call the model's
              // handler itself.
              scrollListeners.notifyScrollListeners();
              flatListProps.onScroll();
            }}
            // Rows that leave bring the slider into view without any scrolling.
            onContentSizeChange={() => {
              // Passed on in the same way: the model's handler measures where the summary in the
              // footer has moved to.
              scrollListeners.notifyScrollListeners();
              flatListProps.onContentSizeChange();
            }}
            refreshControl={
              <RefreshControl
                refreshing={isLoading}
                onRefresh={refetch}
                colors={[theme.palette.icon.hex]}
                tintColor={theme.palette.icon.hex}
              />
            }
            contentContainerStyle={[(isEmpty || Boolean(error)) && styles.stretched, !isEmpty && styles.aboveSummary]}
          />
          {list.showSpinner && (
            <Animated.View
              testID="predictiveShoppingListLoading"
              style={[StyleSheet.absoluteFill, styles.veil, { opacity: list.opacityAnimation }]}
            >
              <ActivityIndicator color="gray" size={Platform.OS === 'ios' ? 'large' : 50} />
            </Animated.View>
          )}
          {!isLoading && <AnimatedSummary products={products} showValue={list.isVisibleAnimValue} />}
        </View>
      </ScrollListenerRegistryContext>
    </AddToShoppingListContext>
  );
}

/**
 * The frame clips its content, because the pinned summary is put out of sight by moving it 999
 * down, past the bottom edge. `stretched` lets the hint for an empty list fill the height that is
 * left.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', backgroundColor: theme.palette.backgroundPage.hex },
  stretched: { flexGrow: 1 },
  // The pinned summary must not cover the end of the price legend.
  aboveSummary: { paddingBottom: 104 },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255,255,255,0.5)' },
});
