/**
 * Compares two values by content: identical ones pass at once, otherwise both must be non-null
 * objects with equally many keys and, recursively, equal values.
 */
const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

export function deepEqual(first: unknown, second: unknown): boolean {
  if (first === second) return true;
  if (!isObject(first) || !isObject(second)) return false;
  const keys = Object.keys(first);
  // The `in` check tells { a: undefined } from { b: undefined }, whose key counts and looked-up
  // values agree.
  return (
    keys.length === Object.keys(second).length && keys.every(key => key in second && deepEqual(first[key], second[key]))
  );
}
