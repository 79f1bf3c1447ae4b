import { rememberCustomer } from '@qv/core';
import { getProducts } from '@qv/integration';
import type { ListedItem } from '../service/records';
import { removeItem } from '../store/remove-item';
import { trackRemoveItemFromShoppingList } from '../tracking/events';

async function trackRemoval({ wob }: ListedItem) {
  const stillTheirs = rememberCustomer();
  const [product] = await getProducts([Number(wob)]);
  if (product && stillTheirs()) trackRemoveItemFromShoppingList(product, false);
}

const deleteFromShoppingList = (item: ListedItem) => removeItem(item, () => trackRemoval(item));

/** The removal of a row, in both lists. It ends with a message, and never fails. */
export const useDeleteFromShoppingList = () => deleteFromShoppingList;
