import { createListeners, useLoad } from '@qv/core';
import { useEffect } from 'react';
import { fetchAccountBinding } from '../service/client';
import { getFailureCause, isInvalidTokenError } from '../service/errors';
import type { Owner } from './tenant-context';

// A login builds the screen anew, while an account page may be open that calls `reload` when it closes.
const reloads = createListeners();
const reloadOpenScreens = () => reloads.tell();

export function useAccountBinding({ tenantId, customerId }: Owner) {
  const { data, error, loading, reload } = useLoad(
    () => fetchAccountBinding(tenantId, customerId),
    [tenantId, customerId],
  );
  useEffect(() => reloads.add(reload), [reload]);
  const expired = isInvalidTokenError(error);
  return {
    accountBindingDto: data ?? null,
    error: error && !expired ? getFailureCause(error) : null,
    loading,
    expired,
    reload: reloadOpenScreens,
  };
}
