import { View } from 'react-native';
import { SkeletonLines } from '../skeleton-lines';
import { styles } from './product-tile-view';

/** Keeps the place of a grid tile that is loading. */
export const TileSkeleton = () => (
  <View style={styles.container}>
    <View style={styles.imageSection} />
    <View style={styles.bodySection}>
      <SkeletonLines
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
