/*
 * Loads the orders in which results can be sorted, one list for full-text search and one for other
 * grids. Both go through loadSorts, which finds the path by strategy, returns a kept list or asks
 * the service. Lists are kept by path in a map that every change of the global config replaces.
 */
import { once, subscribeGlobalConfig } from '@qv/core';
import {
  BASE_URL_KEY_PRODUCT_SEARCH,
  type QueryData,
  STRATEGY_PRODUCT_SORTS,
  STRATEGY_PRODUCT_SORTS_EDITORIAL,
} from '../query/query-data';
import { askSearchService } from '../results/search-request';
import type { SortOption } from '../results/search-result';
import { findStrategy } from '../results/strategies';

interface Sort {
  key: string;
  order: number;
  translation: string;
}

const baseUrlKey = BASE_URL_KEY_PRODUCT_SEARCH;
const initSearchSorts = () => ({ searchStrategy: STRATEGY_PRODUCT_SORTS, baseUrlKey });
const initSearchSortsEditorial = () => ({ searchStrategy: STRATEGY_PRODUCT_SORTS_EDITORIAL, baseUrlKey });

let lists = new Map<string, readonly SortOption[]>();

/**
 * Replaces the map instead of clearing it, so a pending load keeps writing to the old one.
 */
function resetSorts() {
  lists = new Map();
}
const followLocale = once(() => subscribeGlobalConfig(resetSorts));

async function loadSorts(queryData: QueryData): Promise<readonly SortOption[]> {
  const { path } = findStrategy(queryData.searchStrategy);
  // Subscribes with the first load, before the map is picked up below.
  followLocale();
  // An answer for a former locale goes into that locale's lists, which nobody reads any more.
  const listsOfLocale = lists;
  const known = listsOfLocale.get(path);
  // An empty list doesn't count as known and is asked for again.
  if (known?.length) return known;

  const answer = await askSearchService(path, {}, queryData.baseUrlKey);
  if (!Array.isArray(answer)) throw new Error('The sorts are no list.');
  // Entries b with order 2 and a with order 1 come out as a, b; the order itself is then dropped.
  const options = (answer as Sort[])
    .sort((a, b) => a.order - b.order)
    .map(({ key, translation }) => ({ key, name: translation }));
  listsOfLocale.set(path, options);
  return options;
}

/** The orders of a full-text search. */
export const getSorts = () => loadSorts(initSearchSorts());
/** The orders of every other grid. */
export const getSortsEditorial = () => loadSorts(initSearchSortsEditorial());
