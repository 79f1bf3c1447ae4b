/*
 * Puts the rating line, and in Germany the testimonial below it, into one error boundary. Without
 * a config `showsReviews` is false, so the rating line stands alone.
 */
import { ErrorBoundary, useGlobalConfig } from '@qv/core';
import { Testimonial } from '../testimonial/testimonial';
import { showsReviews } from './country';
import { errorContext } from './error-context';
import { ProductRatingDetails, type RatingSectionProps } from './product-rating-details';

/** Under the product's headline. */
export function RatingSection(props: RatingSectionProps) {
  const config = useGlobalConfig();
  return (
    <ErrorBoundary errorContext={errorContext}>
      <ProductRatingDetails {...props} />
      {showsReviews(config) && <Testimonial productId={props.wob} />}
    </ErrorBoundary>
  );
}
