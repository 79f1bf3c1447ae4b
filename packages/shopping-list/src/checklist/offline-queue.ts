import { createWriteQueue, getFailureCode } from '@qv/core';
import { useEffect } from 'react';
import { showFailure } from '../messages';
import type { Id, ListedItem } from '../service/records';
import { dropWaitingTick, getWaitingTick, waitingTicks, withWaitingTick } from '../store/waiting-ticks';
import { trackOnlineState } from '../tracking/events';
import { inTurn } from './in-turn';
import { getLatest, sendChange } from './send-change';

const MAY_WORK_LATER = ['401', '408', '429'];

const isRefused = (failure: unknown) => {
  const code = getFailureCode(failure) ?? '';
  return /^4\d\d$/.test(code) && !MAY_WORK_LATER.includes(code);
};

/** Tells whether the service has accepted the item's tick, which waits on if not. Fails if the service refuses it for good. For the item's turn. */
export async function sendTick(itemId: Id, stillTheirs: () => boolean) {
  const tick = getWaitingTick(itemId);
  // A newer change or an earlier sending may have taken it along.
  if (!tick) return false;
  try {
    await sendChange(tick.listId, withWaitingTick(getLatest(tick.item)), stillTheirs);
    return stillTheirs();
  } catch (failure) {
    // Nobody misses the tick of an item that was removed meanwhile.
    if (isRefused(failure) && dropWaitingTick(tick)) throw failure;
    return false;
  }
}

// All at once, a weak network would let none of them through in time.
const lanes = [createWriteQueue(), createWriteQueue(), createWriteQueue()];
const inLane = new Set<string>();

export function sendQueue() {
  const ticks = [...waitingTicks.keys()].filter(itemId => !inLane.has(itemId));
  const sent = ticks.map((itemId, index) => {
    inLane.add(itemId);
    return lanes[index % lanes.length]?.run(() => {
      inLane.delete(itemId);
      return inTurn(itemId, stillTheirs => sendTick(itemId, stillTheirs));
    });
  });
  Promise.all(sent).catch(() => showFailure('Deine Änderungen konnten leider nicht gespeichert werden.'));
}

let shownChecklists = 0;

export function sendWhenOnlineAgain() {
  if (shownChecklists === 0 && waitingTicks.size === 0) return;
  sendQueue();
  trackOnlineState();
}

const enqueue = (listId: Id, item: ListedItem) => void waitingTicks.set(String(item.id), { listId, item });

/** For the checklist. */
export function useCheckableItemsOfflineQueue() {
  useEffect(() => {
    shownChecklists += 1;
    return () => {
      shownChecklists -= 1;
    };
  }, []);
  return { enqueue };
}
