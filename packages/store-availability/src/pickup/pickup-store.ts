import { CachedFunction } from '../inputs/cached-function';
import { caches } from '../inputs/caches';
import type { PickupStoreState } from '../inputs/inputs';
import { checkStore } from './check-store';

const _getPickupStore = (expressPickupActive?: boolean) =>
  checkStore(expressPickupActive, tiers => tiers.find(({ level }) => level === 1));

const checks = new CachedFunction(_getPickupStore, {
  cacheMap: caches.pickupStore,
  shallKeep: ({ isGuess }) => !isGuess,
});

/** For the product page and all tiles, which share one check. Never fails. */
export async function getPickupStore(expressPickupActive?: boolean): Promise<PickupStoreState> {
  const { status, storeId } = (await checks.call(expressPickupActive)).state;
  return { status, storeId };
}
