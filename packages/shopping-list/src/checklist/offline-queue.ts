import { NoNetworkAvailableError } from '@qv/core';
import { useEffect } from 'react';
import { showFailure } from '../messages';
import type { Id, ListedItem } from '../service/records';
import { showItem } from '../store/show-item';
import { dropWaitingTick, getWaitingTick, waitingTicks } from '../store/waiting-ticks';
import { trackOnlineState } from '../tracking/events';
import { inTurn } from './in-turn';
import { sendChange } from './send-change';

let shownChecklists = 0;

function enqueue(listId: Id, item: ListedItem) {
  waitingTicks.set(String(item.id), { listId, item });
  showItem(item);
}

const sendTick = (itemId: Id) =>
  inTurn(itemId, async stillTheirs => {
    // A newer change or an earlier sending may have taken it along.
    const tick = getWaitingTick(itemId);
    if (!tick) return;
    try {
      await sendChange(tick.listId, tick.item, stillTheirs);
    } catch (error) {
      // Without a network nothing was sent: the tick waits for the next one.
      if (error instanceof NoNetworkAvailableError) return;
      // Nobody misses the tick of an item that was removed meanwhile.
      if (stillTheirs() && dropWaitingTick(itemId)) throw error;
    }
  });

export function sendQueue() {
  Promise.all([...waitingTicks.keys()].map(sendTick)).catch(() =>
    showFailure('Deine Änderungen konnten leider nicht gespeichert werden.'),
  );
}

export function sendWhenOnlineAgain() {
  if (shownChecklists === 0 && waitingTicks.size === 0) return;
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
