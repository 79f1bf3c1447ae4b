/*
 * Holds the teaser's place with pulsing bars while its data loads. The bars follow the order of
 * the loaded teaser, heading, photos, reviews and button, and take their measures from the same
 * layout module, so that little moves when the content arrives.
 */
import { PulseAnimation, Skeleton } from '@qv/design-system';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { ITEM_GAP, PHOTO_HEIGHT, teaserMargins, useReviewHeight } from './layout';

/**
 * The default height of 24 stands for a line of heading.
 */
const Bar = ({ width, height = 24 }: { width: DimensionValue; height?: number }) => (
  <Skeleton width={width} height={height} styles={styles.bar} />
);

export function ReviewTeaserSkeleton() {
  // The same hook sizes the real cards: at a font scale of 1.5 both are 330 high, at 0.8 both stay
  // at 220.
  const reviewHeight = useReviewHeight();
  return (
    <View testID="review-teaser-skeleton" style={styles.teaser}>
      <PulseAnimation>
        <View style={styles.heading}>
          <Bar width="45%" />
          <Bar width="45%" />
        </View>
        <View style={styles.photos}>
          <Bar width={180} />
          <View style={styles.slides}>
            <Bar width={165} height={PHOTO_HEIGHT} />
            <Bar width={165} height={PHOTO_HEIGHT} />
            <Bar width={165} height={PHOTO_HEIGHT} />
          </View>
        </View>
        <View style={styles.reviews}>
          <Bar width={180} />
          <View style={styles.slides}>
            <Bar width={305} height={reviewHeight} />
            <Bar width={305} height={reviewHeight} />
          </View>
        </View>
        <Bar width="100%" height={44} />
      </PulseAnimation>
    </View>
  );
}

/**
 * The hidden overflow cuts off the rows that are wider than the teaser.
 */
const styles = StyleSheet.create({
  teaser: { ...teaserMargins, overflow: 'hidden' },
  bar: { marginTop: 8, borderRadius: 8, opacity: 1 },
  heading: { flexDirection: 'row', justifyContent: 'space-between' },
  // Both run off the screen, as the sliders will.
  photos: { width: '140%' },
  reviews: { width: '170%', marginVertical: ITEM_GAP },
  slides: { flexDirection: 'row', gap: ITEM_GAP },
});
