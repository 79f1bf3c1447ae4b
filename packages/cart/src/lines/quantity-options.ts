import type { CartEntry } from '../service/records';

/** The quantities that may be ordered, with 0 to remove the line, and always the one that the line has. */
export function initSelection(entry: CartEntry, quantitySelection: readonly number[] = []) {
  return [...new Set([0, entry.quantity || 1, ...quantitySelection])]
    .sort((first, second) => first - second)
    .map(String)
    .map(text => ({ key: text, label: text, value: text }));
}
