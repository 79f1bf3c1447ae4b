import { rememberCustomer } from '@qv/core';
import { updateItem } from '../service/items';
import { type Id, type ListedItem, toItemUpdate } from '../service/records';
import { withTimeout } from '../service/request';
import { showItem } from '../store/show-item';
import { dropQueuedTick, getQueuedTick } from './offline-queue';

/** Sends the new state of an item, and shows it once the service has accepted it. */
export async function sendChange(listId: Id, item: ListedItem) {
  const stillTheirs = rememberCustomer();
  const olderTick = getQueuedTick(item.id);
  await withTimeout(() => updateItem(listId, toItemUpdate(item)));
  const tick = getQueuedTick(item.id);
  // A tick that was queued in the meantime has the last word; an older one would undo this change.
  if (!stillTheirs() || (tick && tick !== olderTick)) return;
  dropQueuedTick(item.id);
  showItem(item);
}
