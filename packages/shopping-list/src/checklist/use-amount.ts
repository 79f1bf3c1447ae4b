/*
 * Gives a row the two operations on its amount, a change and a deletion, which share one wrapper
 * for the loading flag, the tracking and the failure message. A change waits for its item's turn
 * and takes the latest state only then, so an earlier tick is kept.
 */
import { rememberCustomer } from '@qv/core';
import { useState } from 'react';
import { showFailure } from '../messages';
import { useDeleteFromShoppingList } from '../saved-list/use-delete-from-shopping-list';
import { useShoppingListContext } from '../screen/contexts';
import type { ListedItem } from '../service/records';
import { trackChangedAmount } from '../tracking/events';
import { inTurn } from './in-turn';
import { getLatest, sendChange } from './send-change';

/** What the amount of a row can do. Neither operation fails. */
export function useAmount(item: ListedItem) {
  const { listId } = useShoppingListContext();
  const deleteFromShoppingList = useDeleteFromShoppingList();
  const [isLoading, setIsLoading] = useState(false);

  async function run(amount: number, operation: () => Promise<void>) {
    // Taken before the wait: once the customer has changed, a late result is neither tracked nor
    // reported.
    const stillTheirs = rememberCustomer();
    setIsLoading(true);
    try {
      await operation();
      if (stillTheirs()) trackChangedAmount(item, amount);
    } catch {
      if (stillTheirs()) showFailure('Menge konnte nicht geändert werden');
    }
    setIsLoading(false);
  }

  const send = (amount: number) =>
    inTurn(item.id, stillTheirs => sendChange(listId, { ...getLatest(item), amount }, stillTheirs));

  return {
    isLoading,
    changeAmount: (amount: number) => run(amount, () => send(amount)),
    // Tracked as a change to 0.
    deleteAmount: () => run(0, () => deleteFromShoppingList(item)),
  };
}
