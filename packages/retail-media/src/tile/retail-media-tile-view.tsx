import { getRetailMediaTile, type RetailMediaTileProps, type TileViewProps } from '@qv/integration';
import type { RetailMediaAd } from '../ads/ad';
import { SponsoredMarker } from './sponsored-marker';
import { handleTileClicked } from './tile-tracking';

type SponsoredTileProps = Omit<RetailMediaTileProps, 'onPress'> & { onClick: RetailMediaTileProps['onPress'] };

function RetailMediaTile({ onClick, ...tile }: SponsoredTileProps) {
  const LentTile = getRetailMediaTile();
  return LentTile ? <LentTile {...tile} onPress={onClick} /> : null;
}

/** The ordinary tile of an ad's article, marked as sponsored. */
export function RetailMediaTileView({ tileData, dispatchTrackingProduct }: TileViewProps<RetailMediaAd>) {
  const { wob, metadata } = tileData;
  if (!wob) return null;
  return (
    <RetailMediaTile
      // The lent tile keeps the properties that it first got, and would report a former ad or a place that it has left.
      key={`${metadata.adID}/${metadata.gridPosition}/${metadata.query}`}
      wob={wob}
      trackingProduct={{ metadata }}
      imageBottomLeft={<SponsoredMarker />}
      onClick={({ trackingProduct = {} }) => {
        dispatchTrackingProduct(trackingProduct);
        handleTileClicked(trackingProduct, metadata.gridPosition);
      }}
    />
  );
}
