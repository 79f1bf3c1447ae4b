/*
 * Draws one review as a card of fixed height that opens the full review on the web. Author and
 * text are shortened before they are laid out, and a shortened text brings a second button that
 * leads to the same place. Since the height is fixed, the styles settle which part yields when
 * space runs short.
 */
import { GiftIcon, Pressable, Text, theme } from '@qv/design-system';
import { memo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { ProductTestimonialRating } from '../review/product-testimonial-rating';
import { routeToRealReview } from '../review/ratings-page';
import { t } from '../texts/translations';
import { trackReviewTeaserItemPress } from '../tracking/review-tracking';
import { ITEM_GAP, useReviewHeight } from './layout';
import type { ReviewTeaserReview } from './teaser-data';
import { cutReviewText, truncateText } from './truncate';

/**
 * Counts the dots loosely: "Christine" fits, "Christiane" becomes "Christia...".
 */
const AUTHOR_LENGTH = 9;

interface ReviewViewProps extends ReviewTeaserReview {
  wob: number;
  /**
   * Missing for a single review, which then counts as place 0, the same as in its seen report.
   */
  index?: number;
  /**
   * Adds the gap after a slide; a single card goes without and fills the width.
   */
  isSliderElement?: boolean;
}

export const ReviewView = memo(function ReviewView({ wob, index = 0, isSliderElement, ...review }: ReviewViewProps) {
  const { reviewId, rating, author, reviewSubmission, title, isIncentivized } = review;
  // The cut text serves both the card and the accessibility hint, so a screen reader hears no more
  // than is shown.
  const { text, isTruncated } = cutReviewText(review.reviewText);
  const showMore = t('reviewTeaser.reviewSlider.review.showMore');
  // Grows with the font scale, so five lines of larger type still find room.
  const height = useReviewHeight();

  // Shared by the card and "show more". The inner button takes the touch for itself, so one press
  // gives one report. Tracking comes first, because routing reports the ratings page and the order
  // of the two events is tested.
  function open() {
    trackReviewTeaserItemPress(wob, 'reviews', index, reviewId);
    routeToRealReview(reviewId, wob);
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('reviewTeaser.reviewSlider.review.a11y')}
      // The label takes the place of the card's texts, and is the same on every card.
      accessibilityHint={`${title}. ${text}`}
      borderRadius={theme.radius.m.value}
      throttleDuration={300}
      onPress={open}
      containerStyle={[styles.card, { height }, isSliderElement && styles.inSlider]}
      style={styles.content}
    >
      <View style={styles.row}>
        <ProductTestimonialRating starsCount={rating} />
        <Text size="s" textAlign="right" flexShrink={1}>
          {`${truncateText(author, AUTHOR_LENGTH)} ${reviewSubmission}`}
        </Text>
      </View>
      <View style={styles.row}>
        <Text weight="medium" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {isIncentivized && (
          <View testID="product-test-badge">
            <GiftIcon size={18} />
          </View>
        )}
      </View>
      <Text numberOfLines={5} style={[styles.text, Platform.OS === 'android' && styles.androidText]}>
        {text}
      </Text>
      {isTruncated && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={showMore}
          disableRipple
          throttleDuration={300}
          onPress={open}
          style={styles.showMore}
        >
          <Text color="color2" textDecorationLine="underline">
            {showMore}
          </Text>
        </Pressable>
      )}
    </Pressable>
  );
});

const { spacingNext } = theme.dimension.spacing;
/**
 * The content fills the card through its flex of 1, which gives the automatic top margin of
 * showMore the free space to push the link to the bottom edge.
 */
const styles = StyleSheet.create({
  card: {
    ...theme.shadow,
    borderWidth: 1,
    borderColor: theme.palette.color9.hex,
    borderRadius: theme.radius.m.value,
    backgroundColor: theme.palette.color5.hex,
  },
  inSlider: { marginEnd: ITEM_GAP },
  content: { flex: 1, gap: spacingNext.xs.value, padding: spacingNext.s.value },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacingNext.xxs.value },
  title: { width: '90%' },
  // Where the lines above wrap, it is the review that gives way.
  text: { flexShrink: 1 },
  androidText: { lineHeight: theme.typography.lineHeight.l.value },
  showMore: { alignSelf: 'flex-start', marginTop: 'auto' },
});
