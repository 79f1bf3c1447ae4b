import { getGlobalConfig } from '@qv/core';
import { AvailabilityFeaturesControllerApi } from '../service/client';
import { CachedFunction } from './cached-function';
import { caches } from './caches';

export const _fetchFeatureFlags = () =>
  AvailabilityFeaturesControllerApi.getAvailableStoreAvailabilityFeatures({ tenant: getGlobalConfig().localeCountry });

/** What the country offers. The only input that can fail. */
export const fetchFeatureFlags = new CachedFunction(_fetchFeatureFlags, { cacheMap: caches.featureFlags }).call;
