import { getLoginState, mayHeal, rememberCustomer, useAskAgain, useOpenedScreen } from '@qv/core';
import { useEffect } from 'react';
import { create } from 'zustand';
import { getListsOrCreate } from '../service/lists';
import { DEFAULT_LIST, type Id } from '../service/records';

interface ManagedLists {
  /** Turns true only together with the list's id, or with the error. */
  isLoggedIn: boolean;
  /** Stays while the lists are asked for again. */
  error: unknown;
  lists: readonly [listId: Id | undefined];
}

interface ManagedListActions {
  /** One load for many hearts; only after a failed one does the next call load again. */
  initializeOnce: () => Promise<void>;
  reload: () => Promise<void>;
  /** Finds or creates the list of a customer who is known to be logged in. */
  loadLists: () => Promise<void>;
}

export const initialState: ManagedLists = { isLoggedIn: false, error: undefined, lists: [undefined] };

let isInitialized = false;
/** The screen that has asked last: hearts that come into sight there later leave a failed load to `useAskAgain`. */
let askedOn: string | undefined;

/** Whether somebody is logged in, and which list is theirs. */
export const useManagedListsStore = create<ManagedLists & ManagedListActions>((set, get) => ({
  ...initialState,

  async initializeOnce() {
    if (isInitialized) return;
    isInitialized = true;
    await get().reload();
  },

  async reload() {
    const stillTheirs = rememberCustomer();
    const isLoggedIn = await getLoginState().catch(() => false);
    if (!stillTheirs()) return;
    if (isLoggedIn) await get().loadLists();
    else set(initialState);
  },

  async loadLists() {
    const stillTheirs = rememberCustomer();
    // A second load beside this one would create a second list.
    isInitialized = true;
    try {
      const listId = (await getListsOrCreate()).find(({ type }) => type === DEFAULT_LIST)?.id;
      const error = listId === undefined ? new Error('None of the lists is the shopping list') : undefined;
      if (stillTheirs()) set({ isLoggedIn: true, lists: [listId], error });
    } catch (error) {
      if (!stillTheirs()) return;
      isInitialized = false;
      set({ isLoggedIn: true, error });
    }
  },
}));

/** For the screen and every heart: the first one finds out whose list it serves. */
export function useManagedLists() {
  const isMissing = useManagedListsStore(({ error }) => mayHeal(error));
  const { initializeOnce } = useManagedListsStore.getState();
  const { tag } = useOpenedScreen();
  useEffect(() => {
    if (askedOn === tag) return;
    askedOn = tag;
    void initializeOnce();
  }, [initializeOnce, tag]);
  useAskAgain(isMissing, initializeOnce, 'the shopping list');
}
