/*
 * Draws bars for picture and texts inside the styles of the real row, so that the columns stay put
 * when the product arrives.
 */
import { View } from 'react-native';
import { SkeletonLines, type TileSkeletonProps } from '../skeleton-lines';
import { styles } from './vertical-product-tile-view';

/**
 * Also the least height of a failed row in TileBoundary. The text bars take 10 + 15 + 10 + 60 and
 * three gaps of 10, so 125 before padding.
 */
export const VERTICAL_SKELETON_HEIGHT = 157;

/** Keeps the place of a wide tile that is loading. */
export const VerticalTileSkeleton = ({ isStill }: TileSkeletonProps) => (
  <View style={[styles.container, height]}>
    <View style={styles.imageSection}>
      <View style={imageWidth}>
        <SkeletonLines isStill={isStill} lines={[['100%', 90]]} />
      </View>
    </View>
    <View style={styles.bodySection}>
      <View style={styles.texts}>
        <SkeletonLines
          isStill={isStill}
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

const height = { minHeight: VERTICAL_SKELETON_HEIGHT };
const imageWidth = { width: '70%' } as const;
