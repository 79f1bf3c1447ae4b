import { getGlobalConfig } from '@qv/core';
import { AvailabilityFeaturesControllerApi } from '../service/client';
import { CachedFunction } from './cached-function';
import { caches } from './caches';

// The filter and the tiles of a grid ask at the same moment: they share a request while it runs.
const request = new CachedFunction(
  (tenant: string) => AvailabilityFeaturesControllerApi.getAvailableStoreAvailabilityFeatures({ tenant }),
  { cacheMap: caches.runningFeatureRequest, shallKeep: () => false },
).call;

export const _fetchFeatureFlags = () => request(getGlobalConfig().localeCountry);

/** What the country offers. The only input without which nothing can be told. */
export const fetchFeatureFlags = new CachedFunction(_fetchFeatureFlags, { cacheMap: caches.featureFlags }).call;
