import { sendWhenOnlineAgain } from '../checklist/offline-queue';
import { initialState as nothingSaved, useButtonStatusStore } from './button-status-store';
import { initialState as noList, useManagedListsStore } from './managed-lists-store';
import { initialState as noItems, useShoppingListStore } from './shopping-list-store';
import { waitingTicks } from './waiting-ticks';

export function followLogout() {
  useManagedListsStore.setState(noList);
  useShoppingListStore.setState(noItems);
  useButtonStatusStore.setState(nothingSaved);
  waitingTicks.clear();
}

export function followLogin() {
  // A login may replace a customer who never logged out.
  followLogout();
  void useManagedListsStore.getState().loadLists();
}

export function followNetwork() {
  const { error, initializeOnce } = useManagedListsStore.getState();
  if (error) void initializeOnce();
  sendWhenOnlineAgain();
}
