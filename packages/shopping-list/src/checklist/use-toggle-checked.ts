import { NoNetworkAvailableError, rememberCustomer } from '@qv/core';
import { useCallback } from 'react';
import { showFailure } from '../messages';
import { useShoppingListContext } from '../screen/contexts';
import type { ListedItem } from '../service/records';
import { showItem } from '../store/show-item';
import { type Trigger, trackCheckedToggle } from '../tracking/events';
import { useCheckableItemsOfflineQueue } from './offline-queue';
import { sendChange } from './send-change';

/** Ticks an item off, or opens it again. Never fails. */
export type Toggle = (item: ListedItem, trigger: Trigger) => Promise<void>;

export function useToggleChecked(): Toggle {
  const { listId } = useShoppingListContext();
  const { enqueue } = useCheckableItemsOfflineQueue();
  return useCallback(
    async (item, trigger) => {
      const stillTheirs = rememberCustomer();
      const toggled = { ...item, checked: !item.checked };
      try {
        await sendChange(listId, toggled);
        if (stillTheirs()) trackCheckedToggle(item, trigger);
      } catch (error) {
        if (!stillTheirs()) return;
        if (error instanceof NoNetworkAvailableError) {
          enqueue(listId, toggled);
          showItem(toggled);
        } else {
          showFailure('Leider konnte Dein Produkt nicht abgehakt werden.');
        }
      }
    },
    [listId, enqueue],
  );
}
