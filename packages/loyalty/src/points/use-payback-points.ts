import { useLoad } from '@qv/core';
import { useTenantContext } from '../binding/tenant-context';
import { useReloadOnAndroidReturn } from '../screen/use-reload-on-android-return';
import { fetchPaybackPoints } from '../service/client';
import { getFailureCause } from '../service/errors';

/** Ends with neither points nor error where the service knows no points. A reload keeps those that are shown. */
export function usePaybackPoints() {
  const { tenantId, customerId } = useTenantContext();
  const load = useLoad(() => fetchPaybackPoints(customerId, tenantId), [tenantId, customerId]);
  useReloadOnAndroidReturn(load);
  const { data, error, loading, loadedAt, reload } = load;
  const isMissing = loadedAt === undefined;
  return {
    paybackPointDto: data ?? undefined,
    error: error && isMissing ? getFailureCause(error) : undefined,
    loading: loading && isMissing,
    reload,
  };
}
