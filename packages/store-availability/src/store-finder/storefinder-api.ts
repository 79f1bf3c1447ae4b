/*
 * Stands between callers and the functions that do the work, which are registered in slots at the
 * start; the imports of those functions are types only, so loading this module doesn't load their
 * code. Each call looks into its slot anew. With an empty slot, navigation falls back to doing
 * nothing and the express pickup question to `undefined`, while the others go through `demand`.
 */
import { createSlot } from '@qv/integration';
import type { getExpressPickupAllowed } from './express-pickup-allowed';
import type { navigateToStorefinder, readStore } from './host-store-finder';
import type { doCalculateExpressDeliveryTime, doCalculatePickupTime, getStoreNumberByPostCode } from './store-orders';

/**
 * `never` as the argument lets a function with any type of request fit the constraint.
 */
type Question<Ask extends (request: never) => unknown> = Parameters<Ask>[0];

const navigation = createSlot<typeof navigateToStorefinder>();
const store = createSlot<typeof readStore>('Not implemented');
const permission = createSlot<typeof getExpressPickupAllowed>();
const pickupTime = createSlot<typeof doCalculatePickupTime>('no calculatePickupTime function registered');
const deliveryTime = createSlot<typeof doCalculateExpressDeliveryTime>('no calculateDeliveryTime function registered');
const deliveringStore = createSlot<typeof getStoreNumberByPostCode>('no getStoreNumberByPostCode function registered');

/** What the host and the two store services know about stores. The start fills it; nothing is kept here. */
export const StorefinderAPI = {
  getNavigateToStorefinder: (): typeof navigateToStorefinder => navigation.get() ?? (() => {}),
  registerNavigateToStorefinder: navigation.register,
  resetNavigateToStorefinder: navigation.reset,

  registerReadStore: store.register,
  // `async` turns anything thrown by `demand` into a rejected promise.
  readStore: async () => store.demand()(),

  // Without `async`, so what the registered function throws at once reaches the caller at once.
  getExpressPickupAllowed: ({ storeNumber, storeId }: Question<typeof getExpressPickupAllowed>) =>
    permission.get()?.({ storeNumber, storeId }),
  registerGetExpressPickupAllowed: permission.register,
  resetGetExpressPickupAllowed: permission.reset,

  registerCalculatePickupTime: pickupTime.register,
  calculatePickupTime: async (request: Question<typeof doCalculatePickupTime>) => pickupTime.demand()(request),

  registerCalculateExpressDeliveryTime: deliveryTime.register,
  calculateExpressDeliveryTime: async (request: Question<typeof doCalculateExpressDeliveryTime>) =>
    deliveryTime.demand()(request),

  // A `queryConfig` left out is passed on as `undefined`, so the registered function's default,
  // `storeId` alone, still applies.
  getStoreNumberByPostCode: async ({ countryCode, postCode, queryConfig }: Question<typeof getStoreNumberByPostCode>) =>
    deliveringStore.demand()({ countryCode, postCode, queryConfig }),
  registerStoreNumberByPostCode: deliveringStore.register,
};
