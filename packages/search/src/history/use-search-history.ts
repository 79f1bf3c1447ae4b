/*
 * Joins the shared history with the text of a field, and computes the offered terms again when
 * either changes.
 */
import { useEffect, useMemo } from 'react';
import { updateOnQueryChange } from './entries';
import { removeOutdatedSearchHistoryItems, useSearchHistoryStore } from './history-store';

/** The recent searches to offer under a search field. */
export function useSearchHistory({ searchInputValue }: { searchInputValue: string }) {
  const { searchHistoryItems } = useSearchHistoryStore();
  // Runs once per mount; if entries are outdated, the store changes and the hook renders again
  // without them.
  useEffect(() => {
    removeOutdatedSearchHistoryItems();
  }, []);
  return useMemo(
    () => updateOnQueryChange(searchHistoryItems, searchInputValue),
    [searchHistoryItems, searchInputValue],
  );
}
