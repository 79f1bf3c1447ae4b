/*
 * Heads the teaser with the number of ratings and the average in stars, all of it one button. It
 * reports itself as seen and as pressed.
 */
import { useSeen } from '@qv/core';
import { Heading, Pressable } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { getShortAverage, getSpokenRating } from '../stars/product-rating';
import { ProductRatingView } from '../stars/product-rating-view';
import { t } from '../texts/translations';
import { trackReviewTeaserInteraction, trackReviewTeaserSeen } from '../tracking/review-tracking';

interface ReviewTeaserHeadingProps {
  wob: number;
  ratingCount: number;
  /**
   * Written short but spoken with one decimal: 4 reads "4" and is spoken as "4.0", while 4.25 is
   * 4.3 in both.
   */
  ratingValue: number;
}

export function ReviewTeaserHeading({ wob, ratingCount, ratingValue }: ReviewTeaserHeadingProps) {
  // With once set to false, each return to the screen is reported again, unlike the button at the
  // teaser's end.
  const seen = useSeen(0, () => trackReviewTeaserSeen(wob, 'summary'), { once: false });
  // The press handler only calls the tracking function, yet the ratings page opens as a result, as
  // the teaser's tests show. Navigating here as well would open it twice.
  return (
    <View {...seen}>
      <Pressable
        accessibilityRole="button"
        hitSlop={10}
        throttleDuration={300}
        onPress={() => trackReviewTeaserInteraction(wob, 'summary')}
        style={styles.row}
      >
        <Heading kind="secondary" style={styles.count}>
          {t('reviewTeaser.heading', { count: ratingCount })}
        </Heading>
        <ProductRatingView
          asHeading
          stars={ratingValue}
          label={getShortAverage(ratingValue)}
          accessibilityLabel={getSpokenRating(ratingValue)}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, alignItems: 'center', justifyContent: 'space-between' },
  count: { flexShrink: 1 },
});
