/*
 * Turns a press on a heart into a save or a removal and reports how a save ended. A save posts the
 * article, then reloads the button status, which is what fills the heart. After each wait it asks
 * whether the same customer is still there, so that nobody gets the rows or the message of
 * another.
 */
import { getFailureCode, isAnswerLost, rememberCustomer } from '@qv/core';
import type { TileEmbeddingProps } from '@qv/integration';
import { useState } from 'react';
import { showFailure, showSuccess } from '../messages';
import { useShoppingListContext } from '../screen/contexts';
import { postItems } from '../service/items';
import type { Id } from '../service/records';
import { useButtonStatusStore } from '../store/button-status-store';
import { removeItem } from '../store/remove-item';
import { useShoppingListStore } from '../store/shopping-list-store';
import { buttonText } from '../texts/translations';
import { trackAddItemToShoppingList, trackRemoveItemFromShoppingList } from '../tracking/events';

export const showSaveFailure = () => showFailure(buttonText('shoppinglistHeart.notifications.addToShoppingListError'));

/** Tells whether the service holds the article afterwards. */
async function saveArticle(wob: number, listId: Id, stillTheirs: () => boolean) {
  let isAccepted = true;
  try {
    await postItems(String(wob));
  } catch (failure) {
    // An article that another phone has saved meanwhile is as good as saved.
    isAccepted = getFailureCode(failure) === '409';
    // A clear refusal ends here. When the answer was lost, the article may have been saved all the
    // same, so the reload below has to decide.
    if (!isAccepted && !isAnswerLost(failure)) return false;
  }
  if (!stillTheirs()) return false;
  const item = await useButtonStatusStore.getState().reload(wob);
  // Not awaited, so the message to the customer doesn't wait for the list.
  if (stillTheirs()) void useShoppingListStore.getState().refresh(listId);
  // After a lost answer only a found item counts as saved; after a 409 the save counts even if the
  // reload finds nothing.
  return isAccepted || Boolean(item);
}

async function save(product: TileEmbeddingProps, listId: Id) {
  // Has to come before the first wait, or a customer who logs in meanwhile would be the one
  // remembered.
  const stillTheirs = rememberCustomer();
  trackAddItemToShoppingList(product);
  const isSaved = await saveArticle(product.wob, listId, stillTheirs);
  if (!stillTheirs()) return;
  if (isSaved) showSuccess(buttonText('shoppinglistHeart.notifications.addToShoppingList'));
  else showSaveFailure();
}

const remove = (product: TileEmbeddingProps, id: Id, listId: Id) =>
  removeItem({ id, wob: String(product.wob) }, listId, () => trackRemoveItemFromShoppingList(product, true));

/** `toggle` removes the given item, and saves the product when there is none. It ends with a message, and never fails. */
export function useToggleButton(product: TileEmbeddingProps) {
  const { listId } = useShoppingListContext();
  const [isLoading, setIsLoading] = useState(false);
  async function toggle(itemId?: Id) {
    setIsLoading(true);
    // Compared with undefined, not tested for truth, so an id of 0 would still mean a removal.
    await (itemId === undefined ? save(product, listId) : remove(product, itemId, listId));
    setIsLoading(false);
  }
  return { toggle, isLoading };
}
