import { create } from 'zustand';
import { getListItems } from '../service/items';
import type { Id, ListedItem } from '../service/records';
import { trackNextPagePressed } from '../tracking/events';
import { type Unsaved, unsavedItem } from './button-status-store';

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
  request: Promise<unknown> | undefined;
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
  ...more.filter(item => !held.some(({ id }) => id === item.id)),
];

/** The items that the saved list and the checklist show. */
export const useShoppingListStore = create<LoadedItems & ItemActions>((set, get) => {
  async function load(listId: Id, page: number) {
    const request = getListItems(listId, page);
    set({ request, error: undefined, isLoading: true });
    const finish = (outcome: Partial<LoadedItems>) => {
      if (get().request === request) set({ ...outcome, request: undefined, isLoading: false });
    };
    await request.then(
      ({ content, totalElements, last }) => {
        const listItems = page === 0 ? content : append(get().listItems, content);
        finish({ listItems, total: totalElements, page: page + 1, isLast: last });
      },
      error => finish({ error }),
    );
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

    updateByWob: (wob, item) =>
      set(({ listItems, total }) =>
        item === unsavedItem
          ? { listItems: listItems.filter(held => held.wob !== wob), total: Math.max(0, total - 1) }
          : { listItems: listItems.map(held => (held.wob === wob ? item : held)) },
      ),
  };
});
