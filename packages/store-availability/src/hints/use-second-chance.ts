import { onNetworkAvailable, useLifecycle } from '@qv/core';
import { useEffect } from 'react';

/** A failed request keeps things from being bought: it is repeated when its screen, the app or the network comes back. */
export function useSecondChance(hasFailed: boolean, reload: () => unknown) {
  useLifecycle(hasFailed ? () => void reload() : undefined);
  useEffect(() => {
    if (!hasFailed) return;
    return onNetworkAvailable(() => reload());
  }, [hasFailed, reload]);
}

interface SharedLoad {
  data?: { isGuess?: boolean };
  error: unknown;
  reload: () => unknown;
}

/** The same for a shared load. One that has failed is repeated by the cache itself when the network comes back. */
export function useSecondLoad({ data, error, reload }: SharedLoad) {
  const hasFailed = error !== undefined;
  useLifecycle(hasFailed ? () => void reload() : undefined);
  useSecondChance(!hasFailed && Boolean(data?.isGuess), reload);
}
