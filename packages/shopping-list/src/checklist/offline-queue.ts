import { createWriteQueue, getFailureCode, isRefusalForGood } from '@qv/core';
import { useEffect } from 'react';
import { showFailure } from '../messages';
import { getItemByWob } from '../service/item-look-up';
import type { Id, ListedItem } from '../service/records';
import { dropWaitingTick, getWaitingTick, type Tick, waitingTicks, withWaitingTick } from '../store/waiting-ticks';
import { trackOnlineState } from '../tracking/events';
import { inTurn } from './in-turn';
import { getLatest, sendChange } from './send-change';

/** Whether the network has let a tick down since the waiting ones were last sent. */
let isBehind = false;

/**
 * Sends a waiting tick, in its item's turn, and tells whether the service has accepted it. If not, it waits on. Fails
 * only when the service refuses it for good.
 */
export async function sendTick(tick: Tick, stillTheirs: () => boolean, amount?: number) {
  // A newer change or an earlier sending may have taken it along.
  if (getWaitingTick(tick.item.id) !== tick) return false;
  const item = withWaitingTick(getLatest(tick.item));
  try {
    await sendChange(tick.listId, { ...item, amount: amount ?? item.amount }, stillTheirs);
    return stillTheirs();
  } catch (failure) {
    // Nobody misses the tick of an item that was removed meanwhile.
    if (isRefusalForGood(getFailureCode(failure)) && dropWaitingTick(tick)) throw failure;
    isBehind = true;
    return false;
  }
}

// All at once, a weak network would let none of them through in time.
const lanes = [createWriteQueue(), createWriteQueue(), createWriteQueue()];

/** The amounts that another phone may have set meanwhile: one question for all, which also tries the network. */
const lookUpAmounts = () =>
  Promise.all(
    [...waitingTicks.values()].map(async tick => ({ tick, amount: (await getItemByWob(tick.item.wob))?.amount })),
  );

/** Never fails: what can't be sent waits for the next time. */
export async function sendQueue() {
  isBehind = false;
  const waiting = await lookUpAmounts().catch(() => {
    isBehind = true;
    return [];
  });
  const sent = waiting.map(({ tick, amount }, index) =>
    lanes[index % lanes.length]?.run(() => inTurn(tick.item.id, stillTheirs => sendTick(tick, stillTheirs, amount))),
  );
  await Promise.all(sent).catch(() => showFailure('Deine Änderungen konnten leider nicht gespeichert werden.'));
}

/** For when the network carries again, whatever the phone says of it. */
export function catchUp() {
  if (isBehind) void sendQueue();
}

let shownChecklists = 0;

export function sendWhenOnlineAgain() {
  if (shownChecklists === 0 && waitingTicks.size === 0) return;
  void sendQueue();
  trackOnlineState();
}

function enqueue(listId: Id, item: ListedItem) {
  const tick: Tick = { listId, item };
  waitingTicks.set(String(item.id), tick);
  return tick;
}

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
