import { getFailureCode, rememberCustomer } from '@qv/core';
import type { TileEmbeddingProps } from '@qv/integration';
import { useState } from 'react';
import { showFailure, showSuccess } from '../messages';
import { useShoppingListContext } from '../screen/contexts';
import { getItemByWob } from '../service/item-look-up';
import { postItems } from '../service/items';
import type { Id } from '../service/records';
import { useButtonStatusStore } from '../store/button-status-store';
import { removeItem } from '../store/remove-item';
import { useShoppingListStore } from '../store/shopping-list-store';
import { buttonText } from '../texts/translations';
import { trackAddItemToShoppingList, trackRemoveItemFromShoppingList } from '../tracking/events';

export const showSaveFailure = () => showFailure(buttonText('shoppinglistHeart.notifications.addToShoppingListError'));

/** An article that another phone has saved meanwhile is as good as saved. */
async function saveArticle(wob: string) {
  try {
    await postItems(wob);
  } catch (failure) {
    if (getFailureCode(failure) !== '409') throw failure;
  }
}

async function save(product: TileEmbeddingProps, listId: Id) {
  const stillTheirs = rememberCustomer();
  trackAddItemToShoppingList(product);
  try {
    await saveArticle(String(product.wob));
    if (!stillTheirs()) return;
    const item = await getItemByWob(String(product.wob));
    if (item && stillTheirs()) {
      useButtonStatusStore.getState().updateByWob(product.wob, item);
      await useShoppingListStore.getState().firstPage(listId);
    }
    if (stillTheirs()) showSuccess(buttonText('shoppinglistHeart.notifications.addToShoppingList'));
  } catch {
    if (stillTheirs()) showSaveFailure();
  }
}

const remove = (product: TileEmbeddingProps, id: Id) =>
  removeItem({ id, wob: String(product.wob) }, () => trackRemoveItemFromShoppingList(product, true));

/** `toggle` removes the given item, and saves the product when there is none. It ends with a message, and never fails. */
export function useToggleButton(product: TileEmbeddingProps) {
  const { listId } = useShoppingListContext();
  const [isLoading, setIsLoading] = useState(false);
  async function toggle(itemId?: Id) {
    setIsLoading(true);
    await (itemId === undefined ? save(product, listId) : remove(product, itemId));
    setIsLoading(false);
  }
  return { toggle, isLoading };
}
