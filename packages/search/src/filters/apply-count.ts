import { INITIAL, INITIAL_SPADS, type MixedCount } from '../grid/mixed-count';
import type { QueryData } from '../query/query-data';
import { findsSameProducts, getIfActiveFacets } from './selection';

interface Counts {
  initial: QueryData;
  working: QueryData;
  /** The total of the last count answer. */
  counted?: number;
  mixed?: MixedCount;
}

/** Without filters the button promises what the grid shows, which includes the sponsored products. */
export function getCount({ initial, working, counted = 0, mixed }: Counts) {
  // The grid may have counted for other words, fewer brands, or a store that the reset has taken away.
  if (!mixed || !findsSameProducts(mixed.queryData, working) || getIfActiveFacets(initial, working)) return counted;
  const read = (id: string) => mixed.history.find(entry => entry.id === id)?.number;
  return read(INITIAL_SPADS) ?? read(INITIAL) ?? counted;
}
