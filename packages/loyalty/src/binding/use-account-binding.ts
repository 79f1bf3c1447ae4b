import { useLoad } from '@qv/core';
import { fetchAccountBinding } from '../service/client';
import { getFailureCause, isInvalidTokenError } from '../service/errors';
import type { Owner } from './tenant-context';

export function useAccountBinding({ tenantId, customerId }: Owner) {
  const { data, error, loading, reload } = useLoad(
    () => fetchAccountBinding(tenantId, customerId),
    [tenantId, customerId],
  );
  const expired = isInvalidTokenError(error);
  return {
    accountBindingDto: data ?? null,
    error: error && !expired ? getFailureCause(error) : null,
    loading,
    expired,
    reload,
  };
}
