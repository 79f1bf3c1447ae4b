import { useLoad } from '@qv/core';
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

/** What the country offers, and which store would deliver to the customer. Until that is known, or on a failure: nothing. */
export function useStoreAvailabilityFeatures() {
  const { data: featureFlags = NO_FEATURES, loading: areFlagsLoading } = useLoad(getFeatureFlags, []);
  const { expressDeliveryActive = false } = featureFlags;
  const { data: expressDeliveryStatus = NO_STORE, loading: isStoreLoading } = useLoad(
    () => getExpressDeliveryStore(expressDeliveryActive),
    [expressDeliveryActive],
  );
  const allDeliveryOptionsAvailable = Object.values(featureFlags).some(isActive => isActive !== false);
  return {
    featureFlags,
    expressDeliveryStatus,
    allDeliveryOptionsAvailable,
    isKnown: !areFlagsLoading && !isStoreLoading,
  };
}
