import { ExpiringMap, ONE_DAY, ONE_HOUR, ONE_MINUTE } from './expiring-map';

// Apart from the functions that fill them, so that emptying them at the start evaluates none of these.
export const caches = {
  featureFlags: new ExpiringMap(ONE_HOUR),
  runningFeatureRequest: new ExpiringMap(ONE_MINUTE),
  postalCode: new ExpiringMap(ONE_DAY),
  deliveryStore: new ExpiringMap(ONE_MINUTE),
  pickupStore: new ExpiringMap(ONE_HOUR),
  cartPickupStore: new ExpiringMap(ONE_MINUTE),
};

export const resetPostalCode = () => caches.postalCode.clear();
export const resetDeliveryStore = () => caches.deliveryStore.clear();

export function resetPickupStore() {
  caches.pickupStore.clear();
  caches.cartPickupStore.clear();
}

export function resetInputs() {
  for (const cache of Object.values(caches)) cache.clear();
}
