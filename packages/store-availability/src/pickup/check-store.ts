/*
 * Finds the state of the chosen store step by step: reading the store, asking whether it may pack,
 * and last the check of times that the caller passes in. A step that settles the matter ends the
 * search. Failures along the way go to a callback, and the last one is attached to the state.
 */
import type { OnFailure } from '../inputs/gaps';
import type { PickupStoreState } from '../inputs/inputs';
import { StorefinderAPI } from '../store-finder/storefinder-api';
import { fetchExpressPickupAllowed } from './store-checks';

/** The last step, for a store that offers express pickup. */
type CheckTimes = (storeId: string, onFailure: OnFailure) => Promise<Pick<PickupStoreState, 'status' | 'pickupTime'>>;

async function findState(
  isActive: boolean | undefined,
  checkTimes: CheckTimes,
  onFailure: OnFailure,
): Promise<PickupStoreState> {
  // `onFailure` returns nothing, so a failed read goes on as if no store were chosen.
  const store = await StorefinderAPI.readStore().catch(onFailure);
  if (!store?.storeId) return { status: 'NO_STORE_SELECTED' };

  const { storeId, address } = store;
  if (!isActive) return { status: 'IS_ALLOWED', storeId, address };

  const verdict = await fetchExpressPickupAllowed(store, onFailure);
  if (verdict === 'STORE_CLOSED') return { status: 'STORE_CLOSED_4EVER', storeId, address };
  if (verdict === 'NOT_ALLOWED') return { status: 'CONSTANTLY_NOT_ALLOWED', storeId, address };
  return { storeId, address, ...(await checkTimes(storeId, onFailure)) };
}

/** Whether the chosen store can pack an order now. Never fails. */
export async function checkStore(expressPickupActive: boolean | undefined, checkTimes: CheckTimes) {
  let failure: unknown;
  const state = await findState(expressPickupActive, checkTimes, reason => {
    failure = reason;
  });
  return failure === undefined ? state : { ...state, failure };
}
