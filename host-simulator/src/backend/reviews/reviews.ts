/*
 * Builds the reviews shown for an article. The wording comes from getOpinions or, for one article,
 * from a ready list; author, votes and photo count are computed from the article number, so
 * repeated calls agree. getReviews then cuts the list to the rating count and adds ids and photo
 * URLs.
 */
import { type Article, snapshotUrl } from '../../pictures';
import { getRating } from '../products/ratings';
import { OAT_SHAMPOO, oatShampooReviews } from './oat-shampoo';
import { getOpinions } from './opinions';
import type { WrittenReview } from './written-review';

/**
 * Eleven names and a step of 3 share no divisor, so write uses each name once before one comes
 * back; a list of twelve would repeat after four.
 */
const authors = [
  'Franzi',
  'Jonas M.',
  'Sonnenblume77',
  'Derya',
  'Uli',
  'Christiane',
  'Lena_B',
  'Matze',
  'Ronja',
  'Ingrid S.',
  'Kaffeetante',
];
const ages = ['vor 4 Tagen', 'vor 2 Wochen', 'vor einem Monat', 'vor 5 Monaten', 'vor einem Jahr'];
const inTheKitchen = ['Ernährung', 'Haushalt', 'Tier', 'Gesundheit', 'Babynahrung'];

/** The article number, divided by four, leaves the number of reviews with a photo: 0 to 3. */
function write(article: Article): readonly WrittenReview[] {
  const { wob } = article;
  if (wob === OAT_SHAMPOO) return oatShampooReviews;
  return getOpinions(article).map(([rating, title, text], index) => ({
    author: authors[(wob + index * 3) % authors.length] ?? '',
    age: ages[index] ?? '',
    rating,
    title,
    text,
    photoCount: index < wob % 4 ? 1 : 0,
    votes: [(wob >> index) % 14, (wob >> index) % 3],
  }));
}

/** An article's newest reviews, those with photos first; never more than it has ratings. */
export function getReviews(article: Article) {
  const room = article.categories.some(category => inTheKitchen.includes(category)) ? 'kitchen' : 'bathroom';
  // Runs on across all the reviews instead of starting again for each, so that every photo of the
  // article is asked for under its own number.
  let taken = 0;
  return write(article)
    .slice(0, getRating(article)?.ratingCount ?? 0)
    .map((review, index) => ({
      ...review,
      reviewId: String(article.wob * 100 + index + 1),
      photoUrls: Array.from({ length: review.photoCount }, () => snapshotUrl(article, room, taken++)),
    }));
}

export type SampleReview = ReturnType<typeof getReviews>[number];
