import type { OrderComplaintTileProps } from '@qv/integration';
import { usePurchaseHistoryProduct } from '../../data/tile-loaders';
import { withNonBreakingSpace } from '../../texts/non-breaking-space';
import { VerticalProductTileView } from '../row-tile/vertical-product-tile-view';

/** An article of an order that somebody complains about: neither a price nor a way to the product. */
export function RetoureTile({ wob, center, bottom }: OrderComplaintTileProps) {
  const { product, partialProduct } = usePurchaseHistoryProduct(wob).tile ?? {};
  const title = (product ?? partialProduct)?.title;
  if (!title) return null;
  return (
    <>
      <VerticalProductTileView
        {...title}
        tileHeadline={withNonBreakingSpace(title.tileHeadline)}
        imageUrls={product?.images?.map(({ tileSrc }) => tileSrc)}
        bottom={center}
      />
      {bottom}
    </>
  );
}
