/**
 * Services say "absent" in two ways, and default values catch only one: fields and list entries that are `null` are left
 * out, at any depth. In a list of lists they become `undefined`, because there the place of an entry says what it is.
 */
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(entry => entry !== null).map(withoutNullsInPlace);
  if (typeof value !== 'object' || value === null) return value;
  const present = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(present.map(([name, field]) => [name, withoutNulls(field)]));
}

const withoutNullsInPlace = (entry: unknown): unknown =>
  Array.isArray(entry)
    ? entry.map(cell => (cell === null ? undefined : withoutNullsInPlace(cell)))
    : withoutNulls(entry);
