/** Whether there is nothing in a text, a list or a record. Numbers and flags hold nothing either. */
export function isEmpty(value: unknown): boolean {
  if (!value) return true;
  const { length } = value as { length?: unknown };
  if (typeof length === 'number') return length === 0;
  return typeof value !== 'object' || Object.keys(value).length === 0;
}
