import {
  getTileProvidersFor,
  type MixedInTile,
  type PlacementRequest,
  TILE_TYPE_PRODUCT,
  type TileContext,
  type TileMetadata,
  type TrackingProduct,
} from '@qv/integration';
import type { ProductSearchResult } from '../results/search-result';
import type { Grid } from './tell-providers';

/** A product of the answer or a tile of another feature, at its place in the grid. */
export interface GridTileData extends MixedInTile {
  metadata: TileMetadata & { gridPosition: number };
  trackingProduct: TrackingProduct;
  wob?: number | string;
  sponsored?: boolean;
  context?: TileContext;
}

type Slots = PlacementRequest['tilesData'];

export const isProduct = (tile: MixedInTile) => tile.metadata.type === TILE_TYPE_PRODUCT;

function getTilesOfAllProvidersOnFinalPosition(request: Omit<PlacementRequest, 'tilesData'>): Slots {
  return getTileProvidersFor(request.gridType).reduce<Slots>(
    (tilesData, { useMixin: placeTiles }) => {
      try {
        return placeTiles?.({ ...request, tilesData }) ?? tilesData;
      } catch {
        return tilesData;
      }
    },
    Array.from({ length: request.pageSize }),
  );
}

/** Of two tiles of one product, the one that was meant to stand further down goes; on a tie the search's own stays. */
function outranks(later: MixedInTile, earlier: MixedInTile) {
  const [earlierPosition, laterPosition] = [earlier.metadata.originalPosition, later.metadata.originalPosition];
  if (!earlierPosition) return false;
  return !laterPosition || (laterPosition <= earlierPosition && !isProduct(earlier));
}

/** The places, in `tiles`, of those that repeat a product. */
function findDuplicates(tiles: Slots): ReadonlySet<number> {
  const kept = new Map<string, { tile: MixedInTile; place: number }>();
  const duplicates = new Set<number>();
  tiles.forEach((tile, place) => {
    if (!tile?.gtin) return;
    const gtin = String(tile.gtin);
    const first = kept.get(gtin);
    const stays = !first || outranks(tile, first.tile);
    if (first) duplicates.add(stays ? first.place : place);
    if (stays) kept.set(gtin, { tile, place });
  });
  return duplicates;
}

/** A slot that loses its tile stays, so that the later ones keep their places. */
function deduplicateTilesData(products: readonly MixedInTile[], slots: Slots) {
  const duplicates = findDuplicates([...slots, ...products]);
  return {
    deduplicatedProducts: products.filter((_, index) => !duplicates.has(slots.length + index)),
    deduplicatedOtherTiles: slots.map((tile, place) => (duplicates.has(place) ? undefined : tile)),
    duplicatesCount: duplicates.size,
  };
}

function addGridIndexToMetadata(tile: MixedInTile, index: number): GridTileData {
  const metadata = { ...tile.metadata, gridPosition: index + 1 };
  const trackingProduct = { ...tile.trackingProduct, metadata: { ...tile.trackingProduct?.metadata, ...metadata } };
  return { ...tile, metadata, trackingProduct };
}

// A product that keeps its place keeps its record: a further page costs the same however many stand before it.
const numberedProducts = new WeakMap<MixedInTile, GridTileData>();

function toNumbered(tile: MixedInTile, index: number): GridTileData {
  const known = numberedProducts.get(tile);
  if (known?.metadata.gridPosition === index + 1) return known;
  const numbered = addGridIndexToMetadata(tile, index);
  if (isProduct(tile)) numberedProducts.set(tile, numbered);
  return numbered;
}

function mixinSearchProducts(products: readonly MixedInTile[], slots: Slots) {
  const tiles = [...products];
  slots.forEach((tile, place) => {
    if (tile) tiles.splice(place, 0, tile);
  });
  return tiles.map(toNumbered);
}

const getNewNumberOfProducts = (slots: Slots, productsCount: number, duplicatesCount: number) =>
  productsCount + slots.filter(tile => tile?.gtin).length - duplicatesCount;

interface Mixing extends Grid {
  result: Pick<ProductSearchResult, 'products' | 'pagination'>;
  isAnyFilterSelected: boolean;
}

/** The products with the tiles of other features between them, and how many products that makes on all pages. */
export function mixin({ result: { products, pagination }, gridType, ...grid }: Mixing) {
  const { currentPage, pageSize, totalResults } = pagination;
  const request = { ...grid, currentPage, pageSize, hasProducts: products.length > 0 };
  const slots = gridType ? getTilesOfAllProvidersOnFinalPosition({ ...request, gridType }) : [];
  const { deduplicatedProducts, deduplicatedOtherTiles, duplicatesCount } = deduplicateTilesData(products, slots);
  return {
    tiles: mixinSearchProducts(deduplicatedProducts, deduplicatedOtherTiles),
    count: getNewNumberOfProducts(slots, totalResults, duplicatesCount),
  };
}
