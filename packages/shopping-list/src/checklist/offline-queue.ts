import { NoNetworkAvailableError } from '@qv/core';
import { useEffect } from 'react';
import { showFailure } from '../messages';
import { updateItem } from '../service/items';
import { type Id, type ListedItem, toItemUpdate } from '../service/records';
import { withTimeout } from '../service/request';
import { showItem } from '../store/show-item';
import { trackOnlineState } from '../tracking/events';

interface Tick {
  listId: Id;
  /** In the state that the service is to hold. */
  item: ListedItem;
  isUnderWay?: boolean;
}

/** The newest tick of each item that the service hasn't heard of. It outlives the screen, but not the customer. */
const queue = new Map<string, Tick>();
let shownChecklists = 0;

export const getQueuedTick = (itemId: Id) => queue.get(String(itemId));
export const dropQueuedTick = (itemId: Id) => queue.delete(String(itemId));
export const clearOfflineQueue = () => queue.clear();

function enqueue(listId: Id, item: ListedItem) {
  queue.set(String(item.id), { listId, item });
}

/** False for a tick that a newer change, a removal or a logout has overtaken: its outcome no longer matters. */
const takeOut = (tick: Tick) => getQueuedTick(tick.item.id) === tick && dropQueuedTick(tick.item.id);

async function sendTick(tick: Tick) {
  tick.isUnderWay = true;
  try {
    await withTimeout(() => updateItem(tick.listId, toItemUpdate(tick.item)));
    if (takeOut(tick)) showItem(tick.item);
  } catch (error) {
    tick.isUnderWay = false;
    // Without a network nothing was sent: the tick waits for the next one.
    if (!(error instanceof NoNetworkAvailableError) && takeOut(tick)) throw error;
  }
}

function sendQueue() {
  const waiting = [...queue.values()].filter(({ isUnderWay }) => !isUnderWay);
  Promise.all(waiting.map(sendTick)).catch(() =>
    showFailure('Deine Änderungen konnten leider nicht gespeichert werden.'),
  );
}

export function sendWhenOnlineAgain() {
  if (shownChecklists === 0 && queue.size === 0) return;
  sendQueue();
  trackOnlineState();
}

/** For the checklist, which sends what is left over when it shows. */
export function useCheckableItemsOfflineQueue() {
  useEffect(() => {
    shownChecklists += 1;
    sendQueue();
    return () => {
      shownChecklists -= 1;
    };
  }, []);
  return { enqueue };
}
