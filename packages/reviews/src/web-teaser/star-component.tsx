import { clamp, StarIcon, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

const SIZE = 20;

/** To how many percent each star is filled. */
export const createStars = (count: number, value: number) =>
  Number.isNaN(value) ? [] : Array.from({ length: count }, (_, star) => clamp(value - star, 0, 1) * 100);

/** One star, filled from the left to `value` percent. */
export function StarComponent({ value }: { value: number }) {
  if (value === 100) return <StarIcon size={SIZE} />;
  return (
    <View>
      <StarIcon size={SIZE} color={theme.palette.color4.hex} />
      {value > 0 && (
        <View style={[styles.partialStar, { width: (value / 100) * SIZE }]}>
          <StarIcon size={SIZE} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ partialStar: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' } });
