/*
 * Splits a text at its known keys and merges the segments into one set of query parameters.
 */
import { mapFiltersAttributeToFilterData } from './filter-expression';
import type { QueryParams } from './query-data';

const KEYS = 'queryTerms=|filters=|sort=';
/**
 * A value has at least one character and ends before the next key, so "queryTerms=sort=new" is a
 * single segment with the value "sort=new".
 */
const SEGMENT = `(${KEYS})(.+?)(?=${KEYS}|$)`;

/** Up to three segments, as in "queryTerms=shampoo filters=brandName:nelva sort=new". */
export const QUERY_PATTERN_IN_LINKS = `(?:${SEGMENT})?(?:${SEGMENT})?${SEGMENT}`;

/**
 * An optional segment that didn't match has no key; it ends up as undefined, which spreads to
 * nothing.
 */
function readSegment(key?: string, value = ''): QueryParams | undefined {
  if (key === 'queryTerms=') return { query: value.trim() };
  if (key === 'sort=') return { sort: value.trim() };
  return mapFiltersAttributeToFilterData(value.trim());
}

/**
 * Each segment has two groups, key and value. Later segments overwrite earlier ones.
 */
export const getQueryParamsFrom = (match: RegExpMatchArray): QueryParams => ({
  ...readSegment(match[1], match[2]),
  ...readSegment(match[3], match[4]),
  ...readSegment(match[5], match[6]),
});

/** Nothing for a text without keys. */
export function readKeyedQuery(text = ''): QueryParams | undefined {
  const match = text.match(QUERY_PATTERN_IN_LINKS);
  return match ? getQueryParamsFrom(match) : undefined;
}
