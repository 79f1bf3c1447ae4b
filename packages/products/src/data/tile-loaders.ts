import DataLoader from 'dataloader';
import { getGlobalConfig, useGlobalConfig } from '@qv/core';
import { mapServiceProductToTilePriceModel } from '../prices/map-prices';
import { pdsClient, type ServiceAnswer } from './product-data-client';
import { freshFor, preload, share, useSharedAnswer } from './shared-answers';
import type { ProductTile, PurchaseHistoryTileData, TileProduct } from './tile-product';

const mostPerRequest = 50;

/** Tiles that are drawn together ask together, though the drawing pauses at each that has to wait. */
const gatheringTime = 10;

/** Gathers single look-ups into few requests; a batch belongs to the country that it was asked for. */
function createLookUp<Value>(fetchBatch: (country: string, wobs: number[]) => Promise<(wob: number) => Value>) {
  const loaders = new Map<string, DataLoader<number, Value>>();
  const createLoader = (country: string) => new DataLoader<number, Value>(
    async wobs => wobs.map(await fetchBatch(country, [...new Set(wobs)])),
    { cache: false, maxBatchSize: mostPerRequest, batchScheduleFn: send => { setTimeout(send, gatheringTime); } },
  );
  return (country: string, wob: number) => {
    const loader = loaders.get(country) ?? createLoader(country);
    loaders.set(country, loader);
    return loader.load(wob);
  };
}

const isNotFound = (error: unknown) => (error as { code?: unknown } | undefined)?.code === '404';

/** Only "not found" says that the shop doesn't know the products; after any other failure nobody knows. */
async function readKnownProducts<Data>(request: Promise<ServiceAnswer<Data>>): Promise<Data | undefined> {
  const answer = await request.catch((error: unknown) => {
    if (isNotFound(error)) return undefined;
    throw error;
  });
  if (!answer || answer.response.status === 404) return undefined;
  if (!answer.response.ok) throw new Error(`The product data service answered ${answer.response.status}`);
  return answer.data;
}

const toPriceModel = (product?: TileProduct) => product?.price && mapServiceProductToTilePriceModel(product.price);

function toTile(product?: TileProduct): ProductTile | null {
  const price = toPriceModel(product);
  return product && price ? { product, price } : null;
}

const lookUpTile = createLookUp(async (country, wobs) => {
  const { products } = await readKnownProducts(pdsClient.getTilesByWob(country, wobs)) ?? {};
  return wob => toTile(products?.[wob]);
});

const lookUpPurchase = createLookUp(async (country, wobs) => {
  const { products, partialProducts } = await readKnownProducts(pdsClient.getPurchaseHistoryByWobs(country, wobs)) ?? {};
  return (wob): PurchaseHistoryTileData => ({ product: products?.[wob], partialProduct: partialProducts?.[wob], price: toPriceModel(products?.[wob]) });
});

/** Prices and currencies are the country's, so its code is part of every key. Follows the country, also in tiles that are drawn only for a new article. */
function useCountry() {
  useGlobalConfig();
  return getGlobalConfig().localeCountry;
}

const getTileKey = (country: string, wob: number) => ['bffTile', wob, country] as const;
const getTilesKey = (country: string, wobs: readonly number[]) => ['bffTiles', wobs, country] as const;

const tileOptions = { suspense: true, dedupingInterval: freshFor, revalidateOnFocus: false };

async function lookUpTiles(country: string, wobs: readonly number[]) {
  const lookUps = await Promise.allSettled(wobs.map(wob => lookUpTile(country, wob)));
  const tiles = lookUps.flatMap((lookUp, index) => {
    const tile = lookUp.status === 'fulfilled' ? lookUp.value : null;
    if (!tile) return [];
    // Lists are mostly asked for to draw their products one by one.
    share(getTileKey(country, wobs[index] as number), tile);
    return [tile];
  });
  return { tiles, isWhole: lookUps.every(({ status }) => status === 'fulfilled') };
}

/** The tile of one article, null when the shop doesn't know it or its price. Suspends until it has loaded; a failed first load is thrown. */
export function useTileByWob(wob: number | undefined) {
  const country = useCountry();
  const { data: tile, error, isLoading } = useSharedAnswer(
    wob ? getTileKey(country, wob) : undefined, () => lookUpTile(country, wob as number), tileOptions,
  );
  return { tile, error: error as unknown, isLoading };
}

/** The tiles of a list in its order, less the articles that have none or couldn't be loaded. Suspends until they have loaded. */
export function useTilesByWobs(wobs: readonly number[]) {
  const country = useCountry();
  const { data, error, isLoading } = useSharedAnswer(getTilesKey(country, wobs), () => lookUpTiles(country, wobs), tileOptions);
  return { tiles: data?.tiles ?? [], error: error as unknown, isLoading };
}

/** The same outside of any view; the next view that asks for this list has its answer at once. */
export async function preloadTilesByWobs(wobs: readonly number[]): Promise<ProductTile[]> {
  const country = getGlobalConfig().localeCountry;
  const { tiles } = await preload(getTilesKey(country, wobs), () => lookUpTiles(country, wobs), ({ isWhole }) => isWhole);
  return tiles;
}

/** What is known of an article that somebody bought; an empty record for an unknown one. Suspends until it has loaded; a failed first load is thrown. */
export function usePurchaseHistoryProduct(wob: number) {
  const country = useCountry();
  const { data: tile, error } = useSharedAnswer(['purchaseHistoryProducts', wob, country], () => lookUpPurchase(country, wob), { suspense: true });
  return { tile, error: error as unknown };
}
