import { hostModules, onHostEvent } from '../host/modules';

/** Asks the host whether the phone has a network. Never fails: a host without a network module has none. */
export const isOnline = () =>
  new Promise<boolean>(resolve => {
    if (hostModules.Network) hostModules.Network.isNetworkAvailable(resolve);
    else resolve(false);
  });

/** Calls `listener` whenever the host reports a network; gives the function that ends this. */
export const onNetworkAvailable = (listener: () => void) =>
  onHostEvent('Network', 'EventNetworkAvailable', isAvailable => {
    if (isAvailable) listener();
  });
