import type { Article } from '../../pictures';
import { isExample } from './examples';

/** What tiles and the detail page tell of an article's reviews; nothing when it has none. */
export function getRating({ wob }: Pick<Article, 'wob'>) {
  if (isExample('withoutRatings', wob)) return undefined;
  if (wob === 649007) return { ratingValue: 4.3, ratingCount: 12 };
  if (isExample('withOneRating', wob)) return { ratingValue: 5, ratingCount: 1 };
  return { ratingValue: (35 + (wob % 15)) / 10, ratingCount: 14 + (wob % 390) };
}
