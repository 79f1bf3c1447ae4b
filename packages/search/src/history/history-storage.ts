import { Storage } from '@qv/core';
import type { SearchHistoryEntries } from './entries';

interface Stored {
  state?: { searchHistoryItems?: SearchHistoryEntries };
  version?: number;
}

// Not by the phone's language: a Turkish one would make "ıt" of "IT".
const getSearchHistoryStorageName = (localeCountry: string) => `${localeCountry.toLowerCase()}-search-history`;

/** Fails only when the host does: what it holds and can't be read is an empty list. */
export async function readSearchHistory(localeCountry: string): Promise<SearchHistoryEntries> {
  try {
    const entries = (await Storage.read<Stored>(getSearchHistoryStorageName(localeCountry)))?.state?.searchHistoryItems;
    if (!Array.isArray(entries)) return [];
    return entries.filter(entry => typeof entry?.term === 'string' && typeof entry.date === 'number');
  } catch (error) {
    if (error instanceof SyntaxError) return [];
    throw error;
  }
}

export const storeSearchHistory = (localeCountry: string, searchHistoryItems: SearchHistoryEntries) =>
  Storage.store(getSearchHistoryStorageName(localeCountry), {
    state: { searchHistoryItems },
    version: 0,
  } satisfies Stored);
