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
  isLoading: boolean;
  error: unknown;
  isLast: boolean;
  /** When the first page came. */
  loadedAt: number | undefined;
  /** The one request whose answer may be written. */
  request: PageRequest | undefined;
}

/** Tells whether a page has brought what it was asked for; `end` is the number of rows up to its own end. */
type IsEnough = (newItems: readonly ListedItem[], end: number) => boolean;

interface ItemActions {
  /** No load fails: a failure becomes `error`, and the items stay. */
  firstPage: (listId: Id) => Promise<void>;
  /** Goes on until a page brings an item that is wanted, or the list ends. */
  nextPage: (listId: Id, isWanted?: (item: ListedItem) => boolean) => Promise<void>;
  /** Loads all items that are held again, and leaves them in place meanwhile. */
  refresh: (listId: Id) => Promise<void>;
  /** Asks for the page that has failed, if one has. */
  retry: () => Promise<void>;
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

/** A page takes the place of its rows, and the last one ends the list. */
function insertPage(held: readonly ListedItem[], page: number, items: readonly ListedItem[], isLast: boolean) {
  const start = page * PAGESIZE;
  const rows = [...held.slice(0, start), ...items, ...(isLast ? [] : held.slice(start + PAGESIZE))];
  const met = new Set<string>();
  // What was saved or removed elsewhere has moved the others: they may come a second time.
  return rows.filter(({ wob }) => !met.has(wob) && met.add(wob));
}

// By id: an article that was removed and saved again is another item.
const applyChange = (items: readonly ListedItem[], { wob, item }: Change) =>
  item === unsavedItem
    ? items.filter(held => held.wob !== wob)
    : items.map(held => (held.id === item.id ? item : held));

/** The items that the saved list and the checklist show. */
export const useShoppingListStore = create<LoadedItems & ItemActions>((set, get) => {
  let repeatFailedLoad: (() => Promise<void>) | undefined;

  /** Loads a page and, until it is enough, those after it. */
  async function load(listId: Id, page: number, isEnough: IsEnough, isNewStart = false): Promise<void> {
    const request: PageRequest = { changes: [] };
    const isWanted = () => get().request === request;
    set({ request, error: undefined, isLoading: true });
    try {
      const { content, totalElements, last } = await getListItems(listId, page);
      if (!isWanted()) return;
      // A page knows neither what has changed since it was asked for, nor the ticks that wait for a network.
      const items = request.changes.reduce(applyChange, content).map(withWaitingTick);
      const held = isNewStart ? [] : get().listItems;
      const listItems = insertPage(held, page, items, last);
      const end = (page + 1) * PAGESIZE;
      const total = Math.max(0, totalElements - (content.length - items.length));
      const hasChangedElsewhere = page > 0 && total !== get().total;
      useButtonStatusStore.getState().learn(items);
      set({
        listItems,
        total,
        // What is known of the end holds for the rows behind this page.
        isLast: last || (get().isLast && listItems.length > end),
        ...(page === 0 && { loadedAt: Date.now() }),
        // What another phone has moved across the pages' borders is missing: the next return asks for all again.
        ...(hasChangedElsewhere && { loadedAt: 0 }),
        request: undefined,
        isLoading: false,
      });
      const newItems = items.filter(({ wob }) => !held.some(item => item.wob === wob));
      if (!last && !isEnough(newItems, end)) await load(listId, page + 1, isEnough);
    } catch (error) {
      if (!isWanted()) return;
      repeatFailedLoad = () => load(listId, page, isEnough);
      set({ error, request: undefined, isLoading: false });
    }
  }

  return {
    ...initialState,

    firstPage: listId => load(listId, 0, () => true, true),

    async nextPage(listId, isWanted = () => true) {
      const { isLast, isLoading, listItems } = get();
      if (isLast || isLoading) return;
      // Counted from the rows: after removals, the service has moved others up to the pages before.
      const page = Math.floor(listItems.length / PAGESIZE);
      trackNextPagePressed(page);
      await load(listId, page, newItems => newItems.some(isWanted));
    },

    async refresh(listId) {
      const { listItems, error } = get();
      // A page that has failed comes along.
      const count = listItems.length + (error ? 1 : 0);
      await load(listId, 0, (_, end) => end >= count);
    },

    async retry() {
      if (get().error) await repeatFailedLoad?.();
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
