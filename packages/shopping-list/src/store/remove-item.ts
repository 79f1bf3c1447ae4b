import { getFailureCode, rememberCustomer } from '@qv/core';
import { showFailure, showSuccess } from '../messages';
import { getItemByWob } from '../service/item-look-up';
import { deleteItem } from '../service/items';
import type { ListedItem } from '../service/records';
import { buttonText } from '../texts/translations';
import { unsavedItem, useButtonStatusStore } from './button-status-store';
import { useShoppingListStore } from './shopping-list-store';
import { dropWaitingTick, getWaitingTick } from './waiting-ticks';

type Removable = Pick<ListedItem, 'id' | 'wob'>;

/** Another phone may have removed the item before, and saved its article anew. */
async function deleteArticle({ id, wob }: Removable, stillTheirs: () => boolean) {
  try {
    await deleteItem(id);
  } catch (failure) {
    if (getFailureCode(failure) !== '404') throw failure;
    const item = await getItemByWob(wob);
    if (item && stillTheirs()) await deleteItem(item.itemId);
  }
}

/** Deletes an item after its tracking, takes it from the hearts and the lists, and says how it went. Never fails. */
export async function removeItem(item: Removable, track: () => unknown) {
  const stillTheirs = rememberCustomer();
  try {
    await track();
    if (!stillTheirs()) return;
    await deleteArticle(item, stillTheirs);
    if (!stillTheirs()) return;
    dropWaitingTick(getWaitingTick(item.id));
    useButtonStatusStore.getState().updateByWob(Number(item.wob), unsavedItem);
    useShoppingListStore.getState().updateByWob(item.wob, unsavedItem);
    showSuccess(buttonText('shoppinglistHeart.notifications.removeFromShoppingList'));
  } catch {
    if (stillTheirs()) showFailure(buttonText('shoppinglistHeart.notifications.removeFromShoppingListError'));
  }
}
