/*
 * Connects the availability package to the rest of the app. At the start it registers the service
 * addresses, subscribes to the news that make cached data stale, and hands over the views for
 * product page, tiles, cart and filter. After that the work is done by the registered functions
 * and components, which the app calls when it needs them.
 */
import { once, serviceAddresses, subscribeGlobalConfig, subscribeSession, UrlProvider } from '@qv/core';
import {
  type AvailabilitySummaryProps,
  registerDetailEmbedding,
  registerExpressDeliveryStore,
  registerFeatureFlags,
  registerProductSearchFilter,
  registerPurchasableCheck,
  registerStoreAvailabilityFilter,
  registerStoreAvailabilitySummaryProvider,
  registerTileEmbedding,
  resetLatestState,
  resetStoreAvailabilities,
  STORE_AVAILABILITY_FILTER_KEY,
  type StoreAvailabilityFilterProps,
} from '@qv/integration';
import { AvailabilityHintSummary } from './cart/availability-hint-summary';
import { CartStack } from './cart/cart-stack';
import { StoreAvailabilityFilter } from './filter/store-availability-filter';
import { forgetStore } from './hints/store-changes';
import { resetDeliveryStore, resetInputs, resetPostalCode } from './inputs/caches';
import { getDeliveryStore } from './inputs/delivery-store';
import { fetchFeatureFlags } from './inputs/feature-flags';
import { subscribeCountryChangeListener, subscribeStoreChangeListener } from './inputs/listeners';
import { DetailStack } from './product-page/detail-stack';
import { startStoreFinder } from './store-finder/start';
import { TileStack } from './tiles/tile-stack';
import { isArticlePurchasable } from './tiles/view-model';

// What is lent stands behind an arrow, so that its code is evaluated at its first use.

function forgetCustomer() {
  // Both are forgotten whenever the session listener fires, so what was found for one customer
  // isn't shown to the next.
  resetPostalCode();
  resetDeliveryStore();
}

function forgetCountry() {
  // A change of country empties more than a change of session: the inputs, the latest state and
  // the availabilities are all reset, since the service is asked per country.
  resetInputs();
  resetLatestState();
  resetStoreAvailabilities();
}

/** Also while nothing is shown, and ahead of every view and loader that asks again at the same news. */
function followHost() {
  subscribeSession(forgetCustomer);
  subscribeCountryChangeListener(forgetCountry);
  // The arrow drops what the listener is given, so `resetInputs` runs without arguments.
  subscribeGlobalConfig(() => resetInputs());
  subscribeStoreChangeListener(() => forgetStore());
}

function initializeAvailabilityDetail() {
  registerDetailEmbedding({
    key: 'AVAILABILITY',
    placement: 'buyBoxInfo',
    order: 1,
    // With the article as the key, React mounts a new stack for another article, and no state of
    // the previous one is carried over.
    getEmbedding: ({ wob }) => <DetailStack key={wob} wob={wob} />,
  });
}

const Summary = (props: AvailabilitySummaryProps) => <AvailabilityHintSummary {...props} />;
/**
 * Hands on the article number alone, whatever else the cart passes.
 */
const AvailabilityCartHints = ({ wob }: { wob: number }) => <CartStack wob={wob} />;

function initializeAvailabilitySummary() {
  registerStoreAvailabilitySummaryProvider({ Summary, AvailabilityHints: AvailabilityCartHints });
}

function initializeAvailabilityOverview() {
  registerTileEmbedding({
    key: 'STORE_AVAILABILITY',
    placement: 'bottom',
    order: 1,
    // The key is the `gtin` while the hints go by `wob`: a tile that changes to another `gtin` is
    // mounted anew even if the article number stays the same.
    getEmbedding: ({ wob, gtin }) => <TileStack key={gtin} wob={wob} />,
  });
  registerPurchasableCheck(wob => isArticlePurchasable(wob));
}

const Filter = (props: StoreAvailabilityFilterProps) => <StoreAvailabilityFilter {...props} />;

/**
 * The search gets the same `Filter` component that `registerFilterApi` lends out below, so both
 * places show one and the same filter.
 */
function initializeStoreAvailabilityFilter() {
  registerProductSearchFilter({
    id: 'Store-Availability-Filter',
    filterKey: STORE_AVAILABILITY_FILTER_KEY,
    component: Filter,
  });
}

function registerFilterApi() {
  // Passes both arguments on, so the borrower decides whether express delivery counts as active
  // and for how many articles.
  registerExpressDeliveryStore((isActive, articleCount) => getDeliveryStore(isActive, articleCount));
  registerFeatureFlags(() => fetchFeatureFlags());
  registerStoreAvailabilityFilter(Filter);
}

/** Availability on product pages and tiles, in the cart and as a filter. */
export const startStoreAvailability = once(() => {
  // The addresses come first, so that whatever is started below can already read them. The client
  // looks up "store-availability" by exactly this key.
  for (const key of ['store-availability', 'store-order-service'] as const)
    UrlProvider.registerUrl(key, serviceAddresses[key]);
  startStoreFinder();
  // Stands ahead of the registrations, because a view that reloaded before the caches were emptied
  // could get the old data again.
  followHost();
  initializeAvailabilityDetail();
  initializeAvailabilitySummary();
  initializeAvailabilityOverview();
  initializeStoreAvailabilityFilter();
  registerFilterApi();
});

/** The address of the customer account. */
export function startCustomerAccount() {
  // Kept apart from the start above and not wrapped in `once`, so each call registers the address
  // again.
  UrlProvider.registerUrl('vesk-customer', serviceAddresses['vesk-customer']);
}
