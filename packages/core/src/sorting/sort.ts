export interface SortOptions<T> {
  /** The field to compare; the items themselves when absent. */
  key?: keyof T;
  /** Ascending unless it is exactly "desc". */
  direction?: string;
}

// Values of any kind, compared as the language compares them; those that can't be compared count as equal.
// biome-ignore lint/suspicious/noExplicitAny: the operators take every value
const compare = (first: any, second: any) => (first > second ? 1 : first < second ? -1 : 0);

/** Sorts the list itself and answers it, or nothing when it is no list. */
export function sort<T>(list: T[], options?: SortOptions<T>): T[];
export function sort<T>(list: T[] | null | undefined, options?: SortOptions<T>): T[] | undefined;
export function sort<T>(list: T[] | null | undefined, { key, direction }: SortOptions<T> = {}) {
  if (!Array.isArray(list)) return undefined;
  const sign = direction === 'desc' ? -1 : 1;
  const read = (item: T) => (key === undefined ? item : item?.[key]);
  return list.sort((first, second) => sign * compare(read(first), read(second)));
}

/** Orders amounts, given as numbers or as texts that hold numbers. */
export const byDecimalValues = (first: number | string, second: number | string) =>
  compare(Number(first), Number(second));
