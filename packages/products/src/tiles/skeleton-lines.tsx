import { PulseAnimation, Skeleton, theme } from '@qv/design-system';
import { type DimensionValue, StyleSheet, View } from 'react-native';

/** Stands in for what a tile is loading: the width and the height of each line. */
export const SkeletonLines = ({ lines }: { lines: readonly (readonly [width: DimensionValue, height: number])[] }) => (
  <PulseAnimation>
    <View style={styles.lines}>
      {[...lines.entries()].map(([line, [width, height]]) => (
        <Skeleton key={line} width={width} height={height} backgroundColor={theme.palette.color4.hex} />
      ))}
    </View>
  </PulseAnimation>
);

const styles = StyleSheet.create({ lines: { gap: 10 } });
