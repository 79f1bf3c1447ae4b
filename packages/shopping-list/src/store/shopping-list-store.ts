import { create } from 'zustand';
import { getListItems } from '../service/items';
import type { Id, ListedItem } from '../service/records';
import { trackNextPagePressed } from '../tracking/events';
import { type Unsaved, unsavedItem, useButtonStatusStore } from './button-status-store';
import { getWaitingTick } from './waiting-ticks';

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
  /** How many pages are loaded, which is the number of the next. */
  page: number;
  isLast: boolean;
  /** The one request whose answer may be written. */
  request: PageRequest | undefined;
}

interface ItemActions {
  /** Neither load fails: a failure becomes `error`, and the items stay. */
  firstPage: (listId: Id) => Promise<void>;
  nextPage: (listId: Id) => Promise<void>;
  updateByWob: (wob: string, item: ListedItem | Unsaved) => void;
}

export const initialState: LoadedItems = {
  listItems: [],
  total: 0,
  isLoading: false,
  error: undefined,
  page: 0,
  isLast: false,
  request: undefined,
};

/** What was saved elsewhere pushes an item on to the next page, where it comes a second time. */
const append = (held: readonly ListedItem[], more: readonly ListedItem[]) => [
  ...held,
  ...more.filter(item => !held.some(({ wob }) => wob === item.wob)),
];

// By id: an article that was removed and saved again is another item.
const applyChange = (items: readonly ListedItem[], { wob, item }: Change) =>
  item === unsavedItem
    ? items.filter(held => held.wob !== wob)
    : items.map(held => (held.id === item.id ? item : held));

/** A page knows neither what has changed since it was asked for, nor the ticks that wait for a network. */
const catchUp = (content: readonly ListedItem[], changes: readonly Change[]) =>
  changes.reduce(applyChange, content).map(item => getWaitingTick(item.id)?.item ?? item);

/** The items that the saved list and the checklist show. */
export const useShoppingListStore = create<LoadedItems & ItemActions>((set, get) => {
  async function load(listId: Id, page: number) {
    const request: PageRequest = { changes: [] };
    const isWanted = () => get().request === request;
    const finish = (outcome: Partial<LoadedItems>) => set({ ...outcome, request: undefined, isLoading: false });
    set({ request, error: undefined, isLoading: true });
    try {
      const { content, totalElements, last } = await getListItems(listId, page);
      if (!isWanted()) return;
      const items = catchUp(content, request.changes);
      useButtonStatusStore.getState().learn(items);
      finish({
        listItems: page === 0 ? items : append(get().listItems, items),
        total: Math.max(0, totalElements - (content.length - items.length)),
        page: page + 1,
        isLast: last,
      });
    } catch (error) {
      if (isWanted()) finish({ error });
    }
  }

  return {
    ...initialState,

    firstPage: listId => load(listId, 0),

    async nextPage(listId) {
      const { isLast, isLoading, page } = get();
      if (isLast || isLoading) return;
      trackNextPagePressed(page);
      await load(listId, page);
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
