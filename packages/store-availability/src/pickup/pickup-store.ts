/*
 * Runs the shared store check with a last step that only asks whether packing has stopped, and
 * caches the state without the address.
 */
import { CachedFunction } from '../inputs/cached-function';
import { caches } from '../inputs/caches';
import type { PickupStoreState } from '../inputs/inputs';
import { checkStore } from './check-store';
import { checkEmergencyOff } from './store-checks';

export async function _getPickupStore(expressPickupActive?: boolean): Promise<PickupStoreState> {
  const { address: _, ...state } = await checkStore(expressPickupActive, async (storeId, onFailure) => ({
    status: (await checkEmergencyOff(storeId, onFailure)) ? 'EMERGENCY_OFF' : 'IS_ALLOWED',
  }));
  return state;
}

/** For the product page and all tiles, which share one check. Never fails. */
export const { call: getPickupStore, clear: resetPickupStore } = new CachedFunction(_getPickupStore, {
  cacheMap: caches.pickupStore,
  // A state found during a failure serves the callers of that check; the next call checks anew.
  shallKeep: ({ failure }) => failure === undefined,
});
