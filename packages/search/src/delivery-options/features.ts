import { mayHeal, useLoad } from '@qv/core';
import {
  type AvailabilityFeatureFlags,
  type ExpressDeliveryStore,
  getExpressDeliveryStore,
  getFeatureFlags,
} from '@qv/integration';

const NO_FEATURES: AvailabilityFeatureFlags = {
  expressPickupActive: false,
  expressDeliveryActive: false,
  storeAvailabilityFeaturesActive: false,
};
const NO_STORE: ExpressDeliveryStore = { storeId: '', status: 'ERROR' };

/** What the country offers, and which store would deliver to the customer. Until that is known, and if it can't be: nothing. */
export function useStoreAvailabilityFeatures() {
  const features = useLoad(getFeatureFlags, []);
  const featureFlags = features.data ?? NO_FEATURES;
  const { expressDeliveryActive = false } = featureFlags;
  const store = useLoad(() => getExpressDeliveryStore(expressDeliveryActive), [expressDeliveryActive]);
  return {
    featureFlags,
    expressDeliveryStatus: store.data ?? NO_STORE,
    allDeliveryOptionsAvailable: Object.values(featureFlags).some(isActive => isActive !== false),
    isKnown: [features, store].every(({ loading, error }) => !loading && !mayHeal(error)),
  };
}
