const isPlain = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) || (typeof value === 'object' && value?.constructor === Object && !('$$typeof' in value));

/** Looks into lists and plain records. Anything else equals only itself: the keys of a map, a date or an element don't tell what it holds. */
export function deepEqual(first: unknown, second: unknown): boolean {
  if (Object.is(first, second)) return true;
  if (!isPlain(first) || !isPlain(second) || first.constructor !== second.constructor) return false;
  const keys = Object.keys(first);
  return (
    keys.length === Object.keys(second).length && keys.every(key => key in second && deepEqual(first[key], second[key]))
  );
}
