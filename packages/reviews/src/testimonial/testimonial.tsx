/*
 * Shows a customer's quote with a link to the full review, as one arm of an A/B test. The review
 * and the test group arrive independently: together they decide whether a card, a placeholder or
 * nothing appears, and when participation is reported.
 */
import { TrackingApi, useAbTest, useShared } from '@qv/core';
import { Pressable, Text, theme } from '@qv/design-system';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { routeToRealReview } from '../review/ratings-page';
import { trackAbTest } from '../service/ab-test-header';
import { QuoteIcon } from './quote-icon';
import { getReviewAgeDisplay } from './review-age';
import { fetchTestimonialData, type TestimonialData } from './testimonial-data';
import { TestimonialSkeleton } from './testimonial-skeleton';

/** Group "b" reads a chosen review under the rating line. */
const TESTIMONIAL_TEST = 'GRUM-16396';

export const trackTestimonialClicked = () =>
  TrackingApi.trackUserAction({ type: 'testimonial_clicked', useForPersonalization: true });

export function Testimonial({ productId }: { productId: number }) {
  const { group, loading } = useAbTest(TESTIMONIAL_TEST);
  const key = `testimonial-${productId}`;
  // The key is also the loader's input, which reads the article number after the hyphen:
  // "testimonial-649007" asks for 649007.
  const { data: review } = useShared(key, () => fetchTestimonialData(key), { sameForEveryCustomer: true });

  // Every group takes part, but only where there is a testimonial to show or to withhold.
  useEffect(() => {
    // The group goes out as received, so "B" is reported as "B" although the choice below ignores
    // case.
    if (review && group && !loading) trackAbTest(TESTIMONIAL_TEST, group, false);
  }, [review, group, loading]);

  const variant = group.toLowerCase();
  // This stands before the check for `loading`, so that no placeholder flashes up where no review
  // exists or the group is empty or "a".
  if (!review || !variant || variant === 'a') return null;
  if (loading) return <TestimonialSkeleton />;
  return variant === 'b' ? <TestimonialCard {...review} wob={productId} /> : null;
}

/**
 * The age text brings its own bullet and trailing blank, so an unusable date still leaves a
 * well-formed "Jule • zur Bewertung".
 */
function TestimonialCard({ testimonial, reviewId, userNickname, reviewDate, wob }: TestimonialData & { wob: number }) {
  const openReview = () => {
    routeToRealReview(reviewId, wob);
    trackTestimonialClicked();
  };
  return (
    <Pressable testID="testimonial" accessibilityRole="link" onPress={openReview} style={styles.card}>
      <QuoteIcon width={50} height={45} style={styles.quoteMark} />
      <Text color="color2" textAlign="center">{`„${testimonial}“`}</Text>
      <Text size="s" textAlign="center">
        {`${userNickname} ${getReviewAgeDisplay(new Date(reviewDate))}• `}
        <Text size="s" color="color2" textDecorationLine="underline">
          zur Bewertung
        </Text>
      </Text>
    </Pressable>
  );
}

const { xs, s, l } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: xs.value,
    paddingHorizontal: l.value,
    paddingTop: s.value,
    paddingBottom: xs.value,
  },
  quoteMark: { position: 'absolute', top: 0, right: 0 },
});
