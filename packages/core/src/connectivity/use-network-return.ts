import { useLatest } from '@qv/design-system';
import { useEffect } from 'react';
import { onConnection } from './is-online';

/** Calls back when the phone has a network again after it had none. */
export function useNetworkReturn(callback: () => void) {
  const latest = useLatest(callback);
  useEffect(() => {
    let wasAway = false;
    return onConnection(isConnected => {
      const isBack = isConnected && wasAway;
      wasAway = !isConnected;
      if (isBack) latest.current();
    });
  }, [latest]);
}
