/*
 * Loads the cached binding for the tenant and customer of the surrounding context, keyed by both
 * ids, and turns a failure into a cause that can be shown.
 */
import { useLoad } from '@qv/core';
import { useTenantContext } from '../binding/tenant-context';
import { fetchCachedAccountBinding } from '../service/client';
import { getFailureCause } from '../service/errors';

export function useCachedAccountBinding() {
  const { tenantId, customerId } = useTenantContext();
  const { data, error, loading, reload } = useLoad(
    () => fetchCachedAccountBinding(tenantId, customerId),
    [tenantId, customerId],
  );
  // `null` stands for "not loaded" as well as "nothing cached", so callers have to look at
  // `loading` and `error` first.
  return { cachedAccountBindingDto: data ?? null, error: error ? getFailureCause(error) : null, loading, reload };
}
