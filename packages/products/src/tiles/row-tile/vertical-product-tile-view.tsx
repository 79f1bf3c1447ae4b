/*
 * Lays out a wide row from a view model in which any field may be missing. The finger can press
 * the whole surface, while a screen reader finds the button around title, price infos and rating,
 * so that the controls beside it stay within reach. Where there is no room for three columns, the
 * twoColumns styles change the same elements into a picture beside a single column.
 */
import { getStore, StoreProvider } from '@qv/core';
import { theme, useLacksRoomFor } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PriceInfoView } from '../../prices/price-info-view';
import { PriceView } from '../../prices/price-view';
import { ProductTitleView } from '../facts/product-title-view';
import { TileFacts } from '../facts/tile-facts';
import { PictureBadges } from '../picture/picture-badges';
import { ProductPicture } from '../picture/product-picture';
import { ConditionalPressable } from '../press/conditional-pressable';
import { TouchSurface } from '../press/touch-surface';
import type { ProductTileViewModel } from '../tile-view-model';

export interface VerticalProductTileViewProps extends Partial<Omit<ProductTileViewModel, 'bottom'>> {
  /**
   * Typed anew, so that a caller can put any content there and not just what the view model makes.
   * It reaches TileFacts with the rest of the tile.
   */
  bottom?: ReactNode;
  /** Stands above the texts. */
  top?: ReactNode;
  /** Finds the name of the product. */
  testID?: string;
  /** For a list that tints its rows itself. */
  isSeeThrough?: boolean;
}

/** The wide tile of lists: picture, texts, price and what can be done with the product. */
export function VerticalProductTileView({ top, testID, isSeeThrough, ...tile }: VerticalProductTileViewProps) {
  // The empty list lets the length be read below; with nothing in it, the wrapper around topRight
  // is left out as well.
  const { onPress, imageUrls, price, callToAction, topRight = [], accessibilityLabel, accessibilityHint } = tile;
  // Surface and button share one onPress. Without it both turn into plain Views, and role, label
  // and hint go with the button.
  const button = { accessibilityRole: 'button', accessibilityLabel, accessibilityHint, onPress } as const;
  // Undefined where there is room, so the narrow styles then add nothing. The texts are the
  // exception: their narrow style replaces the usual one, as flex: 1 is meant to fill the width of
  // a row and would act on the height in a column.
  const narrow = useLacksRoomFor('threeColumns') ? twoColumns : undefined;
  // The price infos already stand below the title, so PriceView is handed infos={undefined} after
  // the spread; in the other order they would be drawn twice. The provider comes with the tile,
  // which therefore needs none from its screen.
  return (
    <StoreProvider store={getStore()}>
      <TouchSurface onPress={onPress} style={[styles.container, isSeeThrough && styles.seeThrough]}>
        <View style={[styles.imageSection, narrow?.imageSection]}>
          <ProductPicture uri={imageUrls?.[0]} style={[styles.image, narrow?.image]} />
          <PictureBadges eyecatchers={tile.eyecatchersViewModel} coupon={tile.coupon} />
        </View>
        <View style={[styles.bodySection, narrow?.bodySection]}>
          <View style={narrow?.texts ?? styles.texts}>
            {top && <View style={styles.top}>{top}</View>}
            <ConditionalPressable {...button} renderPressable={Boolean(onPress)} style={styles.info}>
              <ProductTitleView {...tile} testID={testID} />
              <PriceInfoView infos={price?.infos} />
              {tile.rating}
            </ConditionalPressable>
            <TileFacts {...tile} />
          </View>
          <View style={[styles.actions, narrow?.actions]}>
            {topRight.length > 0 && <View style={styles.topRight}>{topRight}</View>}
            <View style={[styles.action, narrow?.action]}>
              {callToAction}
              {price && <PriceView {...price} infos={undefined} view="list" />}
            </View>
          </View>
        </View>
      </TouchSurface>
    </StoreProvider>
  );
}

const { m, xs } = theme.dimension.spacing.spacingNext;

/**
 * The loading skeleton borrows container, imageSection, bodySection and texts, so a change to
 * these moves it too. The shares of 3 and 6 give the picture about a third of the row; 2 and 6 in
 * the narrow layout give it about a quarter.
 */
export const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.palette.background.hex },
  seeThrough: { backgroundColor: 'transparent' },
  imageSection: { flex: 3, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  image: { width: '60%', height: 100 },
  bodySection: { flex: 6, flexDirection: 'row', gap: xs.value, paddingVertical: m.value, paddingRight: m.value },
  texts: { flex: 1, gap: 7 },
  top: { minHeight: 44, justifyContent: 'center' },
  info: { gap: 2 },
  actions: { justifyContent: 'space-between', alignItems: 'flex-end' },
  topRight: { alignItems: 'center' },
  action: { alignItems: 'flex-end', marginTop: 'auto', gap: 5 },
});

// The heart, the price and the button move below the texts.
const twoColumns = StyleSheet.create({
  imageSection: { flex: 2 },
  image: { width: '80%' },
  bodySection: { flexDirection: 'column' },
  texts: { gap: 7 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  action: { flexDirection: 'row-reverse', alignItems: 'center', marginTop: 0, marginLeft: 'auto', gap: xs.value },
});
