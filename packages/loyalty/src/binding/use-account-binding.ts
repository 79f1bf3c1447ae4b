import { createListeners, useLoad } from '@qv/core';
import { useEffect, useState } from 'react';
import { useReloadOnAndroidReturn } from '../screen/use-reload-on-android-return';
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

/** `reload` is for whoever may have changed the binding: unlike a return to the screen, it begins with nothing. */
export function useAccountBinding({ tenantId, customerId }: Owner) {
  const [changes, setChanges] = useState(0);
  useEffect(() => reloads.add(() => setChanges(count => count + 1)), []);
  const load = useLoad(() => loadBinding({ tenantId, customerId }), [tenantId, customerId, changes]);
  useReloadOnAndroidReturn(load);
  const { data, error, loading, loadedAt } = load;
  const isMissing = loadedAt === undefined;
  const expired = data === EXPIRED;
  return {
    accountBindingDto: expired ? null : (data ?? null),
    error: error && isMissing ? getFailureCause(error) : null,
    loading: loading && isMissing,
    expired,
    reload: reloadOpenScreens,
  };
}
