import { type ListedItem, toItemUpdate } from '../service/records';
import { useButtonStatusStore } from './button-status-store';
import { useShoppingListStore } from './shopping-list-store';

/** Hands the new state of an item to the hearts and the lists. */
export function showItem(item: ListedItem) {
  const { savedMap, updateByWob } = useButtonStatusStore.getState();
  const wob = Number(item.wob);
  // An item that was removed while its change was under way must not fill its hearts again.
  if (String(savedMap.get(wob)?.itemId) === String(item.id)) updateByWob(wob, toItemUpdate(item));
  useShoppingListStore.getState().updateByWob(item.wob, item);
}
