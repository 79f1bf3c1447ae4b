import { View } from 'react-native';
import { SkeletonLines } from '../skeleton-lines';
import { styles } from './vertical-product-tile-view';

/** Keeps the place of a wide tile that is loading. */
export const VerticalTileSkeleton = () => (
  <View style={styles.container}>
    <View style={styles.imageSection}>
      <View style={imageWidth}>
        <SkeletonLines lines={[['100%', 90]]} />
      </View>
    </View>
    <View style={styles.bodySection}>
      <View style={styles.texts}>
        <SkeletonLines
          lines={[
            ['20%', 10],
            ['70%', 15],
            ['33%', 10],
            ['80%', 60],
          ]}
        />
      </View>
    </View>
  </View>
);

const imageWidth = { width: '70%' } as const;
