/*
 * Leads from a wob to the grid tile: what shapes the content goes through the view model, the
 * other props go past it to the view.
 */
import { memo } from 'react';
import { useTileByWob } from '../../data/tile-loaders';
import { isSameArticle } from '../same-article';
import { getProductTileViewModel, type TileOptions } from '../tile-view-model';
import { ProductTileView, type ProductTileViewProps } from './product-tile-view';

interface ProductTileByWobProps
  extends Omit<TileOptions, 'topRight'>,
    Pick<ProductTileViewProps, 'hasShadow' | 'imageBottomLeft'> {
  wob: number;
}

export const ProductTileByWob = memo(function ProductTileByWob({
  wob,
  onPress,
  context,
  trackingProduct,
  ...view
}: ProductTileByWobProps) {
  const { tile } = useTileByWob(wob);
  const viewModel = getProductTileViewModel({ tile, onPress, context, trackingProduct });
  // The caller's view props come last and win over the model's. Without a model nothing is drawn.
  return viewModel && <ProductTileView {...viewModel} {...view} />;
}, isSameArticle);
