import { createListeners, useLoad } from '@qv/core';
import { useEffect, useState } from 'react';
import { fetchAccountBinding } from '../service/client';
import { getFailureCause, isInvalidTokenError } from '../service/errors';
import type { Owner } from './tenant-context';

// A login builds the screen anew, while an account page may be open that calls `reload` when it closes.
const reloads = createListeners();
const reloadOpenScreens = () => reloads.tell();

const EXPIRED = 'expired' as const;

const loadBinding = ({ tenantId, customerId }: Owner) =>
  fetchAccountBinding(tenantId, customerId).catch(failure => {
    if (isInvalidTokenError(failure)) return EXPIRED;
    throw failure;
  });

/** `reload` is for whoever may have changed the binding, and begins with nothing; `refresh` keeps what is held. */
export function useAccountBinding({ tenantId, customerId }: Owner) {
  const [changes, setChanges] = useState(0);
  useEffect(() => reloads.add(() => setChanges(count => count + 1)), []);
  const {
    data,
    error,
    loading,
    loadedAt,
    reload: refresh,
  } = useLoad(() => loadBinding({ tenantId, customerId }), [tenantId, customerId, changes]);
  const isMissing = loadedAt === undefined;
  const expired = data === EXPIRED;
  return {
    accountBindingDto: expired ? null : (data ?? null),
    error: error && isMissing ? getFailureCause(error) : null,
    loading: loading && isMissing,
    expired,
    reload: reloadOpenScreens,
    refresh,
  };
}
