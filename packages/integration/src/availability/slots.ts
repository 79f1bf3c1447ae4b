import type { ComponentType } from 'react';
import { createSlot } from '../slot';

// What the store availability lends to the search and the cart.

/** The features of a country, as the availability service names them. */
export interface CheckAvailabilityFeatureResult {
  expressPickupActive?: boolean;
  expressDeliveryActive?: boolean;
  storeAvailabilityFeaturesDisabled?: boolean;
}
export interface AvailabilityFeatureFlags {
  expressPickupActive?: boolean;
  expressDeliveryActive?: boolean;
  storeAvailabilityFeaturesActive?: boolean;
}

const featureFlags = createSlot<() => Promise<CheckAvailabilityFeatureResult>>();
export const registerFeatureFlags = featureFlags.register;

export async function getFeatureFlags(): Promise<AvailabilityFeatureFlags> {
  const fetchFlags = featureFlags.get();
  if (!fetchFlags) throw "Function 'getFeatureFlags' not registered";
  const { expressPickupActive, expressDeliveryActive, storeAvailabilityFeaturesDisabled } = await fetchFlags();
  return {
    expressPickupActive,
    expressDeliveryActive,
    storeAvailabilityFeaturesActive:
      storeAvailabilityFeaturesDisabled === undefined ? undefined : !storeAvailabilityFeaturesDisabled,
  };
}

/** The store that would deliver to the customer's main address. */
export interface ExpressDeliveryStore {
  storeId: string;
  /** "OK" or "ERROR". */
  status: string;
}

const expressDeliveryStore =
  createSlot<(expressDeliveryActive: boolean, articleCount: number) => Promise<ExpressDeliveryStore | undefined>>();
export const registerExpressDeliveryStore = expressDeliveryStore.register;

export async function getExpressDeliveryStore(
  expressDeliveryActive: boolean,
): Promise<ExpressDeliveryStore | undefined> {
  const findStore = expressDeliveryStore.get();
  if (!findStore) throw "Function 'getExpressDeliveryStore' not registered";
  const found = await findStore(expressDeliveryActive, 1);
  return found && { storeId: found.storeId, status: found.status };
}

/** The key of a search's query that limits it to one store. */
export const STORE_AVAILABILITY_FILTER_KEY = 'storeIdsWithAvailability';

export interface StoreAvailabilityFilterChange {
  filterKey: typeof STORE_AVAILABILITY_FILTER_KEY;
  /** The id of the store; absent when no store is chosen any more. */
  filterValue?: string;
  isFilterSelected: boolean;
}
export interface StoreAvailabilityFilterProps {
  onValueChange: (change: StoreAvailabilityFilterChange) => void;
  /** Why the search has left the filter aside: "NO_RESULTS_FOR_GIVEN_STORE" or "NO_RESULTS". */
  filterFallbackStatus?: string;
  /** Whether the search's query holds the filter's key. Without it the switch keeps a state of its own. */
  isSelected?: boolean;
}
export const { register: registerStoreAvailabilityFilter, get: getStoreAvailabilityFilter } =
  createSlot<ComponentType<StoreAvailabilityFilterProps>>();

/** Whether an article can be bought, for those who need to know before its tile has told, or is drawn at all. */
export const { register: registerPurchasableCheck, get: getPurchasableCheck } =
  createSlot<(wob: number) => Promise<boolean>>();

export interface CartItem {
  wob: number;
  quantity: number;
}
export interface CartAvailabilityState {
  /** Whether the cart can be had in at least one way. */
  isAggregateCheckOk: boolean;
  /** The quantities that may be ordered, by article number. */
  quantitySelectionsByWob?: Readonly<Record<string, readonly number[]>>;
}
export interface AvailabilitySummaryProps {
  items: readonly CartItem[];
  onAvailabilityStateChange?: (state: CartAvailabilityState) => void;
}
export interface StoreAvailabilitySummaryProvider {
  /** The banners above the lines of the cart. */
  Summary: ComponentType<AvailabilitySummaryProps>;
  /** The hints within one line. */
  AvailabilityHints: ComponentType<{ wob: number }>;
}

const summaryProvider = createSlot<StoreAvailabilitySummaryProvider>();
export const { register: registerStoreAvailabilitySummaryProvider, reset: removeStoreAvailabilitySummaryProvider } =
  summaryProvider;

export function getStoreAvailabilitySummaryProvider() {
  const provider = summaryProvider.get();
  if (!provider) console.warn('No StoreAvailabilitySummaryProvider registered!');
  return provider;
}
