/*
 * Wires up the store finder: one call registers the service addresses, the fetch strategy, the
 * link pattern and the functions behind `StorefinderAPI`, and a second one adds the navigation.
 * Between the two, a store finder link is accepted but leads nowhere, because the empty navigation
 * slot yields a function that does nothing.
 */
import { serviceAddresses, UrlProvider } from '@qv/core';
import { registerLinkProvider } from '@qv/integration';
import { getExpressPickupAllowed } from './express-pickup-allowed';
import { EXPRESS_PICKUP_ALLOWED_QUERY, ExpressPickupAllowedFetchStrategy, registerStrategy } from './fetch-strategies';
import { navigateToStorefinder, readStore } from './host-store-finder';
import { doCalculateExpressDeliveryTime, doCalculatePickupTime, getStoreNumberByPostCode } from './store-orders';
import { StorefinderAPI } from './storefinder-api';

export const STOREFINDER_LINK_PATTERN = 'qvLink://storefinder';
/**
 * Looks the navigation up at each call, so the link provider registered in `startStoreFinder`
 * finds what `initializeNavigateToStorefinder` registers later.
 */
export const doNavigateToStorefinder = () => StorefinderAPI.getNavigateToStorefinder()();

/** Each function stands behind an arrow, so that its code is evaluated at its first use. */
export function startStoreFinder() {
  // `post` in the store orders reads its address by the key `storeorder`.
  for (const key of ['storedata', 'storeorder'] as const) UrlProvider.registerUrl(key, serviceAddresses[key]);
  registerStrategy({ type: EXPRESS_PICKUP_ALLOWED_QUERY, strategy: ExpressPickupAllowedFetchStrategy });
  registerLinkProvider({ pattern: STOREFINDER_LINK_PATTERN, followLink: doNavigateToStorefinder });
  StorefinderAPI.registerGetExpressPickupAllowed(store => getExpressPickupAllowed(store));
  StorefinderAPI.registerReadStore(() => readStore());
  StorefinderAPI.registerCalculateExpressDeliveryTime(request => doCalculateExpressDeliveryTime(request));
  StorefinderAPI.registerStoreNumberByPostCode(request => getStoreNumberByPostCode(request));
  StorefinderAPI.registerCalculatePickupTime(request => doCalculatePickupTime(request));
}

/** From here on, links lead to the store finder. */
export function initializeNavigateToStorefinder() {
  StorefinderAPI.registerNavigateToStorefinder(callback => navigateToStorefinder(callback));
}
