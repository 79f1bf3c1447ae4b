import { type ColorName, Heading, STAR_COLOR, Text, theme } from '@qv/design-system';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { getStarsImage, STARS_VIEW_BOX } from './stars-image';

const ALL_STARS = getStarsImage(5);

const Stars = memo(function Stars({ value }: { value: number }) {
  const filled = getStarsImage(value);
  return (
    <Svg width={100} height={20} viewBox={STARS_VIEW_BOX} style={styles.stars} aria-hidden>
      <Path d={ALL_STARS} fill={theme.palette.color4.hex} />
      {!!filled && <Path d={filled} fill={STAR_COLOR} />}
    </Svg>
  );
});

export interface ProductRatingViewProps {
  accessibilityLabel: string;
  label: ReactNode;
  color?: ColorName;
  stars: number;
  asHeading?: boolean;
}

/** Five stars and a label. The row is no stop of its own for a screen reader: it always lies in something pressable. */
export function ProductRatingView({ accessibilityLabel, label, color, stars, asHeading }: ProductRatingViewProps) {
  return (
    <View accessibilityLabel={accessibilityLabel} style={[styles.row, !asHeading && styles.fullWidth]}>
      <Stars value={stars} />
      {asHeading ? (
        <Heading kind="secondary">{label}</Heading>
      ) : (
        <Text size="s" color={color} style={styles.label}>
          {label}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.dimension.spacing.xxs.value },
  fullWidth: { width: '100%' },
  // The first star's own margin would set it off from the text below.
  stars: { marginStart: -2, flexShrink: 1 },
  // On a narrow tile the stars give way, so that a number isn't broken; only a long label wraps.
  label: { maxWidth: '70%' },
});
