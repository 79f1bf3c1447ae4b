const isPlain = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) || (typeof value === 'object' && value?.constructor === Object && !('$$typeof' in value));

/** Looks into lists and plain records only. swr's own comparison takes any two maps for equal, and walks into elements. */
export function isSameData(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isPlain(one) || !isPlain(other) || one.constructor !== other.constructor) return false;
  const names = Object.keys(one);
  return (
    names.length === Object.keys(other).length &&
    names.every(name => name in other && isSameData(one[name], other[name]))
  );
}
