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

/** `reload` is for whoever may have changed the binding: what is held doesn't count any more. `refresh` keeps it. */
export function useAccountBinding({ tenantId, customerId }: Owner) {
  const { data, error, loading, loadedAt, reload } = useLoad(
    () => loadBinding({ tenantId, customerId }),
    [tenantId, customerId],
  );
  const [outdated, setOutdated] = useState<number>();
  useEffect(
    () =>
      reloads.add(() => {
        setOutdated(loadedAt);
        reload();
      }),
    [reload, loadedAt],
  );
  const holdsAnswer = loadedAt !== undefined && loadedAt !== outdated;
  const expired = data === EXPIRED;
  return {
    accountBindingDto: expired ? null : (data ?? null),
    error: error && !holdsAnswer ? getFailureCause(error) : null,
    loading: loading && !holdsAnswer,
    expired,
    reload: reloadOpenScreens,
    refresh: reload,
  };
}
