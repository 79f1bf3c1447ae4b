/*
 * Loads a tile by its wob, makes a view model of it and draws that as a wide row, or nothing
 * without a view model. Being memoized, it is drawn again when a prop changes identity, such as an
 * inline callback or top element.
 */
import { memo } from 'react';
import { useTileByWob } from '../../data/tile-loaders';
import { getProductTileViewModel, type TileOptions } from '../tile-view-model';
import { VerticalProductTileView, type VerticalProductTileViewProps } from './vertical-product-tile-view';

interface VerticalProductTileByWobProps
  extends Omit<TileOptions, 'trackingProduct'>,
    Pick<VerticalProductTileViewProps, 'top' | 'testID' | 'isSeeThrough'> {
  wob: number;
}

export const VerticalProductTileByWob = memo(function VerticalProductTileByWob({
  wob,
  top,
  testID,
  isSeeThrough,
  ...options
}: VerticalProductTileByWobProps) {
  const { tile } = useTileByWob(wob);
  const viewModel = getProductTileViewModel({ tile, ...options });
  return viewModel && <VerticalProductTileView {...viewModel} {...{ top, testID, isSeeThrough }} />;
});
