import { deepEqual } from '@qv/core';
import { create } from 'zustand';
import { getListItems, PAGESIZE } from '../service/items';
import type { Id, ListedItem } from '../service/records';
import { trackNextPagePressed } from '../tracking/events';
import { type Unsaved, unsavedItem, useButtonStatusStore } from './button-status-store';
import { withWaitingTick } from './waiting-ticks';

interface Change {
  wob: string;
  item: ListedItem | Unsaved;
}

interface PageRequest {
  /** Made while the answer is on its way. */
  changes: Change[];
}

interface LoadedItems {
  listItems: readonly ListedItem[];
  /** Of the whole list, loaded or not. */
  total: number;
  /** The customer waits for a load. */
  isLoading: boolean;
  error: unknown;
  isLast: boolean;
  /** When the first page came. */
  loadedAt: number | undefined;
  /** The one load whose answers may be written. */
  request: PageRequest | undefined;
}

interface Load {
  /** Begins with the first page, and not behind the held rows. */
  isAnew?: boolean;
  /** The customer waits for it, and sees that it runs. */
  isAwaited?: boolean;
  /** Goes on until a new item is wanted, or the list ends. */
  isWanted?: (item: ListedItem) => boolean;
}

interface ItemActions {
  /** No load fails: a failure becomes `error`, and the items stay. */
  firstPage: (listId: Id) => Promise<void>;
  nextPage: (listId: Id, isWanted?: Load['isWanted']) => Promise<void>;
  /** Loads all items that are held again, and leaves them in place meanwhile. What has failed comes along. */
  refresh: (listId: Id, isAwaited?: boolean) => Promise<void>;
  updateByWob: (wob: string, item: ListedItem | Unsaved) => void;
}

export const initialState: LoadedItems = {
  listItems: [],
  total: 0,
  isLoading: false,
  error: undefined,
  isLast: false,
  loadedAt: undefined,
  request: undefined,
};

/** What was saved or removed meanwhile has moved the others: they may come a second time. */
const join = (held: readonly ListedItem[], items: readonly ListedItem[]) => [
  ...new Map([...held, ...items].map(item => [item.wob, item])).values(),
];

// By id: an article that was removed and saved again is another item.
const applyChange = (items: readonly ListedItem[], { wob, item }: Change) =>
  item === unsavedItem
    ? items.filter(held => held.wob !== wob)
    : items.map(held => (held.id === item.id ? item : held));

/** The items that the saved list and the checklist show. */
export const useShoppingListStore = create<LoadedItems & ItemActions>((set, get) => {
  /** How many rows there are to be after the newest load, if the list has as many. */
  let least = 0;

  async function load(listId: Id, { isAnew, isAwaited, isWanted = () => true }: Load) {
    const request: PageRequest = { changes: [] };
    set(isAwaited ? { request, isLoading: true, error: undefined } : { request });
    let { listItems: rows, total, loadedAt } = isAnew ? initialState : get();
    let former: readonly ListedItem[] = [];
    try {
      // Counted from the rows: after removals, the service has moved others up to the pages before.
      for (let page = Math.floor(rows.length / PAGESIZE); ; page += 1) {
        const { content, totalElements, last } = await getListItems(listId, page);
        if (rows.length === 0) [total, loadedAt] = [totalElements, Date.now()];
        // What another phone has changed on the pages before is missing: the next return asks for all again.
        if (totalElements !== total) loadedAt = 0;
        // A removal that this list hasn't heard of yet has moved items from this page to the one before.
        const moved = page > 0 && totalElements < total ? (await getListItems(listId, page - 1)).content : [];
        if (get().request !== request) return;

        const joined = join(rows, [...moved, ...content]);
        // A service may repeat its last page instead of naming it.
        const isLast = last || deepEqual(content, former);
        const isEnough = joined.length >= least && joined.slice(rows.length).some(isWanted);
        [rows, former] = [joined, content];
        if (!isLast && !isEnough) continue;

        // The pages know neither what has changed since they were asked for, nor the ticks that wait for a network.
        const listItems = request.changes.reduce(applyChange, rows).map(withWaitingTick);
        useButtonStatusStore.getState().learn(listItems);
        total -= rows.length - listItems.length;
        set({ listItems, total, isLast, loadedAt, error: undefined, request: undefined, isLoading: false });
        return;
      }
    } catch (error) {
      if (get().request === request) set({ error, request: undefined, isLoading: false });
    }
  }

  return {
    ...initialState,

    async firstPage(listId) {
      least = 0;
      await load(listId, { isAnew: true, isAwaited: true });
    },

    async nextPage(listId, isWanted) {
      const { isLast, request, listItems } = get();
      if (isLast || request) return;
      trackNextPagePressed(Math.floor(listItems.length / PAGESIZE));
      least = listItems.length + 1;
      await load(listId, { isAwaited: true, isWanted });
    },

    async refresh(listId, isAwaited) {
      const { listItems, error, request } = get();
      // A page that has failed, or is still on its way, comes along.
      least = Math.max(listItems.length, error || request ? least : 0);
      await load(listId, { isAnew: true, isAwaited });
    },

    updateByWob(wob, item) {
      const { listItems, total, request } = get();
      request?.changes.push({ wob, item });
      set({
        listItems: applyChange(listItems, { wob, item }),
        total: item === unsavedItem ? Math.max(0, total - 1) : total,
      });
    },
  };
});
