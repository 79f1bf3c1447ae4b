import type { QueryParams, QueryValue } from './query-data';

/** They decide where a request goes, or what a record inherits. */
const RESERVED_KEYS = ['searchStrategy', 'baseUrlKey', 'searchType', '__proto__'];

const isPlain = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

function toQueryValue(key: string, value: unknown): QueryValue | undefined {
  if (RESERVED_KEYS.includes(key) || !(isPlain(value) || Array.isArray(value))) return undefined;
  if (key === 'query' || key === 'sort') return String(value);
  if (key === 'currentPage') return Number(value) || 0;
  return value as QueryValue;
}

/** What a link, an editor or the host may put into a query. */
export const toQueryParams = (fields: object = {}): QueryParams =>
  Object.fromEntries(
    Object.entries(fields)
      .map(([key, value]) => [key, toQueryValue(key, value)])
      .filter(([, value]) => value !== undefined),
  );
