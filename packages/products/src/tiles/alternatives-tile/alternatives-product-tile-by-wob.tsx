/*
 * Looks up a tile by its wob, turns it into a view model and draws nothing without one.
 */
import type { AlternativesTileProps } from '@qv/integration';
import { memo } from 'react';
import { useTileByWob } from '../../data/tile-loaders';
import { isSameArticle } from '../same-article';
import { getProductTileViewModel } from '../tile-view-model';
import { AlternativesProductTileView } from './alternatives-product-tile-view';

/**
 * React skips the redraw when isSameArticle returns true, so a changed prop it ignored would stay
 * stale.
 */
export const AlternativesProductTileByWob = memo(function AlternativesProductTileByWob({
  wob,
  onPress,
  context,
}: AlternativesTileProps) {
  const { tile } = useTileByWob(wob);
  const viewModel = getProductTileViewModel({ tile, onPress, context });
  return viewModel && <AlternativesProductTileView {...viewModel} />;
}, isSameArticle);
