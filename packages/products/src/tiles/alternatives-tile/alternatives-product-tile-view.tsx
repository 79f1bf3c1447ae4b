/*
 * Draws a wide card from a finished view model: the picture with its badges on the left, two rows
 * beside it. The upper row holds the title, price notes and rating next to the corner controls,
 * the lower one the facts next to the call to action and the price. Card and inner button share
 * one onPress, while the button alone carries the role, label and hint for screen readers.
 */
import { getStore, StoreProvider } from '@qv/core';
import { NarrowColumn, Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PriceInfoView } from '../../prices/price-info-view';
import { ProductTitleView } from '../facts/product-title-view';
import { TileFacts } from '../facts/tile-facts';
import { PictureBadges } from '../picture/picture-badges';
import { ProductPicture } from '../picture/product-picture';
import { TouchSurface } from '../press/touch-surface';
import type { ProductTileViewModel } from '../tile-view-model';
import { AlternativesPriceView } from './alternatives-price-view';

/** Where the facts would get less, the price moves below them. */
const FACTS_WIDTH = 115;

/** The wide tile of a product that could take another one's place. */
export function AlternativesProductTileView(tile: Omit<ProductTileViewModel, 'gtin' | 'tileVariantsViewModel'>) {
  // The font scale widens the space reserved for the facts, capped at 40 % of the window. At width
  // 400 and scale 1 that is min(115, 160) = 115; at scale 1.5 it is min(172.5, 160) = 160.
  const { width, fontScale } = useWindowDimensions();
  const pictureSize = width * 0.3;
  // topRight has to be an array: its length decides whether the corner is drawn, as an empty View
  // would still cost the row a gap.
  const { price, onPress, accessibilityLabel, accessibilityHint, topRight, callToAction } = tile;
  return (
    <StoreProvider store={getStore()}>
      <NarrowColumn>
        <TouchSurface onPress={onPress} style={styles.card}>
          <View style={[styles.image, { width: pictureSize }]}>
            <ProductPicture uri={tile.imageUrls?.[0]} style={{ width: pictureSize, height: pictureSize }} />
            <PictureBadges eyecatchers={tile.eyecatchersViewModel} coupon={tile.coupon} />
          </View>
          <View style={styles.body}>
            <View style={styles.row}>
              <Pressable
                accessibilityRole="button"
                {...{ accessibilityLabel, accessibilityHint, onPress }}
                style={styles.texts}
              >
                <ProductTitleView preheadline={tile.preheadline} tileHeadline={tile.tileHeadline} />
                <PriceInfoView infos={price?.infos} />
                {tile.rating}
                {tile.subheadline && <Text size="s">{tile.subheadline}</Text>}
              </Pressable>
              {topRight.length > 0 && <View>{topRight}</View>}
            </View>
            <View style={[styles.row, styles.lower]}>
              <View style={[styles.texts, { minWidth: Math.min(FACTS_WIDTH * fontScale, width * 0.4) }]}>
                <TileFacts {...tile} />
              </View>
              <View style={styles.action}>
                {callToAction}
                {price && <AlternativesPriceView {...price} />}
              </View>
            </View>
          </View>
        </TouchSurface>
      </NarrowColumn>
    </StoreProvider>
  );
}

const { xs, s } = theme.dimension.spacing.spacingNext;
const { color5, color9 } = theme.palette;
/**
 * In lower, the wrap lets the price drop to its own line once the facts' minimum width leaves too
 * little room. Growing and aligning to the end keep it at the bottom right either way.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    borderRadius: 4,
    borderWidth: 0.5,
    borderColor: color9.hex,
    backgroundColor: color5.hex,
  },
  image: { justifyContent: 'center' },
  body: { flex: 1, gap: xs.value, padding: s.value },
  row: { flexDirection: 'row', gap: xs.value },
  lower: {
    flexGrow: 1,
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    alignContent: 'flex-end',
    justifyContent: 'flex-end',
  },
  texts: { flex: 1, gap: 4 },
  action: { alignItems: 'flex-end', gap: xs.value },
});
