import { type ListedItem, toItemUpdate } from '../service/records';
import { useButtonStatusStore } from './button-status-store';
import { useShoppingListStore } from './shopping-list-store';

/** Hands the new state of an item to the hearts and the lists. */
export function showItem(item: ListedItem) {
  const { listItems, updateByWob } = useShoppingListStore.getState();
  // An item that was removed while its change was under way must not fill its hearts again.
  if (!listItems.some(({ id }) => id === item.id)) return;
  useButtonStatusStore.getState().updateByWob(Number(item.wob), toItemUpdate(item));
  updateByWob(item.wob, item);
}
