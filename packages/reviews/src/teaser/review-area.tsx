/*
 * Shows the teaser's reviews, a lone one as a card of full width and several in a slider. The two
 * forms also differ in how they report what was seen: the slider follows its slides, the single
 * card reports once for itself.
 */
import { useSeen } from '@qv/core';
import { Slider } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { trackReviewTeaserSeen } from '../tracking/review-tracking';
import { sliderInset, sliderOutset } from './layout';
import { ReviewView } from './review-view';
import type { ReviewTeaserReview } from './teaser-data';
import { cutReviewText } from './truncate';
import { useSliderVisibility } from './use-slider-visibility';

interface ReviewAreaProps {
  reviews: readonly ReviewTeaserReview[];
  wob: number;
}

export function ReviewArea({ reviews, wob }: ReviewAreaProps) {
  const [first, second] = reviews;
  // An empty list would end up in the slider; LoadedTeaser leaves this area out in that case.
  return first && !second ? <SingleReview review={first} wob={wob} /> : <ReviewSlider reviews={reviews} wob={wob} />;
}

function ReviewSlider({ reviews, wob }: ReviewAreaProps) {
  const { onItemVisibilityChange, ...watched } = useSliderVisibility(reviews, 'reviews', wob);
  return (
    <View {...watched} style={styles.outside}>
      <Slider
        testID="teaser-reviews"
        items={reviews}
        slidesPerView={1.25}
        keyExtractor={review => review.reviewId}
        renderItem={(review, index) => <ReviewView isSliderElement {...review} wob={wob} index={index} />}
        onItemVisibilityChange={onItemVisibilityChange}
        styles={{ innerContainerStyle: styles.inside }}
      />
    </View>
  );
}

function SingleReview({ review, wob }: { review: ReviewTeaserReview; wob: number }) {
  // The card cuts the text again with the same function, so the report agrees with what the card
  // shows.
  const { isTruncated } = cutReviewText(review.reviewText);
  const seen = useSeen(0, () =>
    trackReviewTeaserSeen(wob, 'reviews', { index: 0, isTruncated, reviewId: review.reviewId }),
  );
  return (
    <View {...seen}>
      <ReviewView {...review} wob={wob} />
    </View>
  );
}

// The slider would cut off the cards' shadows.
const SHADOW_ROOM = 6;
/**
 * The padding of 6 inside makes room for the shadows, and the margin of -6 outside takes it back,
 * so the distance to the neighbours stays the same. Change both together.
 */
const styles = StyleSheet.create({
  outside: { ...sliderOutset, marginVertical: -SHADOW_ROOM },
  inside: { ...sliderInset, paddingVertical: SHADOW_ROOM },
});
