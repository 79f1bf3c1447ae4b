/**
 * Decides which words the tag row holds, and builds the query text after one is added or removed.
 */
const MOST_SUGGESTIONS = 5;
const PLACEHOLDERS = Array<string>(MOST_SUGGESTIONS).fill('');

interface Row {
  selected: readonly string[];
  suggested?: readonly string[];
  isFilterActive: boolean;
  isLoading: boolean;
}

/** The words of the row; an empty text stands for one that is on its way. */
export function getShownTags({ selected, suggested = [], isFilterActive, isLoading }: Row): readonly string[] {
  if (isFilterActive) return selected;
  // Selected tags are filtered out before the cut: with a selected and a to g suggested, the row
  // is a, b, c, d, e, f.
  const shown = [...selected, ...suggested.filter(tag => !selected.includes(tag)).slice(0, MOST_SUGGESTIONS)];
  return shown.length === 0 && isLoading ? PLACEHOLDERS : shown;
}

export type TagAction = 'add' | 'remove';

export function getTaggedQuery(initialQuery = '', selected: readonly string[], tag: string, action: TagAction) {
  // With "oil" as initial query and "mild" selected, adding "bio" gives "oil bio mild".
  const tags = action === 'add' ? [tag, ...selected] : selected.filter(other => other !== tag);
  return [initialQuery, ...tags].join(' ').trim();
}
