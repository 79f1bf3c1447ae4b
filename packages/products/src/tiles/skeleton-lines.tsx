import { PulseAnimation, Skeleton, theme } from '@qv/design-system';
import { type DimensionValue, StyleSheet, View } from 'react-native';

export interface TileSkeletonProps {
  /** For a tile that has failed, and may take long to come. */
  isStill?: boolean;
}

interface SkeletonLinesProps extends TileSkeletonProps {
  /** The width and the height of each. */
  lines: readonly (readonly [width: DimensionValue, height: number])[];
}

/** Stands in for what a tile is loading. */
export function SkeletonLines({ lines, isStill }: SkeletonLinesProps) {
  const Frame = isStill ? View : PulseAnimation;
  return (
    <Frame style={styles.lines}>
      {[...lines.entries()].map(([line, [width, height]]) => (
        <Skeleton key={line} width={width} height={height} backgroundColor={theme.palette.color4.hex} />
      ))}
    </Frame>
  );
}

const styles = StyleSheet.create({ lines: { gap: 10 } });
