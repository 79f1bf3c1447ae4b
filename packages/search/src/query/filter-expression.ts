/*
 * Turns a filter expression into query parameters by collecting its key:value tokens, or passes it
 * on whole if operators join them.
 */
import type { QueryParams } from './query-data';
import { toQueryParams } from './query-params';

const TOKENS = /\w*(?:\.\w*)?:".*?"|\w*(?:\.\w*){0,2}:[^\s"]+/g;
const OPERATOR = /\s(?:AND|OR|TO)\s|\bNOT\s|[<>=]/;

/** Reads `brandName:nelva brandName:"qv pur"` as selections. An expression with operators is left to the service. */
export function mapFiltersAttributeToFilterData(expression?: string): QueryParams | undefined {
  if (!expression) return undefined;
  // An operator inside quotes doesn't count: `name:"a AND b"` is one token and leaves nothing,
  // whereas `brandName:a OR brandName:b` leaves " OR ".
  if (OPERATOR.test(expression) && expression.replace(TOKENS, '')) return { filters: [expression] };

  const selections = new Map<string, string[]>();
  for (const token of expression.match(TOKENS) ?? []) {
    // The first colon separates, so "time:10:30" gives the key "time" and the value "10:30".
    const colon = token.indexOf(':');
    const key = token.slice(0, colon);
    const value = token.slice(colon + 1).replaceAll('"', '');
    if (key && value) selections.set(key, [...(selections.get(key) ?? []), value]);
  }
  return toQueryParams(Object.fromEntries(selections));
}
