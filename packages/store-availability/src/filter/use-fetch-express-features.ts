import { useShared } from '@qv/core';
import { _fetchFeatureFlags } from '../inputs/feature-flags';

/** The features of the country, for a view that doesn't wait for them. */
export function useFetchExpressFeatures() {
  const { data, isLoading, error } = useShared('expressFeatures', _fetchFeatureFlags, {
    sameForEveryCustomer: true,
    reloadOnFocus: true,
  });
  return { data, areExpressFeaturesLoading: isLoading, error };
}
