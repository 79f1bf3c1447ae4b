/*
 * Lists the sort orders for the app and puts entries into them, with one ranking function for each
 * order.
 */
import { isExample } from '../products/examples';
import { getRating } from '../products/ratings';
import type { Entry } from './entries';
import { getWords } from './words';

/** The lowest rank comes first. Relevance is the order of the shelf. */
const ranks = new Map<string, (entry: Entry) => number>([
  ['price_asc', ({ price }) => price],
  ['price_desc', ({ price }) => -price],
  ['rating', ({ article }) => -(getRating(article)?.ratingValue ?? 0)],
  ['new', ({ article: { wob } }) => (isExample('new', wob) ? -Number.MAX_SAFE_INTEGER : -wob)],
]);

/**
 * The position picks the translation, so the ranks must stay in the order of the country's sorts.
 */
export const getSorts = (country: string, firstKey: string) =>
  [firstKey, ...ranks.keys()].map((key, order) => ({ key, order, translation: getWords(country).sorts[order] }));

export function sortEntries(entries: readonly Entry[], key: string) {
  // An unknown or empty key leaves the order as it is.
  const rank = ranks.get(key);
  return rank ? [...entries].sort((a, b) => rank(a) - rank(b)) : entries;
}
