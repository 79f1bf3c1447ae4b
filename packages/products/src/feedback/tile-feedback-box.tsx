/*
 * Draws the feedback question that stands among the product tiles of a grid. The box asks a hook
 * for its config and stays empty while there is none, so a tile can hold its place before anything
 * can be shown. What the tile carries as tracking payload goes along unchanged to the banner as
 * additional event data.
 */
import { theme } from '@qv/design-system';
import { FeedbackBannerTile, type GridType, type MixedInTile, type TileViewProps } from '@qv/integration';
import { StyleSheet, View } from 'react-native';
import { useTileFeedbackBoxConfig } from './feedback-config';

export interface FeedbackTile extends MixedInTile {
  /** What is tracked with every answer. */
  trackingPayload: { query?: string; gridType: GridType };
}

export function TileFeedbackBox({ tileData }: TileViewProps<FeedbackTile>) {
  const config = useTileFeedbackBoxConfig();
  return config ? (
    <View style={styles.box}>
      <FeedbackBannerTile feedbackBannerTileConfig={config} additionalEventData={tileData.trackingPayload} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    justifyContent: 'center',
    padding: theme.dimension.spacing.spacingNext.m.value,
    backgroundColor: theme.palette.backgroundAlternative.hex,
  },
});
