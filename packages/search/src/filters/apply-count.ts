import { getDeliveryOptionsQueryParamKeys } from '../delivery-options/options';
import { INITIAL, INITIAL_SPADS, type MixedCount } from '../grid/mixed-count';
import type { QueryData } from '../query/query-data';
import { getIfActiveFacets } from './selection';

interface Counts {
  initial: QueryData;
  /** What the grid shows. */
  applied: QueryData;
  working: QueryData;
  /** The total of the last count answer. */
  counted?: number;
  history?: MixedCount['history'];
}

/** Without filters the button promises what the grid shows, which includes the sponsored products. */
export function getCount({ initial, applied, working, counted = 0, history = [] }: Counts) {
  // The grid's count follows the availability filter, which the reset takes away.
  const dropsAvailability = getDeliveryOptionsQueryParamKeys().some(key => applied[key] && !working[key]);
  if (dropsAvailability || getIfActiveFacets(initial, working)) return counted;
  const read = (id: string) => history.find(entry => entry.id === id)?.number;
  return read(INITIAL_SPADS) ?? read(INITIAL) ?? counted;
}
