/*
 * Turns a product and its ignore callback into the props of a swipeable row, with the delete
 * handler also handed out on its own.
 */
import type { RecommendationItem } from '../recommendation/recommendation';
import { type Ignore, useRemovableRow } from '../rows/use-removable-row';

export function usePredictiveShoppingListItemModel({
  product,
  onIgnore,
}: {
  product: RecommendationItem;
  onIgnore: Ignore;
}) {
  const swipeableProductProps = useRemovableRow(product, onIgnore);
  return { onDelete: swipeableProductProps.onDelete, swipeableProductProps };
}
