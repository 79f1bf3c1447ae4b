export interface SearchHistoryEntry {
  /** Trimmed, in lower case. */
  term: string;
  /** When it was last searched for, in milliseconds since 1970. */
  date: number;
}

/** The newest first, no term twice. */
export type SearchHistoryEntries = readonly SearchHistoryEntry[];

const MAX_NUMBER_OF_SEARCH_HISTORY_ITEMS = 3;
const MAX_NUMBER_OF_SEARCH_HISTORY_ITEMS_ON_EMPTY_TERM = 8;
const MAX_DURATION_TO_SAVE_HISTORY_ITEM_IN_MS = 90 * 24 * 60 * 60 * 1000;
const LONGEST_TERM = 128;
const LONGEST_LIST = 20_000;

/** The very same list when nothing goes, so that it is neither drawn nor stored again. */
function keep(entries: SearchHistoryEntries, stays: (entry: SearchHistoryEntry) => boolean) {
  const kept = entries.filter(stays);
  return kept.length === entries.length ? entries : kept;
}

export const withoutTerm = (entries: SearchHistoryEntries, term: string) => keep(entries, entry => entry.term !== term);

export const withoutOutdated = (entries: SearchHistoryEntries, now: number) =>
  keep(entries, ({ date }) => date > now - MAX_DURATION_TO_SAVE_HISTORY_ITEM_IN_MS);

export function withSearch(entries: SearchHistoryEntries, text: string, date: number): SearchHistoryEntries {
  const term = text.trim().toLowerCase();
  if (!term || term.length > LONGEST_TERM) return entries;
  return [{ term, date }, ...withoutTerm(entries, term)].slice(0, LONGEST_LIST);
}

/** The terms to offer for the text of the field. */
export function updateOnQueryChange(entries: SearchHistoryEntries, text: string) {
  const typed = text.toLowerCase();
  return entries
    .filter(({ term }) => term.startsWith(typed))
    .slice(0, typed ? MAX_NUMBER_OF_SEARCH_HISTORY_ITEMS : MAX_NUMBER_OF_SEARCH_HISTORY_ITEMS_ON_EMPTY_TERM)
    .map(({ term }) => term);
}
