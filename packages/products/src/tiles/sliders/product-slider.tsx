/*
 * Puts products that are already at hand into a TileSlider as search tiles, and passes its
 * callbacks on.
 */
import type { ProductSliderProps } from '@qv/integration';
import { memo } from 'react';
import { useWindowDimensions } from 'react-native';
import type { SearchProduct } from '../../data/search-product';
import { SearchTile } from '../grid-tile/search-tile';
import { TileSlider } from './tile-slider';

/** Products that somebody has found already. */
export const ProductSlider = memo(function ProductSlider({
  products = [],
  headline,
  hasShadow,
  onIndexChange,
  onItemVisibilityChange,
}: ProductSliderProps) {
  // Windows up to 320 wide show two whole tiles, and so do lists of fewer than three products.
  // Otherwise 2.2 tiles fit, and the slice of the third tells that there is more.
  const isNarrow = useWindowDimensions().width <= 320;
  return (
    <TileSlider
      items={products as readonly SearchProduct[]}
      getWob={({ wob }) => wob}
      renderTile={product => <SearchTile product={product} hasShadow={hasShadow} />}
      slidesPerView={isNarrow || products.length < 3 ? 2 : 2.2}
      headline={headline}
      onSlideIndexChange={onIndexChange}
      onItemVisibilityChange={onItemVisibilityChange}
    />
  );
});
