/*
 * Keeps the state of one row: which product it shows and whether its alternatives are open.
 */
import { useState } from 'react';
import type { RecommendationItem } from '../../recommendation/recommendation';
import { trackRecommendationPressed } from '../../recommendation/tracking';
import { useRemovableRow } from '../../rows/use-removable-row';
import type { MyProducts } from '../use-my-products';

export interface MyProductsListItemProps extends Pick<MyProducts, 'removeProduct'> {
  item: RecommendationItem;
}

export function useMyProductsListItemViewModel({ item, removeProduct }: MyProductsListItemProps) {
  // Starts with the row's own product; a later item prop doesn't reset the choice.
  const [selectedProduct, setSelectedProduct] = useState(item);
  const [isOpen, setIsOpen] = useState(false);
  // A status of 300 or above counts as not removed, so 204 succeeds and 404 fails.
  const swipe = useRemovableRow(item, async wob => (await removeProduct(wob)).status < 300);
  return {
    selectedProduct,
    setSelectedProduct,
    isOpen,
    setIsOpen,
    onPress: () => trackRecommendationPressed(selectedProduct),
    // An alternative is not on the list, so it can't be taken off it.
    swipeProps: { ...swipe, disabled: selectedProduct.wob !== item.wob },
  };
}
