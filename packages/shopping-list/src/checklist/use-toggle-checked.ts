import { useCallback } from 'react';
import { showFailure } from '../messages';
import { useShoppingListContext } from '../screen/contexts';
import type { ListedItem } from '../service/records';
import { showItem } from '../store/show-item';
import { type Trigger, trackCheckedToggle } from '../tracking/events';
import { inTurn } from './in-turn';
import { sendQueue, sendTick, useCheckableItemsOfflineQueue } from './offline-queue';
import { getLatest } from './send-change';

/** Ticks an item off, or opens it again. Never fails. */
export type Toggle = (item: ListedItem, trigger: Trigger) => Promise<void>;

export function useToggleChecked(): Toggle {
  const { listId } = useShoppingListContext();
  const { enqueue } = useCheckableItemsOfflineQueue();
  return useCallback(
    (item, trigger) =>
      inTurn(item.id, async stillTheirs => {
        const getItem = (checked: boolean) => ({ ...getLatest(item), checked });
        enqueue(listId, getItem(!item.checked));
        try {
          if (await sendTick(item.id, stillTheirs)) {
            trackCheckedToggle(item, trigger);
            // The network carries again, whatever the phone says of it.
            void sendQueue();
          } else if (stillTheirs()) showItem(getItem(!item.checked));
        } catch {
          // A page that came meanwhile has shown the tick.
          showItem(getItem(item.checked));
          showFailure('Leider konnte Dein Produkt nicht abgehakt werden.');
        }
      }),
    [listId, enqueue],
  );
}
