import { NativeEventEmitter, type NativeModule, NativeModules } from 'react-native';
import type { HostEvents, HostModules } from './contract';

/** The host's modules; one that this host lacks is absent. */
export const hostModules = NativeModules as Partial<HostModules>;

/** Listens to an event of a host module; the answer ends the subscription. */
export function onHostEvent<M extends keyof HostEvents, E extends keyof HostEvents[M] & string>(
  module: M,
  event: E,
  listener: (payload: HostEvents[M][E]) => void,
): () => void {
  const source = hostModules[module];
  if (!source) return () => {};
  const subscription = new NativeEventEmitter(source as unknown as NativeModule).addListener(
    event,
    listener as (payload: unknown) => void,
  );
  return () => subscription.remove();
}
