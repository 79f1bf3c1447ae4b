/*
 * Stacks the eyecatchers and a coupon over the top left corner of a picture.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Eyecatcher } from '../../data/tile-product';
import { TileEyecatchersView } from './eyecatchers';

interface PictureBadgesProps {
  eyecatchers?: readonly Eyecatcher[];
  coupon?: ReactNode;
}

/** What lies over the corner of a product's picture. */
export function PictureBadges({ eyecatchers, coupon }: PictureBadgesProps) {
  return (
    <View style={styles.badges}>
      {eyecatchers && <TileEyecatchersView eyecatchers={eyecatchers} />}
      {coupon}
    </View>
  );
}

/**
 * With box-none the layer itself takes no touches, so a press beside the badges reaches the tile
 * below.
 */
const styles = StyleSheet.create({
  badges: { position: 'absolute', top: 4, left: 4, gap: 4, pointerEvents: 'box-none' },
});
