import { once, serviceAddresses, subscribeDeviceOwner, UrlProvider } from '@qv/core';
import { APP_TRACKING_INFRA_SERVICE, SEARCH_ANALYTICS } from './tracking-service';
import { resetPersonalizedToken } from './user-tokens';

export const startTracking = once(() => {
  for (const key of [APP_TRACKING_INFRA_SERVICE, SEARCH_ANALYTICS] as const)
    UrlProvider.registerUrl(key, serviceAddresses[key]);
  // The phone keeps the token: the next customer must not find it.
  subscribeDeviceOwner(() => resetPersonalizedToken());
});
