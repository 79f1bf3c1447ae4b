import { rememberCustomer } from '@qv/core';
import { showFailure, showSuccess } from '../messages';
import { deleteItem } from '../service/items';
import type { ListedItem } from '../service/records';
import { buttonText } from '../texts/translations';
import { unsavedItem, useButtonStatusStore } from './button-status-store';
import { useShoppingListStore } from './shopping-list-store';
import { dropWaitingTick } from './waiting-ticks';

/** Deletes an item after its tracking, takes it from the hearts and the lists, and says how it went. Never fails. */
export async function removeItem({ id, wob }: Pick<ListedItem, 'id' | 'wob'>, track: () => unknown) {
  const stillTheirs = rememberCustomer();
  try {
    await track();
    if (!stillTheirs()) return;
    await deleteItem(id);
    if (!stillTheirs()) return;
    dropWaitingTick(id);
    useButtonStatusStore.getState().updateByWob(Number(wob), unsavedItem);
    useShoppingListStore.getState().updateByWob(wob, unsavedItem);
    showSuccess(buttonText('shoppinglistHeart.notifications.removeFromShoppingList'));
  } catch {
    if (stillTheirs()) showFailure(buttonText('shoppinglistHeart.notifications.removeFromShoppingListError'));
  }
}
