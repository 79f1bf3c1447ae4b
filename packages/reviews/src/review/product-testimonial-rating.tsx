/*
 * Draws a review's rating as a row of five star icons, each of which decides alone whether it is
 * filled.
 */
import { StarIcon, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

const POSITIONS = [1, 2, 3, 4, 5];

interface RatingProps {
  starsCount: number;
  starSize?: number;
}

/** The five whole stars of one review: 3.5 fills three. */
export function ProductTestimonialRating({ starsCount, starSize }: RatingProps) {
  return (
    <View style={styles.row}>
      {POSITIONS.map(position => (
        <Star key={position} position={position} starsCount={starsCount} starSize={starSize} />
      ))}
    </View>
  );
}

/**
 * A filled star is given no colour, which leaves the icon its own. With a count of 4.75 the fifth
 * star is painted in `color4`, as 5 is more than 4.75.
 */
export function Star({ position, starsCount, starSize = 17 }: RatingProps & { position: number }) {
  return <StarIcon size={starSize} color={position <= starsCount ? undefined : theme.palette.color4.hex} />;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
