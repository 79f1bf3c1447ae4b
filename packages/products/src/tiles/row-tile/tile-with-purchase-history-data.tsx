/*
 * Draws an article from the purchase history in one of three ways: as a full tile when product and
 * price are there, as a bare title when only partialProduct is known, or not at all.
 */
import type { TileContext } from '@qv/integration';
import type { ReactNode } from 'react';
import { usePurchaseHistoryProduct } from '../../data/tile-loaders';
import { withNonBreakingSpace } from '../../texts/non-breaking-space';
import { getProductTileViewModel } from '../tile-view-model';
import { VerticalProductTileView } from './vertical-product-tile-view';

interface TileWithPurchaseHistoryDataProps {
  wob: number | string;
  context?: TileContext;
  /** Stands below an article that the shop no longer has. */
  notFoundBottom?: ReactNode;
}

/** An article that somebody bought or noted once. */
export function TileWithPurchaseHistoryData({ wob, context, notFoundBottom }: TileWithPurchaseHistoryDataProps) {
  // The wob may come as text, but the loader is asked with a number. The empty object stands in
  // while there is no tile.
  const { product, price, partialProduct } = usePurchaseHistoryProduct(Number(wob)).tile ?? {};
  // A product without a price counts as no tile.
  const viewModel = getProductTileViewModel({ tile: product && price && { product, price }, context });
  if (viewModel) return <VerticalProductTileView {...viewModel} />;
  if (!partialProduct) return null;
  const { title } = partialProduct;
  return (
    <>
      <VerticalProductTileView {...title} tileHeadline={withNonBreakingSpace(title.tileHeadline)} />
      {notFoundBottom}
    </>
  );
}
