import { getFailureCode, getGlobalConfig, type SelectedStore } from '@qv/core';
import type { OnFailure } from '../inputs/gaps';
import { StorefinderAPI } from '../store-finder/storefinder-api';
import { calculateTimeLevel } from './time-level';

// None of these fails: when a service can't tell, they answer the worst and call `onFailure`.

export async function fetchExpressPickupAllowed({ storeId }: Pick<SelectedStore, 'storeId'>, onFailure?: OnFailure) {
  try {
    const answer = await StorefinderAPI.getExpressPickupAllowed({ storeId });
    return answer?.expressPickupAllowed === true ? 'ALLOWED' : 'NOT_ALLOWED';
  } catch (failure) {
    if (getFailureCode(failure) === '404') return 'STORE_CLOSED';
    onFailure?.(failure);
    return 'NOT_ALLOWED';
  }
}

async function fetchTiers(storeId: string, onFailure?: OnFailure) {
  const store = await StorefinderAPI.calculatePickupTime({
    storeId,
    countryCode: getGlobalConfig().localeCountry,
    queryConfig: { minCount: true, pickupTime: true, level: true },
  }).catch(() => undefined);
  if (!store) onFailure?.(new Error('No word of the store came'));
  return Array.isArray(store?.expressPickup) ? store.expressPickup.filter(Boolean) : [];
}

/** The tier for an order of so many pieces. */
export async function calculatePickupTime(storeId: string, count: number, onFailure?: OnFailure) {
  const tiers = await fetchTiers(storeId, onFailure);
  return count ? calculateTimeLevel(tiers, count) : undefined;
}

/** Whether the store has stopped packing even the smallest orders. */
export async function checkEmergencyOff(storeId: string, onFailure?: OnFailure) {
  const tiers = await fetchTiers(storeId, onFailure);
  return !tiers.find(({ level }) => level === 1)?.pickupTime;
}
