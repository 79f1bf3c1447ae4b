/*
 * Draws the product's rating as one pressable line and decides where a press leads. The A/B test's
 * group chooses between a scroll on the same page and the ratings web page. Participation is
 * reported once the group is known, a click with each press.
 */
import { useAbTest } from '@qv/core';
import { Pressable, Text } from '@qv/design-system';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { openRatingsPage } from '../review/ratings-page';
import { describeRating, type ProductRating } from '../stars/product-rating';
import { ProductRatingView } from '../stars/product-rating-view';
import { t } from '../texts/translations';

/** In group "b" the rating line leads to the reviews further down, not to the web page. */
const RATING_LINE_TEST = 'GRUM-18725';

export interface RatingSectionProps extends ProductRating {
  wob: number;
  /**
   * Where it is missing, group "b" gets the web page too.
   */
  scrollToPlacementSection?: () => void;
}

/**
 * Only the amount is underlined, not the average or the brackets. It is also returned as plain
 * text, because the accessibility label can't be built from the `label` element.
 */
function useProductRatings({ ratingValue, ratingCount }: ProductRating) {
  const { stars, average, accessibilityLabel } = describeRating(ratingValue);
  // A missing count is taken as 0, for which the German text is an invitation to rate, "Produkt
  // bewerten".
  const amount = t('ratings.ratingAmountLabel', { count: ratingCount ?? 0 });
  const label = (
    <Text size="s" color="color2">
      {`${average} (`}
      <Text size="s" color="color2" textDecorationLine="underline">
        {amount}
      </Text>
      )
    </Text>
  );
  return { stars, label, accessibilityLabel, amount };
}

export function ProductRatingDetails({ wob, scrollToPlacementSection, ...rating }: RatingSectionProps) {
  const { group, loading, trackAbTestParticipation, trackAbTestClick } = useAbTest(RATING_LINE_TEST);
  useEffect(() => {
    // While the group is loading, or when it is empty, nobody takes part.
    if (group && !loading) trackAbTestParticipation();
  }, [group, loading, trackAbTestParticipation]);

  const showReviews = () => {
    // Reported before the choice, so clicks count in every group, even an empty one.
    trackAbTestClick();
    // Either case of the letter counts: "B" scrolls like "b".
    if (group.toLowerCase() === 'b' && scrollToPlacementSection) scrollToPlacementSection();
    else openRatingsPage(wob);
  };

  // `amount` is taken out here, so that the rest can be spread into the rating view.
  const { amount, ...line } = useProductRatings(rating);
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={`${line.accessibilityLabel}, ${amount}`}
      disableRipple
      onPress={showReviews}
      style={styles.pressArea}
    >
      <ProductRatingView {...line} color="color2" />
    </Pressable>
  );
}

// Twice as high as the line, without moving its neighbours.
const styles = StyleSheet.create({ pressArea: { paddingVertical: 10, marginVertical: -10 } });
