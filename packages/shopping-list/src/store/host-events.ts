import type { SessionChange } from '@qv/core';
import { initialState as nothingSaved, useButtonStatusStore } from './button-status-store';
import { initialState as noList, useManagedListsStore } from './managed-lists-store';
import { initialState as noItems, useShoppingListStore } from './shopping-list-store';
import { waitingTicks } from './waiting-ticks';

export function followSession(change: SessionChange) {
  // The list is the customer's in every country.
  if (change === 'country') return;
  // A login may replace a customer who never logged out.
  useManagedListsStore.setState(noList);
  useShoppingListStore.setState(noItems);
  useButtonStatusStore.setState(nothingSaved);
  waitingTicks.clear();
  if (change === 'login') void useManagedListsStore.getState().loadLists();
}
