/*
 * Draws a headline over a slider and leaves it to the caller what an item is and how it looks.
 * Each tile gets a TileBoundary of its own, without a placeholder or a retry button, so one that
 * fails shows nothing while its neighbours stay.
 */
import { Heading, Slider, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TileBoundary } from '../lending/tile-boundary';

interface TileSliderProps<Item> {
  items: readonly Item[];
  /**
   * Makes the key of a slide, so no two items may share a wob.
   */
  getWob: (item: Item) => number;
  renderTile: (item: Item) => ReactNode;
  /**
   * May be a fraction, to let the next tile peek in.
   */
  slidesPerView: number;
  headline?: string;
  onSlideIndexChange?: (index: number) => void;
  onItemVisibilityChange?: (index: number, isVisible: boolean) => void;
}

/** Grid tiles side by side below their headline; without tiles there is no headline either. */
export function TileSlider<Item>({ items, getWob, renderTile, headline, ...slider }: TileSliderProps<Item>) {
  if (items.length === 0) return null;
  return (
    <View style={styles.slider}>
      {headline && (
        <View style={styles.headline}>
          <Heading>{headline}</Heading>
        </View>
      )}
      <Slider
        {...slider}
        items={items}
        keyExtractor={item => String(getWob(item))}
        renderItem={item => <TileBoundary>{renderTile(item)}</TileBoundary>}
        styles={{ innerContainerStyle: styles.tiles }}
      />
    </View>
  );
}

const { xs } = theme.dimension.spacing.spacingNext;
const { screenHorizontal, bottomH1 } = theme.dimension.spacing;
/**
 * The padding at the sides belongs to the content that scrolls, so tiles can slide right up to the
 * edge of the slider.
 */
const styles = StyleSheet.create({
  // The tiles bring room for their shadow.
  slider: { gap: bottomH1.value - 4 },
  headline: { paddingHorizontal: screenHorizontal.value },
  tiles: { paddingHorizontal: screenHorizontal.value, gap: xs.value },
});
