import { useLoad } from '@qv/core';
import { useTenantContext } from '../binding/tenant-context';
import { fetchPaybackPoints } from '../service/client';
import { getFailureCause } from '../service/errors';

/** Ends with neither points nor error where the service knows no points. */
export function usePaybackPoints() {
  const { tenantId, customerId } = useTenantContext();
  const { data, error, loading, reload } = useLoad(
    () => fetchPaybackPoints(customerId, tenantId),
    [tenantId, customerId],
  );
  return { paybackPointDto: data ?? undefined, error: error ? getFailureCause(error) : undefined, loading, reload };
}
