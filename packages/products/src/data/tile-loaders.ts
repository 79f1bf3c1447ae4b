import { getFailureCode, getGlobalConfig, HttpError, mayHeal, NetworkError } from '@qv/core';
import DataLoader from 'dataloader';
import { mapServiceProductToTilePriceModel } from '../prices/map-prices';
import { pdsClient, type ServiceAnswer } from './product-data-client';
import { loadOnce, share, useAnswer } from './shared-answers';
import type { ProductTile, PurchaseHistoryTileData, TileProduct } from './tile-product';
import { useCountry } from './use-country';

const mostPerRequest = 50;

const unsent: (() => void)[] = [];
let pause: ReturnType<typeof setTimeout> | undefined;

const sendAll = () => {
  for (const send of unsent.splice(0)) send();
};

/** React draws a long list of tiles with short breaks: the requests leave when nobody has asked for a moment. */
function waitForMore() {
  clearTimeout(pause);
  // A busy phone notices late that the moment is over: the drawing gets one more turn.
  pause = setTimeout(() => {
    pause = setTimeout(sendAll);
  }, 10);
}

/** Gathers single look-ups into few requests; a batch belongs to the country that it was asked for. */
function createLookUp<Value>(fetchBatch: (country: string, wobs: number[]) => Promise<(wob: number) => Value>) {
  const loaders = new Map<string, DataLoader<number, Value>>();
  const createLoader = (country: string) =>
    new DataLoader<number, Value>(async wobs => wobs.map(await fetchBatch(country, [...new Set(wobs)])), {
      cache: false,
      maxBatchSize: mostPerRequest,
      batchScheduleFn: send => {
        unsent.push(send);
      },
    });
  return (country: string, wob: number) => {
    const loader = loaders.get(country) ?? createLoader(country);
    loaders.set(country, loader);
    waitForMore();
    return loader.load(wob);
  };
}

/** Only "not found" says that the shop doesn't know the products; after any other failure nobody knows. */
async function readKnownProducts<Data>(request: Promise<ServiceAnswer<Data>>): Promise<Data | undefined> {
  const answer = await request.catch((error: unknown) => {
    if (getFailureCode(error) === '404') return undefined;
    // The host may fail without saying why.
    throw error ?? new NetworkError();
  });
  if (!answer || answer.response.status === 404) return undefined;
  if (!answer.response.ok) throw new HttpError(answer.response.status);
  return answer.data;
}

const toPriceModel = (product?: TileProduct) => product?.price && mapServiceProductToTilePriceModel(product.price);

function toTile(product?: TileProduct): ProductTile | null {
  const price = toPriceModel(product);
  return product && price ? { product, price } : null;
}

const lookUpTile = createLookUp(async (country, wobs) => {
  const { products } = (await readKnownProducts(pdsClient.getTilesByWob(country, wobs))) ?? {};
  return wob => toTile(products?.[wob]);
});

const lookUpPurchase = createLookUp(async (country, wobs) => {
  const { products, partialProducts } =
    (await readKnownProducts(pdsClient.getPurchaseHistoryByWobs(country, wobs))) ?? {};
  return (wob): PurchaseHistoryTileData => ({
    product: products?.[wob],
    partialProduct: partialProducts?.[wob],
    price: toPriceModel(products?.[wob]),
  });
});

// Prices and currencies are the country's, so its code is part of every key.
const getTileKey = (country: string, wob: number) => ['bffTile', wob, country] as const;
const getTilesKey = (country: string, wobs: readonly number[]) => ['bffTiles', wobs, country] as const;

// A price's notes are written when its answer comes: after a change of country they are the wrong ones, and mustn't be kept.
const isStillIn = (country: string) => getGlobalConfig().localeCountry === country;

const loadTile = (country: string, wob: number) =>
  loadOnce(
    getTileKey(country, wob),
    () => lookUpTile(country, wob),
    () => isStillIn(country),
  );

interface TileList {
  tiles: ProductTile[];
  /** Why some are missing, if a look-up has failed. */
  failure?: unknown;
}

async function lookUpTiles(country: string, wobs: readonly number[]): Promise<TileList> {
  const lookUps = await Promise.allSettled(wobs.map(wob => loadTile(country, wob)));
  // A product without a title can't be shown, and must not cost the list.
  const tiles = lookUps.flatMap(lookUp =>
    lookUp.status === 'fulfilled' && lookUp.value?.product.title ? [lookUp.value] : [],
  );
  // Lists are mostly asked for to draw their products one by one.
  for (const tile of tiles) share(getTileKey(country, tile.product.wob), tile);
  const failures = lookUps.flatMap(lookUp => (lookUp.status === 'rejected' ? [lookUp.reason] : []));
  return { tiles, failure: failures.find(mayHeal) ?? failures[0] };
}
const loadTiles = (country: string, wobs: readonly number[]) =>
  loadOnce(
    getTilesKey(country, wobs),
    () => lookUpTiles(country, wobs),
    ({ failure }) => !failure && isStillIn(country),
  );

/** What is shown stays when it is asked for again in vain. */
function keepShown(wobs: readonly number[], loaded: TileList, shown: TileList | undefined): TileList {
  if (!loaded.failure || !shown) return loaded;
  const known = new Map([...shown.tiles, ...loaded.tiles].map(tile => [tile.product.wob, tile]));
  return { ...loaded, tiles: wobs.flatMap(wob => known.get(wob) ?? []) };
}

/** The tile of one article, null when the shop doesn't know it or its price. Suspends until it has loaded; a failed first load is thrown. */
export function useTileByWob(wob: number | undefined) {
  const country = useCountry();
  const { data: tile, error } = useAnswer(wob ? getTileKey(country, wob) : undefined, () =>
    loadTile(country, wob as number),
  );
  return { tile, error };
}

/** The tiles of a list in its order, less the articles that have none or couldn't be loaded. Suspends until they have loaded. */
export function useTilesByWobs(wobs: readonly number[]) {
  const country = useCountry();
  const { data, error } = useAnswer(
    getTilesKey(country, wobs),
    async (shown?: TileList) => keepShown(wobs, await loadTiles(country, wobs), shown),
    list => list?.failure,
  );
  return { tiles: data?.tiles ?? [], error };
}

/** The same outside of any view. Fails as long as asking again may bring more. The next view that asks for this list has its answer at once. */
export async function preloadTilesByWobs(wobs: readonly number[]): Promise<ProductTile[]> {
  const { tiles, failure } = await loadTiles(getGlobalConfig().localeCountry, wobs);
  if (mayHeal(failure)) throw failure;
  return tiles;
}

/** What is known of an article that somebody bought; an empty record for an unknown one. Suspends until it has loaded; a failed first load is thrown. */
export function usePurchaseHistoryProduct(wob: number) {
  const country = useCountry();
  const key = ['purchaseHistoryProducts', wob, country];
  const { data: tile, error } = useAnswer(key, () =>
    loadOnce(
      key,
      () => lookUpPurchase(country, wob),
      () => isStillIn(country),
    ),
  );
  return { tile, error };
}
