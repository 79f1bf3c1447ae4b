import { getFailureCode, isAnswerLost, rememberCustomer } from '@qv/core';
import { showFailure, showSuccess } from '../messages';
import { deleteItem } from '../service/items';
import type { Id, ListedItem } from '../service/records';
import { buttonText } from '../texts/translations';
import { unsavedItem, useButtonStatusStore } from './button-status-store';
import { useShoppingListStore } from './shopping-list-store';
import { dropWaitingTick, getWaitingTick } from './waiting-ticks';

type Removable = Pick<ListedItem, 'id' | 'wob'>;

async function deleteArticle({ id, wob }: Removable, listId: Id, stillTheirs: () => boolean) {
  try {
    await deleteItem(id);
  } catch (failure) {
    const isGone = getFailureCode(failure) === '404';
    if (!isGone && !isAnswerLost(failure)) throw failure;
    const item = await useButtonStatusStore.getState().reload(Number(wob));
    if (item === unsavedItem || !stillTheirs()) return;
    // The list then asks again until it knows, as the hearts do.
    if (!item) void useShoppingListStore.getState().refresh(listId);
    if (!item || !isGone) throw failure;
    // Another phone had removed the item, and saved its article anew.
    await deleteItem(item.itemId);
  }
}

/** Tracks and deletes an item, takes it from the hearts and the lists, and says how it went. Never fails. */
export async function removeItem(item: Removable, listId: Id, track: () => unknown) {
  const stillTheirs = rememberCustomer();
  try {
    track();
    await deleteArticle(item, listId, stillTheirs);
    if (!stillTheirs()) return;
    dropWaitingTick(getWaitingTick(item.id));
    useButtonStatusStore.getState().updateByWob(Number(item.wob), unsavedItem);
    const { listItems, updateByWob, refresh } = useShoppingListStore.getState();
    updateByWob(item.wob, unsavedItem);
    // Whether the list's total had counted an item that isn't loaded, only the service knows.
    const isLoaded = listItems.some(({ wob }) => wob === item.wob);
    if (listItems.length > 0 && !isLoaded) void refresh(listId);
    showSuccess(buttonText('shoppinglistHeart.notifications.removeFromShoppingList'));
  } catch {
    if (stillTheirs()) showFailure(buttonText('shoppinglistHeart.notifications.removeFromShoppingListError'));
  }
}
