/*
 * Looks up products for other features, in two ways. GTINs go straight to the service with
 * `loadJson`, and its products are passed on with a tracking product added. Article numbers go
 * through the tile loaders instead, and the results are cut down from tiles. Whoever asks by
 * article number gets only what was found, so results can't be matched to the numbers by position.
 */
import { AuthorizationMode, getGlobalConfig, loadJson, UrlProvider } from '@qv/core';
import {
  createTrackingProduct,
  type FoundProduct,
  type ProductLookupOptions,
  type ShareableProduct,
  type TrackableProduct,
} from '@qv/integration';
import { withNonBreakingSpace } from '../texts/non-breaking-space';
import { getTrackingProduct } from '../tiles/tile-view-model';
import { preloadTilesByWobs, useTilesByWobs } from './tile-loaders';
import type { ProductTile } from './tile-product';

type Numbers = string | number | readonly (string | number)[];

/** Whatever separates the numbers of a text is left out. */
export function idsToArray(ids: Numbers): string[] {
  // `match` gives null for a text without digits, hence the empty list. Only a single text is
  // searched this way; the entries of a list are taken whole.
  if (typeof ids === 'string') return ids.match(/\d+/g) ?? [];
  return typeof ids === 'number' ? [String(ids)] : ids.map(String);
}

interface ProductQuery extends ProductLookupOptions {
  gtins: Numbers;
}

const enrichProduct = (product: TrackableProduct & { wob: number; gtin: number }): FoundProduct => ({
  ...product,
  trackingProduct: createTrackingProduct(product),
});

/** Products as the service describes them for the wanted view, in its order. */
export async function fetchProductsByGtins({
  gtins,
  view,
  purchasableOnly,
  hideRestrictedSpecialOffer,
}: ProductQuery): Promise<FoundProduct[]> {
  // Drops the options that weren't given, as `String` would send them as the text "undefined".
  // `false` is a real choice and stays.
  const options = Object.entries({ view, purchasableOnly, hideRestrictedSpecialOffer }).filter(
    ([, value]) => value !== undefined,
  );
  const address = `${UrlProvider.readUrl('product')}/product/${getGlobalConfig().localeCountry.toLowerCase()}/products/gtins`;
  // Encoding comes before joining, so the commas still separate: 4001 and "40/02" become
  // `4001,40%2F02`.
  const products = await loadJson(`${address}/${idsToArray(gtins).map(encodeURIComponent).join(',')}`, {
    authorizationMode: AuthorizationMode.none,
    queryParams: Object.fromEntries(options.map(([name, value]) => [name, String(value)])),
  });
  // The service may answer with an object, such as a message. This makes the failure a clear one
  // before `map` is called.
  if (!Array.isArray(products)) throw new Error('The product data service answered without a list');
  return products.map(enrichProduct);
}

/**
 * `gtins` comes last, so nothing in the options can replace it.
 */
export const getProductsByGtins = (gtins: Numbers, options?: ProductLookupOptions) =>
  fetchProductsByGtins({ ...options, gtins });

const toFoundProduct = (tile: ProductTile): FoundProduct => ({
  wob: tile.product.wob,
  gtin: tile.product.gtin,
  trackingProduct: getTrackingProduct(tile),
});

export const getProducts = async (wobs: readonly number[]) => (await preloadTilesByWobs(wobs)).map(toFoundProduct);
export const useProductsByWobs = (wobs: readonly number[]) => ({
  products: useTilesByWobs(wobs).tiles.map(toFoundProduct),
});

export async function filterExistingWobs(wobs: readonly number[], { hasImage = false } = {}): Promise<number[]> {
  const tiles = await preloadTilesByWobs(wobs);
  // With `hasImage`, an undefined or empty list of images keeps the product out.
  const existing = new Set(tiles.flatMap(({ product }) => (!hasImage || product.images?.length ? [product.wob] : [])));
  // Filters the wanted numbers, not the tiles, and so keeps their order and repetitions: of 2, 3,
  // 1, 2 with 3 unknown, 2, 1, 2 remain.
  return wobs.filter(wob => existing.has(wob));
}

export const getTitleAndBrandNameByWobs = async (wobs: readonly number[]): Promise<ShareableProduct[]> =>
  (await preloadTilesByWobs(wobs)).map(({ product }) => ({
    title: withNonBreakingSpace(product.title.tileHeadline ?? ''),
    brandName: product.trackingData?.brand,
  }));
