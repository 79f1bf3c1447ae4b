import { rememberCustomer } from '@qv/core';
import { create } from 'zustand';
import { getItemByWob } from '../service/item-look-up';
import { type ListedItem, type ShoppingListItem, toItemUpdate } from '../service/records';

/** Says that an article is not saved, where no entry says that nobody has asked yet. */
export const unsavedItem = null;
export type Unsaved = typeof unsavedItem;

interface ButtonStatus {
  savedMap: ReadonlyMap<number, ShoppingListItem | Unsaved>;
}

interface ButtonStatusActions {
  updateByWob: (wob: number, item: ShoppingListItem | Unsaved) => void;
  /** Fills the hearts of a page's rows before they are drawn. What is known of an article stays. */
  learn: (items: readonly ListedItem[]) => void;
  /** Never fails: the hearts then stay as they are. */
  reload: (wob: number) => Promise<void>;
}

export const initialState: ButtonStatus = { savedMap: new Map() };

/** Which articles are saved, once for all hearts. */
export const useButtonStatusStore = create<ButtonStatus & ButtonStatusActions>((set, get) => ({
  ...initialState,

  updateByWob: (wob, item) => set(({ savedMap }) => ({ savedMap: new Map(savedMap).set(wob, item) })),

  learn: items =>
    set(({ savedMap }) => ({
      savedMap: new Map([...items.map(item => [Number(item.wob), toItemUpdate(item)] as const), ...savedMap]),
    })),

  async reload(wob) {
    const stillTheirs = rememberCustomer();
    const before = get().savedMap.get(wob);
    try {
      const item = await getItemByWob(String(wob));
      // A save or a removal in the meantime knows better.
      if (stillTheirs() && get().savedMap.get(wob) === before) get().updateByWob(wob, item ?? unsavedItem);
    } catch {
      // The next heart of this article asks again.
    }
  },
}));
