/*
 * Describes the endpoints of the availability service as tables, from which `defineClient` makes
 * the functions that call them. Each entry names its path, the parameters it can't do without,
 * those that go into the query, and the reader for its answer. The type argument pairs each
 * request with its result, so that table and callers are checked against the same types. A
 * parameter has to stand in the path or in the query list to reach the service.
 */
import { defineClient } from './define-client';
import {
  CheckAvailabilityFeatureResultFromJSON,
  CheckoutResultFromJSON,
  ManyWobsManyStoresResultFromJSON,
  ManyWobsOneStoreResultFromJSON,
  OneWobManyStoresResultFromJSON,
  OneWobOneStoreResultFromJSON,
} from './models';
import type {
  CheckAvailabilityFeatureResult,
  CheckoutResult,
  ManyWobsManyStoresResult,
  ManyWobsOneStoreResult,
  OneWobManyStoresResult,
  OneWobOneStoreResult,
} from './records';

/** The tenant is the country, such as "DE". */
type Shop = { tenant: string };
/** Each item is an article number and a quantity, such as "123:2". */
type Cart = Shop & { items: readonly string[] };
type Article = Shop & { wob: number };
type Articles = Shop & { wobs: readonly number[] };
/** `withOvz` asks for the online shop besides the two stores. */
type Ways = { withOvz?: boolean; pickupStoreId?: string; deliveryStoreId?: string };
type Stores = { storeIds?: readonly string[] };

/**
 * Fixed as literals so that each name is checked against the request type. Their order is the
 * order in the address: items come first, then `withOvz`, then the stores.
 */
const ways = ['withOvz', 'pickupStoreId', 'deliveryStoreId'] as const;

/**
 * For the detail call, tenant "DE", article 5 and `withOvz` give
 * "/DE/availabilities/detail/wobs/5?withOvz=true". The parameters in braces are also listed as
 * required, because an absent one would be written into the path as the word "undefined". The
 * store ids of the two map calls are optional and may be missing from the query.
 */
export const AvailabilitiesControllerApi = defineClient<{
  getStoreAvailabilitiesForCart: [Cart & Ways, ManyWobsOneStoreResult];
  getStoreAvailabilitiesForCartMap: [Cart & Stores, ManyWobsManyStoresResult];
  getStoreAvailabilitiesForCheckout: [Cart & Ways, CheckoutResult];
  getStoreAvailabilitiesForDetail: [Article & Ways, OneWobOneStoreResult];
  getStoreAvailabilitiesForMap: [Article & Stores, OneWobManyStoresResult];
  getStoreAvailabilitiesForTiles: [Articles & Ways, ManyWobsOneStoreResult];
}>({
  getStoreAvailabilitiesForCart: {
    path: '/{tenant}/availabilities/cart',
    required: ['tenant', 'items'],
    query: ['items', ...ways],
    read: ManyWobsOneStoreResultFromJSON,
  },
  getStoreAvailabilitiesForCartMap: {
    path: '/{tenant}/availabilities/cart-map',
    required: ['tenant', 'items'],
    query: ['items', 'storeIds'],
    read: ManyWobsManyStoresResultFromJSON,
  },
  getStoreAvailabilitiesForCheckout: {
    path: '/{tenant}/availabilities/checkout',
    required: ['tenant', 'items'],
    query: ['items', ...ways],
    read: CheckoutResultFromJSON,
  },
  getStoreAvailabilitiesForDetail: {
    path: '/{tenant}/availabilities/detail/wobs/{wob}',
    required: ['tenant', 'wob'],
    query: ways,
    read: OneWobOneStoreResultFromJSON,
  },
  getStoreAvailabilitiesForMap: {
    path: '/{tenant}/availabilities/map/wobs/{wob}',
    required: ['tenant', 'wob'],
    query: ['storeIds'],
    read: OneWobManyStoresResultFromJSON,
  },
  getStoreAvailabilitiesForTiles: {
    path: '/{tenant}/availabilities/tiles',
    required: ['tenant', 'wobs'],
    query: ['wobs', ...ways],
    read: ManyWobsOneStoreResultFromJSON,
  },
});

/**
 * The tenant goes into the path, so the query stays empty.
 */
export const AvailabilityFeaturesControllerApi = defineClient<{
  getAvailableStoreAvailabilityFeatures: [Shop, CheckAvailabilityFeatureResult];
}>({
  getAvailableStoreAvailabilityFeatures: {
    path: '/{tenant}/availability/features',
    required: ['tenant'],
    query: [],
    read: CheckAvailabilityFeatureResultFromJSON,
  },
});
