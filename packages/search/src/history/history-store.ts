/*
 * Holds the recent searches of one country in memory, shows them through a zustand store and
 * writes changes to storage. A change is a function from list to list, so one that comes before
 * the stored list can be applied to the short list at once and run again on the stored one.
 * initializeSearchHistoryStore has to come first: without a current history, changes do nothing.
 */
import { create } from 'zustand';
import { type SearchHistoryEntries, withoutOutdated, withoutTerm, withSearch } from './entries';
import { readSearchHistory, storeSearchHistory } from './history-storage';

type Change = (entries: SearchHistoryEntries) => SearchHistoryEntries;

interface History {
  localeCountry: string;
  change: (change: Change) => void;
}

/** The recent searches of the current country. They are the phone's, not a customer's: a logout leaves them. */
export const useSearchHistoryStore = create<{ searchHistoryItems: SearchHistoryEntries }>(() => ({
  searchHistoryItems: [],
}));

let current: History | undefined;

/** Stores nothing until it knows what is stored: its short list would take the place of the whole history. */
function openHistory(localeCountry: string): History {
  let entries: SearchHistoryEntries = [];
  let earlyChanges: Change[] | undefined = [];
  let isRead = false;

  function show(next: SearchHistoryEntries) {
    entries = next;
    // The read of a former country can still end after a switch; its list must not replace the one
    // on show.
    if (current === history) useSearchHistoryStore.setState({ searchHistoryItems: next });
  }

  // Both tests compare identity, so a change that returns the same list costs nothing. After a
  // read without early changes, next is the stored list itself: it is shown but not written back.
  function updateHistory(former: SearchHistoryEntries, next: SearchHistoryEntries) {
    if (next !== entries) show(next);
    if (isRead && next !== former) storeSearchHistory(localeCountry, next);
  }

  const history: History = {
    localeCountry,
    change(change) {
      earlyChanges?.push(change);
      updateHistory(entries, change(entries));
    },
  };

  readSearchHistory(localeCountry)
    .then(stored => {
      const merged = (earlyChanges ?? []).reduce((list, change) => change(list), stored);
      // Has to come before updateHistory, which stores the merged list only once isRead is set.
      [isRead, earlyChanges] = [true, undefined];
      updateHistory(stored, merged);
    })
    .catch(error => {
      // isRead stays false, so later changes are shown but not stored, and there is no need to
      // collect them.
      earlyChanges = undefined;
      console.warn('The search history is kept in memory only', error);
    });
  return history;
}

export function initializeSearchHistoryStore(localeCountry: string) {
  if (current?.localeCountry === localeCountry) return;
  current = openHistory(localeCountry);
  // The read answers asynchronously, so this reset comes before its list and can't wipe it.
  useSearchHistoryStore.setState({ searchHistoryItems: [] });
}

export function updateSearchHistory(text: string) {
  // Taken outside the change, which may run twice and must give the same date both times.
  const now = Date.now();
  current?.change(entries => withSearch(entries, text, now));
}

export const deleteHistoryItem = (term: string) => current?.change(entries => withoutTerm(entries, term));

export const deleteTermFromSearchHistoryStore = (query: string) => deleteHistoryItem(query.toLowerCase());

export const removeOutdatedSearchHistoryItems = () => current?.change(entries => withoutOutdated(entries, Date.now()));
