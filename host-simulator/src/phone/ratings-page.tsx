/*
 * Recognises review addresses and shows them from the simulator's own articles, ratings and
 * reviews. The address is the page's one input: its wob picks the article, whose rating and
 * reviews are then looked up, and its bvroute can narrow the list.
 */
import { StarIcon, theme } from '@qv/design-system';
import { getRating } from '../backend/products/ratings';
import { getReviews } from '../backend/reviews/reviews';
import { assortment } from '../pictures';

export const isRatingsPage = (url: string) => url.includes('/bq/reviews/');

const Stars = ({ rating }: { rating: number }) => (
  <span role="img" aria-label={`${rating} von 5 Sternen`}>
    {[1, 2, 3, 4, 5].map(star => (
      <StarIcon key={star} size={18} color={star <= rating ? undefined : theme.palette.color4.hex} />
    ))}
  </span>
);

/** Stands for the web page with an article's reviews, or with the one review that its address names. */
export function RatingsPage({ url }: { url: string }) {
  // The address must be absolute, since URL throws on a relative one that has no base.
  const { searchParams } = new URL(url);
  // With no match the heading and the list stay empty and the page says that there are no ratings
  // yet.
  const article = assortment.find(({ wob }) => wob === Number(searchParams.get('wob')));
  const rating = article && getRating(article);
  const route = searchParams.get('bvroute');
  // Without bvroute the whole list passes; "Review/12" leaves the review whose reviewId is 12.
  const reviews = (article ? getReviews(article) : []).filter(
    ({ reviewId }) => !route || route === `Review/${reviewId}`,
  );
  return (
    <div className="ratings">
      <h2>{article && `${article.brand} ${article.name}`}</h2>
      <p>{rating ? `${rating.ratingValue} von 5 Sternen (${rating.ratingCount})` : 'Noch keine Bewertungen'}</p>
      {reviews.map(({ reviewId, rating: stars, title, text, author, age }) => (
        <article key={reviewId} className="card">
          <Stars rating={stars} />
          <h3>{title}</h3>
          <p>{text}</p>
          <small>{`${author} • ${age}`}</small>
        </article>
      ))}
      <code>{url}</code>
    </div>
  );
}
