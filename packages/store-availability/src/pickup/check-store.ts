import { getFailureCode, getGlobalConfig } from '@qv/core';
import type { PickupStoreState, PickupStoreStatus } from '../inputs/inputs';
import type { ExpressPickupTier } from '../store-finder/store-orders';
import { StorefinderAPI } from '../store-finder/storefinder-api';

export interface PickupCheck {
  state: PickupStoreState;
  /** The state is what a failed request left us with: good for the running load, not for keeping. */
  isGuess?: boolean;
}

type Verdict = 'ALLOWED' | 'NOT_ALLOWED' | 'STORE_CLOSED';

/** Nothing when the service couldn't tell. */
async function fetchExpressPickupAllowed(storeId: string): Promise<Verdict | undefined> {
  try {
    const { expressPickupAllowed } = await StorefinderAPI.getExpressPickupAllowed({ storeId });
    return expressPickupAllowed === true ? 'ALLOWED' : 'NOT_ALLOWED';
  } catch (failure) {
    return getFailureCode(failure) === '404' ? 'STORE_CLOSED' : undefined;
  }
}

/** Nothing when the service couldn't tell. */
async function fetchTiers(storeId: string) {
  const store = await StorefinderAPI.calculatePickupTime({
    storeId,
    countryCode: getGlobalConfig().localeCountry,
    queryConfig: { minCount: true, pickupTime: true, level: true },
  }).catch(() => undefined);
  return store && (Array.isArray(store.expressPickup) ? store.expressPickup : []);
}

/** Whether the chosen store can pack an order now, going by the tier that `chooseTier` finds. Never fails. */
export async function checkStore(
  expressPickupActive: boolean | undefined,
  chooseTier: (tiers: readonly ExpressPickupTier[]) => ExpressPickupTier | undefined,
): Promise<PickupCheck> {
  const store = await StorefinderAPI.readStore().catch(() => 'unreadable' as const);
  if (store === 'unreadable') return { state: { status: 'NO_STORE_SELECTED' }, isGuess: true };
  if (!store?.storeId) return { state: { status: 'NO_STORE_SELECTED' } };

  const { storeId, address } = store;
  const withStatus = (status: PickupStoreStatus) => ({ status, storeId, address });
  if (!expressPickupActive) return { state: withStatus('IS_ALLOWED') };

  const verdict = await fetchExpressPickupAllowed(storeId);
  if (verdict === 'STORE_CLOSED') return { state: withStatus('STORE_CLOSED_4EVER') };
  if (verdict !== 'ALLOWED') return { state: withStatus('CONSTANTLY_NOT_ALLOWED'), isGuess: !verdict };

  const tiers = await fetchTiers(storeId);
  const pickupTime = tiers && chooseTier(tiers)?.pickupTime;
  if (!pickupTime) return { state: withStatus('EMERGENCY_OFF'), isGuess: !tiers };
  return { state: { ...withStatus('IS_ALLOWED'), pickupTime } };
}
