/*
 * Holds the place of the gallery while there is nothing to show yet: a photo, a review with its
 * stars and author, and a row of thumbnails, all pulsing together. It takes no props and roughly
 * follows the layout of the loaded gallery.
 */
import { PulseAnimation, Skeleton, TextSkeleton, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { ProductTestimonialRating } from '../review/product-testimonial-rating';

// The usual colour of placeholders is lost on white.
const TINT = theme.palette.color4.hex;
/**
 * The numbers serve only as keys. Eight pieces of 14% make 112% even before the gaps, so the row
 * is filled beyond its width.
 */
const THUMBNAILS = [1, 2, 3, 4, 5, 6, 7, 8];

export function PhotoGallerySkeleton() {
  return (
    <PulseAnimation style={styles.page}>
      <View testID="gallery-skeleton" style={styles.photo}>
        <Skeleton width="100%" height="80%" backgroundColor={TINT} />
      </View>
      <View style={styles.review}>
        <View style={styles.head}>
          <ProductTestimonialRating starsCount={0} starSize={24} />
          <TextSkeleton width="50%" styles={styles.author} backgroundColor={TINT} />
        </View>
        <TextSkeleton width="100%" numberOfLines={4} backgroundColor={TINT} />
      </View>
      <View style={styles.thumbnails}>
        {THUMBNAILS.map(number => (
          <Skeleton key={number} width="14%" height="95%" backgroundColor={TINT} />
        ))}
      </View>
    </PulseAnimation>
  );
}

const { m, xs, xxs } = theme.dimension.spacing.spacingNext;

/**
 * The three heights add up to 100% of the page: 70, 20 and 10. A change to one has to be made up
 * by the others. The review's part cuts off lines that don't fit.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: m.value },
  photo: { height: '70%', justifyContent: 'center' },
  review: { height: '20%', overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: xs.value },
  author: { marginBottom: 0 },
  thumbnails: { height: '10%', flexDirection: 'row', gap: xxs.value },
});
