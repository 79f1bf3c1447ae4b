/*
 * Builds the tall tile in two layers: a container with the picture and the texts, and over it the
 * badges, corners and cart button, placed absolutely. Whether a screen reader is on decides which
 * part of the container is the button. TilePictures picks a single image or a slider for the upper
 * half. The overlays get their places from the same image height as the picture section.
 */
import { getStore, StoreProvider } from '@qv/core';
import { cardShadow, IsInsideSliderContext, NarrowColumn, theme, useScreenReaderEnabled } from '@qv/design-system';
import { type ReactNode, use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PriceView } from '../../prices/price-view';
import { ProductTitleView } from '../facts/product-title-view';
import { TileFacts } from '../facts/tile-facts';
import { TileVariantsView } from '../facts/variants';
import { ImageSlider } from '../picture/image-slider';
import { PictureBadges } from '../picture/picture-badges';
import { TileImage } from '../picture/tile-image';
import { ConditionalPressable } from '../press/conditional-pressable';
import type { ProductTileViewModel } from '../tile-view-model';

export interface ProductTileViewProps extends ProductTileViewModel {
  imageBottomLeft?: ReactNode;
  hasShadow?: boolean;
}

/**
 * A single picture is enough inside a slider, where a second sideways scroller would compete for
 * the same swipe, and for products with fewer than two. Without pictures, TileImage gets an
 * undefined URL.
 */
function TilePictures({ gtin, imageUrls = [], tileHeadline, onPress }: ProductTileViewModel) {
  const isInsideSlider = use(IsInsideSliderContext);
  // The picture gets the press and a label of its own, as it lies outside the button around the
  // texts while no screen reader is on.
  const image = { width: useWindowDimensions().width * 0.38, onPress, accessibilityLabel: tileHeadline };
  if (isInsideSlider || imageUrls.length < 2) return <TileImage {...image} imageUrl={imageUrls[0]} />;
  return <ImageSlider {...image} gtin={gtin} imageUrls={imageUrls} />;
}

/** The tall tile of grids and sliders: the product above, its label below, the cart button on the edge between them. */
export function ProductTileView({ imageBottomLeft, hasShadow, ...tile }: ProductTileViewProps) {
  // The two ConditionalPressables below get opposite values, so one of them is the button at a
  // time: the whole container with a screen reader, just the texts without. If both were, one
  // button would sit inside the other.
  const isScreenReaderEnabled = useScreenReaderEnabled();
  const { price, onPress, accessibilityLabel, accessibilityHint, callToAction, tileVariantsViewModel } = tile;
  // Shared by both, so that the tile says and does the same whichever part is the button.
  const button = { accessibilityRole: 'button', accessibilityLabel, accessibilityHint, onPress } as const;
  return (
    <StoreProvider store={getStore()}>
      <NarrowColumn>
        <View style={[styles.cell, hasShadow && styles.shadow]}>
          <ConditionalPressable {...button} renderPressable={isScreenReaderEnabled} style={styles.container}>
            <View style={styles.imageSection}>
              <TilePictures {...tile} />
            </View>
            <ConditionalPressable {...button} renderPressable={!isScreenReaderEnabled} style={styles.bodySection}>
              {price && (
                <View style={styles.price}>
                  <PriceView {...price} view="tile" />
                </View>
              )}
              <View style={styles.header}>
                {tile.rating}
                {tileVariantsViewModel && <TileVariantsView {...tileVariantsViewModel} />}
                <ProductTitleView {...tile} />
              </View>
              <View style={styles.bottom}>
                <TileFacts {...tile} />
              </View>
            </ConditionalPressable>
          </ConditionalPressable>
          {/* Beside the button that the tile is for a screen reader, or they would be out of its reach. */}
          <PictureBadges eyecatchers={tile.eyecatchersViewModel} coupon={tile.coupon} />
          <View style={styles.topRight}>{tile.topRight}</View>
          {imageBottomLeft && (
            <View style={styles.bottomLeft}>
              <View>{imageBottomLeft}</View>
            </View>
          )}
          <View style={styles.callToAction}>{callToAction}</View>
        </View>
      </NarrowColumn>
    </StoreProvider>
  );
}

const { color5, color9 } = theme.palette;
const { xs, s } = theme.dimension.spacing.spacingNext;
/**
 * Change the picture's height here alone, as the overlays are reckoned from it. The cart button
 * starts at 170 - 22 = 148, so one that is 44 high would have its middle on the edge; what sits at
 * the bottom left ends at 166, 4 above it.
 */
const imageHeight = 170;

/**
 * TileSkeleton draws with container, imageSection and bodySection too, so a change to them also
 * changes the place that is kept while loading. The overlays' box-none lets a press beside their
 * content through to the tile below.
 */
export const styles = StyleSheet.create({
  cell: { flexGrow: 1 },
  shadow: {
    marginVertical: 4,
    borderRadius: 4,
    backgroundColor: color5.hex,
    ...cardShadow,
  },
  container: { flexGrow: 1, borderRadius: 4, borderWidth: 0.5, borderColor: color9.hex, backgroundColor: color5.hex },
  imageSection: { height: imageHeight, alignItems: 'center', justifyContent: 'center', backgroundColor: color9.hex },
  topRight: { position: 'absolute', top: 0, right: 0, gap: 4, pointerEvents: 'box-none' },
  bottomLeft: {
    position: 'absolute',
    top: 0,
    left: 4,
    height: imageHeight - 4,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  bodySection: { flexGrow: 1, padding: s.value, gap: 4 },
  // Clear of the cart button, however long the price is.
  price: { marginTop: 6 },
  header: { gap: xs.value, paddingBottom: s.value },
  bottom: { marginTop: 'auto', gap: xs.value },
  callToAction: { position: 'absolute', top: imageHeight - 22, right: 8, pointerEvents: 'box-none' },
});
