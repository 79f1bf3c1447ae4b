/*
 * Draws one line of the cart: a product tile with its price, its quantity and two ways to delete
 * it, inside a wrapper that can be swiped. The tile component comes from the integration package,
 * and this code fills its corners. Changes are dispatched as thunks, and the new quantity or the
 * missing line comes back through the entry that the parent passes in.
 */
import { deepEqual, SafePart, SwipeToDelete } from '@qv/core';
import { Button, CrossIcon, theme } from '@qv/design-system';
import { getCartTile, type StoreAvailabilitySummaryProvider } from '@qv/integration';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '../one-at-a-time';
import type { CartEntry } from '../service/records';
import { useCartDispatch, useCartSelector } from '../store/provider';
import { deleteCartEntryThunk, updateCartEntryThunk } from '../store/thunks';
import { t } from '../texts/translations';
import { LinePrice } from './line-price';
import { QuantityDropdown } from './quantity-dropdown';

/**
 * Defined once at module level: a component created while drawing would be a new type each time,
 * and React would mount it afresh.
 */
const DeleteIcon = () => <CrossIcon width={15} height={15} color={theme.palette.color2.hex} />;

const DeleteItemButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    kind="invisible"
    size="s"
    icon={DeleteIcon}
    hitSlop={20}
    accessibilityLabel={t('cart.items.deleteProduct')}
    testID="delete entry"
    onPress={onPress}
    style={styles.delete}
  />
);

interface CartTileProps {
  entry: CartEntry;
  /** A change or the removal of this line is under way. */
  isLoading?: boolean;
  deleteButtonVisible: boolean;
  /**
   * Tells the parent which line was swiped open; the parent answers through deleteButtonVisible,
   * so the line itself holds no such state.
   */
  showDeleteButton: (entry: CartEntry) => void;
  AvailabilityHints?: StoreAvailabilitySummaryProvider['AvailabilityHints'];
  quantitySelection?: readonly number[];
}

function CartLine({
  entry,
  isLoading = false,
  deleteButtonVisible,
  showDeleteButton,
  AvailabilityHints,
  quantitySelection,
}: CartTileProps) {
  const dispatch = useCartDispatch();
  const { productId, productInfo } = entry;
  const isCartLoading = useCartSelector(state => state['cart/loading'].entryListLoading);
  // The delete button, the swipe and the choice of quantity 0 all share this one function, so that
  // they fall under the same guard against a second run.
  const [remove] = useOneAtATime(() => dispatch(deleteCartEntryThunk({ product: entry, productIds: [productId] })));
  const ProductTile = getCartTile();
  // Stands below the hooks, because React needs the same hooks in the same order on each render,
  // even when a product has no data yet.
  if (!ProductTile || !productInfo?.wob) return null;

  // Both branches return their promise, since the dropdown awaits it to know how long to show the
  // chosen value. Choosing 0 deletes the line instead of sending an update with quantity 0;
  // choosing 3 sends requestedQuantity 3.
  const changeQuantity = (requestedQuantity: number) =>
    requestedQuantity === 0
      ? remove()
      : dispatch(updateCartEntryThunk({ data: [{ productId, requestedQuantity }], products: [entry] }));

  return (
    <SwipeToDelete
      testID="cart-tile-testid"
      disabled={isCartLoading}
      deleteButtonVisible={deleteButtonVisible}
      itemToDelete={entry}
      onSwipeOpen={() => showDeleteButton(entry)}
      onDelete={() => void remove()}
    >
      <View style={styles.line}>
        <ProductTile
          wob={productInfo.wob}
          topRight={<DeleteItemButton onPress={() => void remove()} />}
          center={
            AvailabilityHints && (
              <SafePart retryOn={entry.quantity}>
                <AvailabilityHints wob={productInfo.wob} />
              </SafePart>
            )
          }
          bottomLeft={
            <QuantityDropdown {...{ entry, quantitySelection }} disabled={isLoading} onChange={changeQuantity} />
          }
          bottomRight={<LinePrice entry={entry} />}
        />
      </View>
    </SwipeToDelete>
  );
}

/** Compared by value: every calculated cart and every availability answer brings new records for all lines. */
export const CartTile = memo(CartLine, deepEqual);

const { s, m } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  // The height keeps the line's place while its product loads.
  line: { minHeight: 150, paddingTop: m.value, paddingBottom: s.value, paddingRight: s.value },
  delete: { padding: 7, marginTop: -10, marginRight: -10 },
});
