/*
 * Draws the row of dots under the photos. It is a plain function without state or hooks, called
 * while `LoadedGallery` draws, and the dot at `photoIndexInReview` stands out.
 */
import { theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { ReviewData } from '../review/review';

/** A dot for each photo of the review that is shown. */
export function renderPhotoIndicators(reviews: readonly ReviewData[], reviewIndex: number, photoIndexInReview: number) {
  // A review that isn't there counts as one without photos, and then no row is drawn.
  const positions = reviews[reviewIndex]?.photos.map((_, position) => position) ?? [];
  if (positions.length === 0) return null;
  return (
    <View style={styles.row}>
      {positions.map(position => (
        <View
          key={position}
          testID="photo-dot"
          style={[styles.dot, position === photoIndexInReview && styles.inView]}
        />
      ))}
    </View>
  );
}

const { xs } = theme.dimension.spacing.spacingNext;

/**
 * Scaling leaves the layout alone: a dot drawn 5.6 wide still takes up 8, so the row doesn't shift
 * when the photo changes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: xs.value },
  // The two colours are close: the size tells them apart.
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.palette.color10.hex,
    transform: [{ scale: 0.7 }],
  },
  inView: { backgroundColor: theme.palette.color2.hex, transform: [{ scale: 1 }] },
});
