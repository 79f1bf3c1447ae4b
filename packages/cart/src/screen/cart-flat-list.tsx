/*
 * Draws the cart as a list that can be pulled to refresh, with the availability summary in its
 * header and the whole cart handed to its footer. Entries and pending changes come from the store,
 * while the swiped row and the count of repeated checks are local state. A pull dispatches
 * getCartThunk and, if the cart was barred, also starts the header over. Parts inside the list can
 * follow its scrolling through the registry in the context.
 */
import { EventTracker, ScrollListenerRegistryContext, useScrollListenerRegistry } from '@qv/core';
import { ItemSeparator, SettlingCell, theme } from '@qv/design-system';
import type { CartAvailabilityState, StoreAvailabilitySummaryProvider } from '@qv/integration';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet } from 'react-native';
import { CartTile } from '../lines/cart-tile';
import type { CartEntry } from '../service/records';
import { useCartDispatch, useCartSelector } from '../store/provider';
import { getCartThunk } from '../store/thunks';
import { EmptyCartView } from './empty-cart-view';
import { ScrollableFooter } from './scrollable-footer';
import { type AvailabilitySummaryProps, ScrollableHeader } from './scrollable-header';
import { CART_STEP } from './use-cart-loading';

/**
 * By product rather than by index, so a row remains the same component when a line above it is
 * removed.
 */
const keyOf = ({ productId }: CartEntry) => `row_${productId}`;

interface CartFlatListProps extends AvailabilitySummaryProps, Pick<CartAvailabilityState, 'quantitySelectionsByWob'> {
  isLoading: boolean;
  /** The availability check has failed, or says that the cart can't be ordered. */
  isUnavailable: boolean;
  AvailabilityHints?: StoreAvailabilitySummaryProvider['AvailabilityHints'];
}

export function CartFlatList({
  isLoading,
  isUnavailable,
  AvailabilityHints,
  quantitySelectionsByWob,
  ...summary
}: CartFlatListProps) {
  const dispatch = useCartDispatch();
  // Taken whole because the footer needs it, so the list renders again whenever the cart is
  // replaced.
  const cart = useCartSelector(state => state.cart);
  // Product ids whose change is under way; just the tiles of these products are marked as loading.
  const entriesLoading = useCartSelector(state => state['cart/loading'].entriesLoading);
  const scrollListeners = useScrollListenerRegistry();

  // A single id for the whole list: showing the button on one row hides it on the row before.
  // Undefined means that no row is open.
  const [swipedId, setSwipedId] = useState<string>();
  // Kept stable because it goes to the tiles; a new function on each render would change the props
  // of tiles that are otherwise the same.
  const showDeleteButton = useCallback(({ productId }: CartEntry) => setSwipedId(productId), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the open row closes when any change begins or ends
  useEffect(() => setSwipedId(undefined), [entriesLoading.length]);

  // Serves as the header's key. Raising it makes React mount the header anew, so effects in the
  // summary run again even though its props are the same.
  const [check, setCheck] = useState(0);
  const refresh = () => {
    EventTracker.trackSystemAction(CART_STEP.type, '', CART_STEP.keyword);
    // Not awaited, as the spinner follows isLoading from the props and not this promise.
    void dispatch(getCartThunk());
    // The same lines aren't checked again by themselves, and the checkout would stay barred.
    if (isUnavailable) setCheck(check + 1);
  };

  return (
    <ScrollListenerRegistryContext value={scrollListeners}>
      <FlatList
        testID="cart-list"
        data={cart.entries}
        keyExtractor={keyOf}
        renderItem={({ item: entry }) => (
          <CartTile
            entry={entry}
            isLoading={entriesLoading.includes(entry.productId)}
            deleteButtonVisible={entry.productId === swipedId}
            showDeleteButton={showDeleteButton}
            AvailabilityHints={AvailabilityHints}
            quantitySelection={entry.productInfo && quantitySelectionsByWob?.[entry.productInfo.wob]}
          />
        )}
        CellRendererComponent={SettlingCell}
        ItemSeparatorComponent={ItemSeparator}
        ListHeaderComponent={<ScrollableHeader key={check} {...summary} />}
        ListFooterComponent={<ScrollableFooter cart={cart} />}
        ListEmptyComponent={EmptyCartView}
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl
            refreshing={isLoading}
            onRefresh={refresh}
            colors={[theme.palette.icon.hex]}
            tintColor={theme.palette.icon.hex}
          />
        }
        onScroll={scrollListeners.notifyScrollListeners}
        maintainVisibleContentPosition={keepPlace}
        updateCellsBatchingPeriod={100}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        // On iOS the keyboard would cover the field of the loyalty card.
        automaticallyAdjustKeyboardInsets
      />
    </ScrollListenerRegistryContext>
  );
}

// A banner that comes late doesn't push away what is being read.
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };

/**
 * Lets the content fill the list's height when the lines don't.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
