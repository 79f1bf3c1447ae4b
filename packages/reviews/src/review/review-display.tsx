/*
 * Shows one review as a scrolling page and turns its scroll position into an open or closed
 * detail. Each scroll event passes `isIgnored` first; what remains is compared with the state last
 * reported, and only a change is tracked and handed on to the modules. After that the photos glide
 * to their new share and the parent hears the offset. The reported state lives outside the
 * component, while `detailOpen` is this component's own copy for `ReviewModules`.
 */
import { GiftIcon, Text, theme } from '@qv/design-system';
import { memo, useEffect, useRef, useState } from 'react';
import { type Animated, type NativeScrollEvent, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getSpokenRating } from '../stars/product-rating';
import { trackReviewGalleryInteraction } from '../tracking/review-tracking';
import { ReviewModules } from './modules/review-modules';
import { ProductTestimonialRating } from './product-testimonial-rating';
import type { ReviewData, Wob } from './review';
import { PHOTO_SHARE, THUMBNAIL_BAR_HEIGHT } from './room';
import { useGlide } from './use-glide';

const { m, s, xs, xxs } = theme.dimension.spacing.spacingNext;
const DETAIL_OPENS_BEYOND = 100;
/**
 * Lets the last lines scroll clear of the thumbnail bar. `isIgnored` has to subtract the same
 * padding as the styles add, or a short review would be measured as too long.
 */
const BELOW_REVIEW = THUMBNAIL_BAR_HEIGHT + m.value;

// One for the whole app: what analytics last heard, in whichever gallery.
let isDetailReportedOpen = false;

/** A bounce past the end doesn't count, nor does a short review, unless it is back at its top after a longer one. */
function isIgnored(scroll: NativeScrollEvent, padding: number, windowHeight: number) {
  const { contentOffset, contentSize, layoutMeasurement } = scroll;
  // This has to come first: the top counts for a review of any length, and without it a short
  // review could never close the detail.
  if (contentOffset.y <= 0) return false;
  // With 1000 of content in a view of 600 the end lies at 400, so an offset of 401 is a bounce.
  const isPastEnd = contentOffset.y > contentSize.height - layoutMeasurement.height;
  // In a window 800 high, review and modules together need at least 240 without the padding.
  return isPastEnd || contentSize.height - padding < (windowHeight / 10) * 3;
}

interface ReviewDisplayProps {
  wob: Wob;
  reviewData: ReviewData;
  /** The photos' share of the screen: they make room for a review that is being read. */
  photoFlex: Animated.Value;
  galleryViewHeight: number;
  onScroll: (offset: number) => void;
}

/**
 * `memo` compares the props one by one, so a parent that passes a new `onScroll` at each render
 * would lose its effect.
 */
export const ReviewDisplay = memo(function ReviewDisplay({
  wob,
  reviewData,
  photoFlex,
  galleryViewHeight,
  onScroll,
}: ReviewDisplayProps) {
  const { reviewId, rating, author, reviewSubmission, isIncentivized, title, reviewText, modules } = reviewData;
  const { height: windowHeight } = useWindowDimensions();
  const [detailOpen, setDetailOpen] = useState(false);
  // The share changes the layout, which the native driver can't animate, hence false.
  const resizePhotos = useGlide(photoFlex, 100, false);
  const paddingTop = galleryViewHeight + xs.value;

  const scrollView = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each review begins at its top
  useEffect(() => {
    // The same scroll view serves the next review and would otherwise keep the offset of the last
    // one.
    scrollView.current?.scrollTo({ y: 0, animated: false });
  }, [reviewId]);

  function followScroll(scroll: NativeScrollEvent) {
    if (isIgnored(scroll, paddingTop + BELOW_REVIEW, windowHeight)) return;
    // Exactly 100 is still closed.
    const isOpen = scroll.contentOffset.y > DETAIL_OPENS_BEYOND;
    if (isOpen !== isDetailReportedOpen) {
      trackReviewGalleryInteraction(isOpen ? 'detailOpen' : 'detailClose', wob, reviewId);
      isDetailReportedOpen = isOpen;
      setDetailOpen(isOpen);
    }
    // Runs for every event that counts, not just for a change; `useGlide` drops a repeated target.
    resizePhotos(isOpen ? PHOTO_SHARE.whileReading : PHOTO_SHARE.usual);
    onScroll(scroll.contentOffset.y);
  }

  return (
    <ScrollView
      ref={scrollView}
      testID="review"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => followScroll(nativeEvent)}
      contentContainerStyle={[styles.content, { paddingTop }]}
    >
      <View style={styles.review}>
        <View style={styles.head}>
          <View accessible accessibilityRole="image" accessibilityLabel={getSpokenRating(rating)}>
            <ProductTestimonialRating starsCount={rating} starSize={24} />
          </View>
          <Text size="s" style={styles.author}>{`${author} ${reviewSubmission}`}</Text>
        </View>
        {isIncentivized && (
          <View style={styles.badge}>
            <GiftIcon size={18} />
            <Text size="s" weight="bold" color="color2">
              Produkttest
            </Text>
          </View>
        )}
        <Text weight="medium" numberOfLines={1} width="90%">
          {title}
        </Text>
        <Text>{reviewText}</Text>
      </View>
      {modules.length > 0 && <ReviewModules {...{ modules, reviewId, wob, detailOpen }} />}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: { paddingHorizontal: m.value, paddingBottom: BELOW_REVIEW, gap: m.value },
  review: { gap: xs.value },
  head: { flexDirection: 'row', alignItems: 'center', gap: s.value },
  author: { flex: 1, textAlign: 'right' },
  badge: { flexDirection: 'row', alignItems: 'center', gap: xxs.value },
});
