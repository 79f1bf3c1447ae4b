import { once, subscribeGlobalConfig } from '@qv/core';
import { askSearchService } from '../results/search-request';
import type { SortOption } from '../results/search-result';

interface Sort {
  key: string;
  order: number;
  translation: string;
}

let lists = new Map<string, readonly SortOption[]>();

function resetSorts() {
  lists = new Map();
}
const followLocale = once(() => subscribeGlobalConfig(resetSorts));

async function loadSorts(path: string): Promise<readonly SortOption[]> {
  followLocale();
  // An answer for a former locale goes into that locale's lists, which nobody reads any more.
  const listsOfLocale = lists;
  const known = listsOfLocale.get(path);
  if (known?.length) return known;

  const answer = await askSearchService(path);
  if (!Array.isArray(answer)) throw new Error('The sorts are no list.');
  const options = (answer as Sort[])
    .sort((a, b) => a.order - b.order)
    .map(({ key, translation }) => ({ key, name: translation }));
  listsOfLocale.set(path, options);
  return options;
}

/** The orders of a full-text search. */
export const getSorts = () => loadSorts('sorts');
/** The orders of every other grid. */
export const getSortsEditorial = () => loadSorts('sorts/editorial');
