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
  listId: Id;
  /** Begins with the first page: its rows take the place of the others when they are as many. */
  isAnew: boolean;
  /** Tells whether a page has brought what the load is for; `count` is the number of rows up to its end. */
  isEnough: (newItems: readonly ListedItem[], count: number) => boolean;
}

interface ItemActions {
  /** No load fails: a failure becomes `error`, and the items stay. */
  firstPage: (listId: Id) => Promise<void>;
  /** Goes on until a page brings an item that is wanted, or the list ends. */
  nextPage: (listId: Id, isWanted?: (item: ListedItem) => boolean) => Promise<void>;
  /** Loads all items that are held again, and leaves them in place meanwhile. */
  refresh: (listId: Id) => Promise<void>;
  /** Asks for the pages that have failed, if any have. */
  retry: () => Promise<void>;
  /** As `retry`, without a sign of it. */
  heal: () => Promise<void>;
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
  let failedLoad: Load | undefined;

  /** Without `isAwaited` the screen shows nothing of it. There will be no fewer rows than `least`, unless the list has fewer. */
  async function run(load: Load, isAwaited: boolean, least = get().listItems.length) {
    const { listId, isAnew, isEnough } = load;
    const request: PageRequest = { changes: [] };
    const isWanted = () => get().request === request;
    set(isAwaited ? { request, isLoading: true, error: undefined } : { request });
    let { listItems: rows, total, loadedAt } = isAnew ? initialState : get();
    let former: readonly ListedItem[] = [];
    try {
      // Counted from the rows: after removals, the service has moved others up to the pages before.
      for (let page = Math.floor(rows.length / PAGESIZE); isWanted(); page += 1) {
        const { content, totalElements, last } = await getListItems(listId, page);
        if (rows.length === 0) [total, loadedAt] = [totalElements, Date.now()];
        // What another phone has changed on the pages before is missing: the next return asks for all again.
        if (totalElements !== total) loadedAt = 0;
        // A removal that this list hasn't heard of yet has moved items from this page to the one before.
        const moved = page > 0 && totalElements < total ? (await getListItems(listId, page - 1)).content : [];
        if (!isWanted()) return;

        const joined = join(rows, [...moved, ...content]);
        // A service may repeat its last page instead of naming it.
        const isLast = last || deepEqual(content, former);
        const isDone = isLast || (joined.length >= least && isEnough(joined.slice(rows.length), joined.length));
        [rows, former] = [joined, content];
        if (!isDone && rows.length <= get().listItems.length) continue;
        // The pages know neither what has changed since they were asked for, nor the ticks that wait for a network.
        const listItems = request.changes.reduce(applyChange, rows).map(withWaitingTick);
        useButtonStatusStore.getState().learn(listItems);
        set({
          listItems,
          total: total - (rows.length - listItems.length),
          isLast,
          loadedAt,
          ...(isDone && { error: undefined, request: undefined, isLoading: false }),
        });
      }
    } catch (error) {
      if (!isWanted()) return;
      failedLoad = load;
      set({ error, request: undefined, isLoading: false });
    }
  }

  const repeat = async (isAwaited: boolean) => {
    if (get().error && failedLoad) await run(failedLoad, isAwaited);
  };

  return {
    ...initialState,

    firstPage: listId => run({ listId, isAnew: true, isEnough: () => true }, true, 0),

    async nextPage(listId, isWanted = () => true) {
      const { isLast, request, listItems } = get();
      if (isLast || request) return;
      trackNextPagePressed(Math.floor(listItems.length / PAGESIZE));
      await run({ listId, isAnew: false, isEnough: newItems => newItems.some(isWanted) }, true);
    },

    async refresh(listId) {
      const { listItems, error, request } = get();
      // A page that has failed, or is still on its way, comes along.
      const wanted = listItems.length + (error || request ? 1 : 0);
      await run({ listId, isAnew: true, isEnough: (_, count) => count >= wanted }, false);
    },

    retry: () => repeat(true),
    heal: () => repeat(false),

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
