/*
 * Wraps the tiles in a boundary before they are lent to other features, so that loading and
 * failing stay within one tile. The tile inside loads its article by the wob; the boundary gets
 * the skeleton to show meanwhile and whether to offer another try. Tiles without canRetry stay
 * silent when they fail.
 */
import type {
  AlternativesTileProps,
  CartTileProps,
  MyProductsTileProps,
  OrderComplaintTileProps,
  PredictiveShoppingTileProps,
  ProductImageProps,
  PurchaseHistoryAlternativesTileProps,
  PurchaseHistoryTileProps,
  RecommendationTileProps,
  RetailMediaTileProps,
  ShoppingListCheckableTileProps,
  ShoppingListTileProps,
} from '@qv/integration';
import { AlternativesProductTileByWob } from '../alternatives-tile/alternatives-product-tile-by-wob';
import { ProductEntryByWob } from '../cart-tile/product-entry-by-wob';
import { ShoppingListCheckableTileByWob } from '../checklist-tile/shopping-list-checkable-tile-view';
import { RetoureTile } from '../complaint-tile/retoure-tile';
import { ProductTileByWob } from '../grid-tile/product-tile-by-wob';
import { TileSkeleton } from '../grid-tile/tile-skeleton';
import { TileWithPurchaseHistoryData } from '../row-tile/tile-with-purchase-history-data';
import { VerticalProductTileByWob } from '../row-tile/vertical-product-tile-by-wob';
import { VerticalTileSkeleton } from '../row-tile/vertical-tile-skeleton';
import { ProductImage } from './product-image';
import { TileBoundary } from './tile-boundary';

// The boundary's key gives a place that gets another article a new start, also after a failure.

export const RecommendationTile = (tile: RecommendationTileProps) => (
  <TileBoundary key={tile.wob} Placeholder={TileSkeleton}>
    <ProductTileByWob {...tile} />
  </TileBoundary>
);

/**
 * The skeleton has to match the tile inside: TileSkeleton shares the styles of the grid tile, so
 * the layout keeps its shape when the product comes.
 */
export const RetailMediaTile = (tile: RetailMediaTileProps) => (
  <TileBoundary key={tile.wob} Placeholder={TileSkeleton}>
    <ProductTileByWob {...tile} />
  </TileBoundary>
);

export const PurchaseHistoryAlternativesTile = (tile: PurchaseHistoryAlternativesTileProps) => (
  <TileBoundary key={tile.wob} Placeholder={TileSkeleton}>
    <ProductTileByWob {...tile} />
  </TileBoundary>
);

/**
 * A suggestion that fails shows no button, and appears once loading works again.
 */
export const AlternativesTile = (tile: AlternativesTileProps) => (
  <TileBoundary key={tile.wob} Placeholder={VerticalTileSkeleton}>
    <AlternativesProductTileByWob {...tile} />
  </TileBoundary>
);

/**
 * isSeeThrough stands after the spread, so a caller's props can't turn it off.
 */
export const PredictiveShoppingTile = (tile: PredictiveShoppingTileProps) => (
  <TileBoundary key={tile.wob} Placeholder={VerticalTileSkeleton}>
    <VerticalProductTileByWob {...tile} isSeeThrough />
  </TileBoundary>
);

export const MyProductsTile = (tile: MyProductsTileProps) => (
  <TileBoundary key={tile.wob} Placeholder={VerticalTileSkeleton}>
    <VerticalProductTileByWob {...tile} />
  </TileBoundary>
);

/**
 * A row for something the shopper has bought is missed when it fails, hence the offer to try
 * again.
 */
export const PurchaseHistoryTile = (tile: PurchaseHistoryTileProps) => (
  <TileBoundary key={tile.wob} Placeholder={VerticalTileSkeleton} canRetry>
    <TileWithPurchaseHistoryData {...tile} />
  </TileBoundary>
);

/**
 * Does the same as PurchaseHistoryTile, but has its own props type, so the two can change apart.
 */
export const ShoppingListTile = (tile: ShoppingListTileProps) => (
  <TileBoundary key={tile.wob} Placeholder={VerticalTileSkeleton} canRetry>
    <TileWithPurchaseHistoryData {...tile} />
  </TileBoundary>
);

export const ShoppingListCheckableTile = (tile: ShoppingListCheckableTileProps) => (
  <TileBoundary key={tile.wob} Placeholder={VerticalTileSkeleton} canRetry>
    <ShoppingListCheckableTileByWob {...tile} />
  </TileBoundary>
);

/**
 * Hands over no placeholder, so no skeleton keeps the entry's place, but a failure can be tried
 * again.
 */
export const CartTile = (tile: CartTileProps) => (
  <TileBoundary key={tile.wob} canRetry>
    <ProductEntryByWob {...tile} />
  </TileBoundary>
);

/**
 * The retry covers a failed load; an article that loads without a title is drawn as nothing by
 * RetoureTile.
 */
export const OrderComplaintTile = (tile: OrderComplaintTileProps) => (
  <TileBoundary key={tile.wob} canRetry>
    <RetoureTile {...tile} />
  </TileBoundary>
);

/**
 * Has neither a skeleton nor a retry, so a picture that fails leaves no trace. It shares its name
 * with React Native's Image: a module that needs both has to rename one.
 */
export const Image = (image: ProductImageProps) => (
  <TileBoundary key={image.wob}>
    <ProductImage {...image} />
  </TileBoundary>
);
