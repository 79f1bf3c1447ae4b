import { hostModules, onHostEvent } from '../host/modules';
import { createListeners } from '../listeners';

/** Asks the host whether the phone has a network. Never fails: a host without a network module has none. */
export const isOnline = () =>
  new Promise<boolean>(resolve => {
    if (hostModules.Network) hostModules.Network.isNetworkAvailable(resolve);
    else resolve(false);
  });

const answers = createListeners<boolean>();

/** Asks the host for everybody who listens with `onConnection`. */
export const checkConnection = () => hostModules.Network?.isNetworkAvailable(answers.tell);

/** Calls `listener` with every report of the host, asked or not; gives the function that ends this. */
export function onConnection(listener: (isConnected: boolean) => void) {
  const endings = [answers.add(listener), onHostEvent('Network', 'EventNetworkAvailable', listener)];
  return () => {
    for (const end of endings) end();
  };
}

/** Calls `listener` whenever the host reports a network; gives the function that ends this. */
export const onNetworkAvailable = (listener: () => void) =>
  onHostEvent('Network', 'EventNetworkAvailable', isAvailable => {
    if (isAvailable) listener();
  });

/** Ends as soon as the host reports a network, asked or not. */
export const untilOnline = () =>
  new Promise<void>(resolve => {
    const end = onConnection(isConnected => {
      if (!isConnected) return;
      end();
      resolve();
    });
  });
