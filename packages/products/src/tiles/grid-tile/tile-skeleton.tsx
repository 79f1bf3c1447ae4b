import { View } from 'react-native';
import { SkeletonLines, type TileSkeletonProps } from '../skeleton-lines';
import { styles } from './product-tile-view';

/** Keeps the place of a grid tile that is loading. */
export const TileSkeleton = ({ isStill }: TileSkeletonProps) => (
  <View style={styles.container}>
    <View style={styles.imageSection} />
    <View style={styles.bodySection}>
      <SkeletonLines
        isStill={isStill}
        lines={[
          ['33%', 20],
          ['33%', 10],
          ['100%', 20],
          ['100%', 20],
          ['66%', 10],
          ['66%', 10],
        ]}
      />
    </View>
  </View>
);
