import { CachedFunction } from '../inputs/cached-function';
import { caches } from '../inputs/caches';
import type { PickupStoreState } from '../inputs/inputs';
import { checkStore } from './check-store';
import { calculateTimeLevel } from './time-level';

const _getPickupStore = (expressPickupActive: boolean | undefined, count: number) =>
  checkStore(expressPickupActive, tiers => (count ? calculateTimeLevel(tiers, count) : undefined));

const checks = new CachedFunction(_getPickupStore, {
  cacheMap: caches.cartPickupStore,
  shallKeep: ({ isGuess }) => !isGuess,
});

/** For a cart of so many pieces, with the store's address and the time by which they are packed. Never fails. */
export const getPickupStore = async (
  expressPickupActive: boolean | undefined,
  count: number,
): Promise<PickupStoreState> => (await checks.call(expressPickupActive, count)).state;
