import { NoNetworkAvailableError } from '@qv/core';
import { useCallback } from 'react';
import { showFailure } from '../messages';
import { useShoppingListContext } from '../screen/contexts';
import type { ListedItem } from '../service/records';
import { type Trigger, trackCheckedToggle } from '../tracking/events';
import { inTurn } from './in-turn';
import { useCheckableItemsOfflineQueue } from './offline-queue';
import { getLatest, sendChange } from './send-change';

/** Ticks an item off, or opens it again. Never fails. */
export type Toggle = (item: ListedItem, trigger: Trigger) => Promise<void>;

export function useToggleChecked(): Toggle {
  const { listId } = useShoppingListContext();
  const { enqueue } = useCheckableItemsOfflineQueue();
  return useCallback(
    (item, trigger) =>
      inTurn(item.id, async stillTheirs => {
        const toggled = { ...getLatest(item), checked: !item.checked };
        try {
          await sendChange(listId, toggled, stillTheirs);
          if (stillTheirs()) trackCheckedToggle(item, trigger);
        } catch (error) {
          if (!stillTheirs()) return;
          if (error instanceof NoNetworkAvailableError) enqueue(listId, toggled);
          else showFailure('Leider konnte Dein Produkt nicht abgehakt werden.');
        }
      }),
    [listId, enqueue],
  );
}
