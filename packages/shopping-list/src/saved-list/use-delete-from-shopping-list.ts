import { rememberCustomer } from '@qv/core';
import { getProducts } from '@qv/integration';
import { useShoppingListContext } from '../screen/contexts';
import type { ListedItem } from '../service/records';
import { removeItem } from '../store/remove-item';
import { trackRemoveItemFromShoppingList } from '../tracking/events';

async function trackRemoval({ wob }: ListedItem) {
  const stillTheirs = rememberCustomer();
  // A product service that is down keeps nobody from removing a product.
  const [product] = await getProducts([Number(wob)]).catch(() => []);
  if (product && stillTheirs()) trackRemoveItemFromShoppingList(product, false);
}

/** The removal of a row, in both lists. It ends with a message, and never fails. */
export function useDeleteFromShoppingList() {
  const { listId } = useShoppingListContext();
  return (item: ListedItem) => removeItem(item, listId, () => trackRemoval(item));
}
