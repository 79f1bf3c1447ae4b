import { updateItem } from '../service/items';
import { type Id, type ListedItem, toItemUpdate } from '../service/records';
import { withTimeout } from '../service/request';
import { useShoppingListStore } from '../store/shopping-list-store';
import { showItem } from '../store/show-item';
import { dropWaitingTick, getWaitingTick } from '../store/waiting-ticks';

/** The item as it stands now: a change may have been accepted since the press. */
export const getLatest = (item: ListedItem) =>
  useShoppingListStore.getState().listItems.find(({ id }) => id === item.id) ?? item;

/** Sends the new state of an item, and shows it once the service has accepted it. For the item's turn. */
export async function sendChange(listId: Id, item: ListedItem, stillTheirs: () => boolean) {
  const tick = getWaitingTick(item.id);
  await withTimeout(async () => {
    await updateItem(listId, toItemUpdate(item));
    // The change took the tick along, also when it is accepted after its time.
    dropWaitingTick(tick);
  });
  if (stillTheirs()) showItem(item);
}
