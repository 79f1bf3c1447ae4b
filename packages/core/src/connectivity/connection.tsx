import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { createNoConnectionHintView } from '../hints/hint-views';
import { hostModules, onHostEvent } from '../host/modules';

/** Whether the phone is online, absent until the host has answered, and a way to ask again. */
export function useHasNetworkConnection(): [isConnected: boolean | undefined, check: () => void] {
  const [isConnected, setIsConnected] = useState<boolean>();
  const check = useCallback(() => hostModules.Network?.isNetworkAvailable(setIsConnected), []);
  useEffect(check, [check]);
  useEffect(() => onHostEvent('Network', 'EventNetworkAvailable', setIsConnected), []);
  return [isConnected, check];
}

/** Shows its content while the phone is online, and a hint with a retry while it isn't. */
export function ConnectionChecker({ children }: { children?: ReactNode }) {
  const [isConnected, check] = useHasNetworkConnection();
  if (isConnected === undefined) return null;
  return isConnected ? children : createNoConnectionHintView(check);
}
