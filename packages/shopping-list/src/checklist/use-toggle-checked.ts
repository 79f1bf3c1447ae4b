/*
 * Ticks an item in its turn: the tick is queued, sent, and then ends in one of three ways. If
 * accepted, it is tracked and others that wait may follow. If it has to wait, the row shows it
 * anyway. If refused for good, the row goes back.
 */
import { useCallback } from 'react';
import { showFailure } from '../messages';
import { useShoppingListContext } from '../screen/contexts';
import type { ListedItem } from '../service/records';
import { useShoppingListStore } from '../store/shopping-list-store';
import { showItem } from '../store/show-item';
import { type Trigger, trackCheckedToggle } from '../tracking/events';
import { inTurn } from './in-turn';
import { catchUp, sendTick, useCheckableItemsOfflineQueue } from './offline-queue';
import { getLatest } from './send-change';

/** Ticks an item off, or opens it again. Never fails. */
export type Toggle = (item: ListedItem, trigger: Trigger) => Promise<void>;

export function useToggleChecked(): Toggle {
  const { listId } = useShoppingListContext();
  const { enqueue } = useCheckableItemsOfflineQueue();
  return useCallback(
    (item, trigger) =>
      inTurn(item.id, async stillTheirs => {
        // Reads the store at each call, so an amount accepted in the meantime survives and only
        // checked is replaced.
        const getItem = (checked: boolean) => ({ ...getLatest(item), checked });
        // Has to come first: sendTick sends nothing unless this very object is the item's waiting
        // tick.
        const tick = enqueue(listId, getItem(!item.checked));
        try {
          if (await sendTick(tick, stillTheirs)) {
            trackCheckedToggle(item, trigger);
            catchUp();
          } else if (stillTheirs()) showItem(getItem(!item.checked));
        } catch {
          // A page that came meanwhile has shown the tick.
          showItem(getItem(item.checked));
          showFailure('Leider konnte Dein Produkt nicht abgehakt werden.');
          // Another phone may have removed it.
          void useShoppingListStore.getState().refresh(listId);
        }
      }),
    [listId, enqueue],
  );
}
