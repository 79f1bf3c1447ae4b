import { useGlobalConfig } from '@qv/core';
import type { SearchTileProps } from '@qv/integration';
import { memo } from 'react';
import { mapServiceProductToTileViewModel } from '../../data/map-search-product';
import type { SearchProduct } from '../../data/search-product';
import type { ProductTile, TileProduct } from '../../data/tile-product';
import { mapServiceProductToTilePriceModel } from '../../prices/map-prices';
import type { ServiceProductPrice } from '../../prices/price-models';
import { getProductTileViewModel } from '../tile-view-model';
import { ProductTileView } from './product-tile-view';

type GivenProduct = SearchProduct | TileProduct;

const isTileProduct = (product: GivenProduct): product is TileProduct => 'self' in product;
const getServicePrice = (product: GivenProduct): ServiceProductPrice | undefined =>
  isTileProduct(product) ? product.price : product;

function toTile(product: GivenProduct): ProductTile | undefined {
  const servicePrice = getServicePrice(product);
  const price = servicePrice && mapServiceProductToTilePriceModel(servicePrice);
  return price && { product: isTileProduct(product) ? product : mapServiceProductToTileViewModel(product), price };
}

/** The grid tile of a product that somebody has found already; nothing for one without a valid price. */
export function SearchTile({ product, hasShadow, ...options }: SearchTileProps) {
  // The texts follow the host's language, also in a tile that isn't drawn anew otherwise.
  useGlobalConfig();
  const viewModel = getProductTileViewModel({ tile: toTile(product), ...options });
  return viewModel && <ProductTileView {...viewModel} hasShadow={hasShadow} />;
}

const shownPrices = [
  'priceLocalized',
  'selloutPriceLocalized',
  'exchangePriceLocalized',
] as const satisfies readonly (keyof ServiceProductPrice)[];

function showsSame({ product: before }: SearchTileProps, { product: now }: SearchTileProps) {
  const [priceBefore, priceNow] = [getServicePrice(before), getServicePrice(now)];
  return before.wob === now.wob && shownPrices.every(price => priceBefore?.[price] === priceNow?.[price]);
}

/** For long grids: drawn again only for another product or another price. */
export const MemoizedSearchTile = memo(SearchTile, showsSame);
