/*
 * Fetches what a product tile needs to know about pickup, delivery and online stock. A call first
 * meets a cache that lasts ten minutes. What is missing there is gathered by a DataLoader into
 * batches of up to 100 tiles, and each batch is split into one request for each pair of stores. A
 * change of country empties the cache.
 */
import { getGlobalConfig } from '@qv/core';
import DataLoader from 'dataloader';
import { CachedFunction } from '../inputs/cached-function';
import { ExpiringMap, TEN_MINUTES } from '../inputs/expiring-map';
import { subscribeCountryChangeListener } from '../inputs/listeners';
import { AvailabilitiesControllerApi } from '../service/client';
import type { OvzAvailability, StoreAvailability } from '../service/records';

export interface TileAvailabilities {
  pickup?: StoreAvailability;
  delivery?: StoreAvailability;
  online?: OvzAvailability;
}

interface TileKey {
  wob: number;
  pickupStoreId?: string;
  deliveryStoreId?: string;
}

/**
 * An absent store counts as 'none', so tiles without a store share one request.
 */
const nameStores = ({ pickupStoreId = 'none', deliveryStoreId = 'none' }: TileKey) =>
  `${pickupStoreId}-${deliveryStoreId}`;

/** One request for each pair of stores: around a change of store, a batch holds two. */
export function batchedFetchTileAvailabilities(keys: readonly TileKey[]): Promise<TileAvailabilities[]> {
  // Articles 1 and 3 for store 1204 and article 2 for 2158 become two requests, with wobs 1,3 and
  // 2.
  const ask = (first: TileKey) =>
    AvailabilitiesControllerApi.getStoreAvailabilitiesForTiles({
      tenant: getGlobalConfig().localeCountry,
      wobs: keys.filter(key => nameStores(key) === nameStores(first)).map(({ wob }) => wob),
      pickupStoreId: first.pickupStoreId,
      deliveryStoreId: first.deliveryStoreId,
      withOvz: true,
    });
  const requests = new Map<string, ReturnType<typeof ask>>();

  return Promise.all(
    keys.map(async key => {
      // Looking up and storing both happen before the first await, so the next key of the same
      // pair finds the request already there. Promise.all keeps the order of the keys, which
      // DataLoader requires.
      const request = requests.get(nameStores(key)) ?? ask(key);
      requests.set(nameStores(key), request);
      const answer = await request;
      return {
        pickup: answer.pickupStoreAvailabilitiesByWob?.[key.wob],
        delivery: answer.deliveryStoreAvailabilitiesByWob?.[key.wob],
        online: answer.ovzAvailabilitiesByWob?.[key.wob],
      };
    }),
  );
}

function createTileLoader() {
  const loader = new DataLoader(batchedFetchTileAvailabilities, {
    cache: false,
    maxBatchSize: 100,
    // The phone's `setImmediate` is a microtask, and would leave before the other tiles have asked.
    batchScheduleFn: send => setTimeout(send),
  });
  const { call, clear } = new CachedFunction((key: TileKey) => loader.load(key), {
    cacheMap: new ExpiringMap(TEN_MINUTES),
    // The stores are part of the key, so a change of store never finds the former store's answer.
    cacheKeyFn: key => `${key.wob}-${nameStores(key)}`,
  });
  subscribeCountryChangeListener(clear);
  return call;
}

let loadTile: ReturnType<typeof createTileLoader> | undefined;

export async function fetchTileAvailabilities(wob: number, pickupStoreId?: string, deliveryStoreId?: string) {
  if (!wob) return undefined;
  // Created once and shared: with a loader of its own, each tile would send its own request.
  loadTile ??= createTileLoader();
  return loadTile({ wob, pickupStoreId, deliveryStoreId });
}
