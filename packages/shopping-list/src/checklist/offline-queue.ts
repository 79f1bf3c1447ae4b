import { createWriteQueue, getFailureCode } from '@qv/core';
import { useEffect } from 'react';
import { showFailure } from '../messages';
import { getItemByWob } from '../service/item-look-up';
import type { Id, ListedItem } from '../service/records';
import { withTimeout } from '../service/request';
import { dropWaitingTick, getWaitingTick, waitingTicks, withWaitingTick } from '../store/waiting-ticks';
import { trackOnlineState } from '../tracking/events';
import { inTurn } from './in-turn';
import { getLatest, sendChange } from './send-change';

const MAY_WORK_LATER = ['401', '408', '429'];

const isRefused = (failure: unknown) => {
  const code = getFailureCode(failure) ?? '';
  return /^4\d\d$/.test(code) && !MAY_WORK_LATER.includes(code);
};

/**
 * Sends the waiting tick of an item, in the item's turn, and tells whether the service has accepted it. If not, it waits
 * on. Fails only when the service refuses it for good.
 */
export async function sendTick(itemId: Id, stillTheirs: () => boolean, amount?: number) {
  const tick = getWaitingTick(itemId);
  // A newer change or an earlier sending may have taken it along.
  if (!tick) return false;
  const item = withWaitingTick(getLatest(tick.item));
  try {
    await sendChange(tick.listId, { ...item, amount: amount ?? item.amount }, stillTheirs);
    return stillTheirs();
  } catch (failure) {
    // Nobody misses the tick of an item that was removed meanwhile.
    if (isRefused(failure) && dropWaitingTick(tick)) throw failure;
    return false;
  }
}

// All at once, a weak network would let none of them through in time.
const lanes = [createWriteQueue(), createWriteQueue(), createWriteQueue()];

/** The amounts that another phone may have set meanwhile: one question for all, which also tries the network. */
const lookUpAmounts = () =>
  withTimeout(() =>
    Promise.all(
      [...waitingTicks.values()].map(async ({ item: { id, wob } }) => ({
        id,
        amount: (await getItemByWob(wob))?.amount,
      })),
    ),
  );

/** Never fails: what can't be sent waits for the next time. */
export async function sendQueue() {
  const waiting = await lookUpAmounts().catch(() => []);
  const sent = waiting.map(({ id, amount }, index) =>
    lanes[index % lanes.length]?.run(() => inTurn(id, stillTheirs => sendTick(id, stillTheirs, amount))),
  );
  await Promise.all(sent).catch(() => showFailure('Deine Änderungen konnten leider nicht gespeichert werden.'));
}

let shownChecklists = 0;

export function sendWhenOnlineAgain() {
  if (shownChecklists === 0 && waitingTicks.size === 0) return;
  void sendQueue();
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
