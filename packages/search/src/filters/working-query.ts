import type { RangePair } from '@qv/design-system';
import type { QueryData } from '../query/query-data';
import { type FacetRange, RANGE_FROM, RANGE_TO, type RangeFacet } from './facet';
import { getSelectedValues, readValue } from './selection';

// How each choice on the filter screen yields the next working query: the one that is edited before it is applied.

interface Queries {
  working: QueryData;
  initial: QueryData;
}

export const withoutKeys = (queryData: QueryData, keys: readonly string[]) =>
  Object.fromEntries(Object.entries(queryData).filter(([key]) => !keys.includes(key))) as QueryData;

/** What the grid began with can't be taken away: a list may grow, any other value stays. */
export function mergeQueryConfig({
  updatedQueryConfig: updated,
  initialQueryConfig: initial,
}: {
  updatedQueryConfig?: QueryData;
  initialQueryConfig: QueryData;
}): QueryData {
  const kept = Object.entries(initial).map(([key, value]) => {
    const added = readValue(updated, key);
    return [key, Array.isArray(value) && Array.isArray(added) ? [...new Set([...value, ...added])] : value];
  });
  return {
    ...updated,
    ...(Object.fromEntries(kept) as QueryData),
    sort: updated?.sort || initial.sort,
    query: updated?.query || initial.query,
  };
}

export function withValue({ working, initial }: Queries, key: string, name: string) {
  const names = [...getSelectedValues({ queryData: working, key }), name];
  return mergeQueryConfig({ updatedQueryConfig: { ...working, [key]: names }, initialQueryConfig: initial });
}

export function withoutValue({ working, initial }: Queries, key: string, name: string) {
  const names = readValue(working, key);
  const updatedQueryConfig =
    Array.isArray(names) && names.length > 1
      ? { ...working, [key]: names.filter(other => other && other !== name) }
      : withoutKeys(working, [key]);
  return mergeQueryConfig({ updatedQueryConfig, initialQueryConfig: initial });
}

/** The slider has whole numbers only, so its ends are the facet's ends rounded outward. */
export const getRangeEnds = ([from, to]: Readonly<RangePair>, { minValue, maxValue }: FacetRange) => ({
  isAtStart: from === minValue || from === Math.floor(minValue),
  isAtEnd: to === maxValue || to === Math.ceil(maxValue),
});

/** A bound that limits nothing is left out. */
export function withPrice(working: QueryData, [from, to]: Readonly<RangePair>, { key, range }: RangeFacet): QueryData {
  const [fromKey, toKey] = [`${key}.${RANGE_FROM}`, `${key}.${RANGE_TO}`];
  const { isAtStart, isAtEnd } = getRangeEnds([from, to], range);
  return {
    ...withoutKeys(working, [fromKey, toKey]),
    ...(from && !isAtStart && { [fromKey]: from }),
    ...(to && !isAtEnd && { [toKey]: to }),
  };
}

export const withoutFilters = ({ working, initial }: Queries): QueryData => ({ ...initial, query: working.query });
