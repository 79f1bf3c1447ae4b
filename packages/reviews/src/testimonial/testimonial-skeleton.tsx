/*
 * Draws three placeholder bars in a block of fixed height, shown in place of the testimonial while
 * its test group is loading.
 */
import { Skeleton, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

const { color4, color9 } = theme.palette;

export const TestimonialSkeleton = () => (
  <View style={styles.block}>
    <Skeleton width="100%" height={52} backgroundColor={color4.hex} styles={styles.bar} />
    <Skeleton width="30%" height={16} backgroundColor={color4.hex} styles={styles.bar} />
    <Skeleton width="70%" height={16} backgroundColor={color4.hex} styles={styles.bar} />
  </View>
);

const { xs, s } = theme.dimension.spacing.spacingNext;

/**
 * The bars take 52 + 16 + 16 = 84 of the 128 points; gaps, padding and border share the rest.
 */
const styles = StyleSheet.create({
  block: {
    height: 128,
    alignItems: 'center',
    gap: xs.value,
    padding: s.value,
    backgroundColor: color9.hex,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color4.hex,
  },
  bar: { borderRadius: 8, opacity: 1 },
});
