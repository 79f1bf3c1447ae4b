import { hostModules } from '../host/modules';

/** Asks the host whether the phone has a network. Never fails: a host without a network module has none. */
export const isOnline = () =>
  new Promise<boolean>(resolve => {
    if (hostModules.Network) hostModules.Network.isNetworkAvailable(resolve);
    else resolve(false);
  });
