import { CachedFunction } from '../inputs/cached-function';
import { caches } from '../inputs/caches';
import { checkStore } from './check-store';
import { calculatePickupTime } from './store-checks';

export const _getPickupStore = (expressPickupActive: boolean | undefined, count: number) =>
  checkStore(expressPickupActive, async (storeId, onFailure) => {
    const pickupTime = (await calculatePickupTime(storeId, count, onFailure))?.pickupTime;
    return pickupTime ? { status: 'IS_ALLOWED', pickupTime } : { status: 'EMERGENCY_OFF' };
  });

/** For a cart of so many pieces, with the store's address and the time by which they are packed. Never fails. */
export const { call: getPickupStore, clear: resetPickupStore } = new CachedFunction(_getPickupStore, {
  cacheMap: caches.cartPickupStore,
  shallKeep: ({ failure }) => failure === undefined,
});
