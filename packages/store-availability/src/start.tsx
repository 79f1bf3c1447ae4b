import { once, serviceAddresses, subscribeGlobalConfig, subscribeSession, UrlProvider } from '@qv/core';
import {
  createSlot,
  registerExpressDeliveryStore,
  registerFeatureFlags,
  registerLinkProvider,
  registerProductSearchFilter,
  registerStoreAvailabilityFilter,
  resetLatestState,
  resetStoreAvailabilities,
  STORE_AVAILABILITY_FILTER_KEY,
  type StoreAvailabilityFilterProps,
} from '@qv/integration';
import { StoreAvailabilityFilter } from './filter/store-availability-filter';
import { resetDeliveryStore, resetInputs, resetPickupStore, resetPostalCode } from './inputs/caches';
import { getDeliveryStore } from './inputs/delivery-store';
import { fetchFeatureFlags } from './inputs/feature-flags';
import { subscribeCountryChangeListener, subscribeStoreChangeListener } from './inputs/listeners';
import { navigateToStorefinder } from './store-finder/navigate';

// What is lent stands behind an arrow, so that its code is evaluated at its first use.

const STOREFINDER_LINK_PATTERN = 'qvLink://storefinder';
const storefinderNavigation = createSlot<() => void>();
const doNavigateToStorefinder = () => storefinderNavigation.get()?.();

function forgetCustomer() {
  resetPostalCode();
  resetDeliveryStore();
}

function forgetCountry() {
  resetInputs();
  resetLatestState();
  resetStoreAvailabilities();
}

/** Also while nothing is shown, and ahead of every view and loader that asks again at the same news. */
function followHost() {
  subscribeSession(forgetCustomer);
  subscribeCountryChangeListener(forgetCountry);
  subscribeGlobalConfig(() => resetInputs());
  subscribeStoreChangeListener(() => resetPickupStore());
}

const Filter = (props: StoreAvailabilityFilterProps) => <StoreAvailabilityFilter {...props} />;

function initializeStoreAvailabilityFilter() {
  registerProductSearchFilter({
    id: 'Store-Availability-Filter',
    filterKey: STORE_AVAILABILITY_FILTER_KEY,
    component: Filter,
  });
}

function registerFilterApi() {
  registerExpressDeliveryStore((isActive, articleCount) => getDeliveryStore(isActive, articleCount));
  registerFeatureFlags(() => fetchFeatureFlags());
  registerStoreAvailabilityFilter(Filter);
}

/** Availability on product pages and tiles, in the cart and as a filter. */
export const startStoreAvailability = once(() => {
  for (const key of ['store-availability', 'store-order-service', 'storedata', 'storeorder'] as const)
    UrlProvider.registerUrl(key, serviceAddresses[key]);
  registerLinkProvider({ pattern: STOREFINDER_LINK_PATTERN, followLink: doNavigateToStorefinder });
  followHost();
  initializeStoreAvailabilityFilter();
  registerFilterApi();
});

/** The address of the customer account. */
export function startCustomerAccount() {
  UrlProvider.registerUrl('vesk-customer', serviceAddresses['vesk-customer']);
}

/** From here on, links lead to the store finder. */
export function initializeNavigateToStorefinder() {
  storefinderNavigation.register(() => navigateToStorefinder());
}
