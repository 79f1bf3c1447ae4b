import { onNetworkAvailable, useLifecycle } from '@qv/core';
import { useEffect } from 'react';

/** A failed request keeps things from being bought: it is repeated when its screen, the app or the network comes back. */
export function useSecondChance(hasFailed: boolean, reload: () => unknown) {
  useLifecycle(() => {
    if (hasFailed) reload();
  });
  useEffect(() => {
    if (!hasFailed) return;
    return onNetworkAvailable(() => reload());
  }, [hasFailed, reload]);
}
