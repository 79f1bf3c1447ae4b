import { rememberCustomer } from '@qv/core';
import { create } from 'zustand';
import { getItemByWob } from '../service/item-look-up';
import { type ListedItem, type ShoppingListItem, toItemUpdate } from '../service/records';

/** Says that an article is not saved, where no entry says that nobody has asked yet. */
export const unsavedItem = null;
export type Unsaved = typeof unsavedItem;

interface ButtonStatus {
  savedMap: ReadonlyMap<number, ShoppingListItem | Unsaved>;
  /** Why the last look-up of an article has failed, until it is known how that stands. */
  failures: ReadonlyMap<number, unknown>;
}

interface ButtonStatusActions {
  updateByWob: (wob: number, item: ShoppingListItem | Unsaved) => void;
  /** Fills the hearts of a page's rows before they are drawn. What is known of an article stays. */
  learn: (items: readonly ListedItem[]) => void;
  /** Answers what the service holds, and nothing when it doesn't tell: the hearts then stay as they are. Never fails. */
  reload: (wob: number) => Promise<ShoppingListItem | Unsaved | undefined>;
}

export const initialState: ButtonStatus = { savedMap: new Map(), failures: new Map() };

/** By article, the newest look-up. A save or a removal in the meantime knows better. */
const lookUps = new Map<number, object>();

/** Which articles are saved, once for all hearts. */
export const useButtonStatusStore = create<ButtonStatus & ButtonStatusActions>((set, get) => ({
  ...initialState,

  updateByWob(wob, item) {
    lookUps.delete(wob);
    set(({ savedMap, failures }) => ({
      savedMap: new Map(savedMap).set(wob, item),
      failures: new Map(failures).set(wob, undefined),
    }));
  },

  learn: items =>
    set(({ savedMap }) => ({
      savedMap: new Map([...items.map(item => [Number(item.wob), toItemUpdate(item)] as const), ...savedMap]),
    })),

  async reload(wob) {
    const stillTheirs = rememberCustomer();
    const lookUp = {};
    lookUps.set(wob, lookUp);
    const isWanted = () => stillTheirs() && lookUps.get(wob) === lookUp;
    try {
      const item = (await getItemByWob(String(wob))) ?? unsavedItem;
      if (isWanted()) get().updateByWob(wob, item);
      return item;
    } catch (failure) {
      if (isWanted()) set(({ failures }) => ({ failures: new Map(failures).set(wob, failure) }));
    }
  },
}));
