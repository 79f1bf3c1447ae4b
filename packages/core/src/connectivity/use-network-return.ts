import { useLatest } from '@qv/design-system';
import { useEffect } from 'react';
import { checkConnection, onConnection } from './is-online';

/** Calls back when the phone has a network again after it had none. */
export function useNetworkReturn(callback: () => void) {
  const latest = useLatest(callback);
  useEffect(() => {
    let wasAway = false;
    const end = onConnection(isConnected => {
      const isBack = isConnected && wasAway;
      wasAway = !isConnected;
      if (isBack) latest.current();
    });
    // It may be away already.
    checkConnection();
    return end;
  }, [latest]);
}
