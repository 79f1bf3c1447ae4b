/*
 * Holds the readers, writers and key tests for the records of the availability service, each set
 * made by `defineModel` from a list of fields. A reader copies the listed fields that are neither
 * undefined nor null and drops the rest, so a new field of the service stays invisible until it is
 * listed here. Nested records are read by the readers defined further up. The required names serve
 * the key tests alone: reading never fails for a missing one.
 */
import { asItIs, defineModel, mapOf } from './define-model';
import type {
  CheckAvailabilityFeatureResult,
  CheckoutResult,
  CheckSummary,
  ManyWobsManyStoresResult,
  ManyWobsOneStoreResult,
  OneWobManyStoresResult,
  OneWobOneStoreResult,
  OvzAvailability,
  OvzCheckSummary,
  OvzStatus,
  Status,
  StoreAvailability,
} from './records';

/**
 * The four results come by position: reader, typed reader, writer, key test. The details are taken
 * as they are, so values the service has added since get through.
 */
export const [StatusFromJSON, StatusFromJSONTyped, StatusToJSON, instanceOfStatus] = defineModel<Status>(
  { code: asItIs, details: asItIs, subDetails: asItIs },
  ['code', 'details'],
);

/**
 * This needs `StatusFromJSON` while the module is evaluated, so it has to stand below it. Moved
 * above, it would throw at import.
 */
export const [CheckSummaryFromJSON, CheckSummaryFromJSONTyped, CheckSummaryToJSON, instanceOfCheckSummary] =
  defineModel<CheckSummary>({ status: StatusFromJSON, errorCount: asItIs }, ['status', 'errorCount']);

/**
 * `stockLevel` isn't required, so the key test accepts a record without it. A level of 0 is kept,
 * which tells "none left" apart from "not told".
 */
export const [
  StoreAvailabilityFromJSON,
  StoreAvailabilityFromJSONTyped,
  StoreAvailabilityToJSON,
  instanceOfStoreAvailability,
] = defineModel<StoreAvailability>({ storeId: asItIs, wob: asItIs, status: StatusFromJSON, stockLevel: asItIs }, [
  'storeId',
  'wob',
  'status',
]);

/**
 * Unlike `Status`, this has no `subDetails`, and the reader would drop them.
 */
export const [OvzStatusFromJSON, OvzStatusFromJSONTyped, OvzStatusToJSON, instanceOfOvzStatus] = defineModel<OvzStatus>(
  { code: asItIs, details: asItIs },
  ['code', 'details'],
);

export const [OvzCheckSummaryFromJSON, OvzCheckSummaryFromJSONTyped, OvzCheckSummaryToJSON, instanceOfOvzCheckSummary] =
  defineModel<OvzCheckSummary>({ status: OvzStatusFromJSON, errorCount: asItIs }, ['status', 'errorCount']);

export const [OvzAvailabilityFromJSON, OvzAvailabilityFromJSONTyped, OvzAvailabilityToJSON, instanceOfOvzAvailability] =
  defineModel<OvzAvailability>({ wob: asItIs, status: OvzStatusFromJSON, availability: asItIs }, ['wob', 'status']);

/**
 * No field is required here, so the key test is true for every object, even an empty one. The maps
 * keep their keys, and each value goes through the reader of its record. The quantities are plain
 * lists of numbers and need no reader.
 */
export const [
  ManyWobsOneStoreResultFromJSON,
  ManyWobsOneStoreResultFromJSONTyped,
  ManyWobsOneStoreResultToJSON,
  instanceOfManyWobsOneStoreResult,
] = defineModel<ManyWobsOneStoreResult>({
  ovzAvailabilitiesByWob: mapOf(OvzAvailabilityFromJSON),
  ovzCheckSummary: OvzCheckSummaryFromJSON,
  pickupStoreAvailabilitiesByWob: mapOf(StoreAvailabilityFromJSON),
  pickupCheckSummary: CheckSummaryFromJSON,
  deliveryStoreAvailabilitiesByWob: mapOf(StoreAvailabilityFromJSON),
  deliveryCheckSummary: CheckSummaryFromJSON,
  quantitySelectionsByWob: asItIs,
  showWarningBanner: asItIs,
});

/**
 * The same content for a single article, with the records directly in the fields instead of in
 * maps by article.
 */
export const [
  OneWobOneStoreResultFromJSON,
  OneWobOneStoreResultFromJSONTyped,
  OneWobOneStoreResultToJSON,
  instanceOfOneWobOneStoreResult,
] = defineModel<OneWobOneStoreResult>({
  ovzAvailability: OvzAvailabilityFromJSON,
  pickupStoreAvailability: StoreAvailabilityFromJSON,
  deliveryStoreAvailability: StoreAvailabilityFromJSON,
  quantitySelection: asItIs,
  showWarningBanner: asItIs,
});

/**
 * The key test asks whether the key is there, not whether it has a value: an object with this key
 * set to undefined passes.
 */
export const [
  ManyWobsManyStoresResultFromJSON,
  ManyWobsManyStoresResultFromJSONTyped,
  ManyWobsManyStoresResultToJSON,
  instanceOfManyWobsManyStoresResult,
] = defineModel<ManyWobsManyStoresResult>({ checkSummariesByStoreId: mapOf(CheckSummaryFromJSON) }, [
  'checkSummariesByStoreId',
]);

export const [
  OneWobManyStoresResultFromJSON,
  OneWobManyStoresResultFromJSONTyped,
  OneWobManyStoresResultToJSON,
  instanceOfOneWobManyStoresResult,
] = defineModel<OneWobManyStoresResult>({ storeAvailabilitiesByStoreId: mapOf(StoreAvailabilityFromJSON) }, [
  'storeAvailabilitiesByStoreId',
]);

/**
 * `isOvzDeliveryPossible` isn't among the required names, so an answer without it still passes the
 * key test.
 */
export const [CheckoutResultFromJSON, CheckoutResultFromJSONTyped, CheckoutResultToJSON, instanceOfCheckoutResult] =
  defineModel<CheckoutResult>(
    {
      isOvzDeliveryPossible: asItIs,
      isExpressPickupPossible: asItIs,
      isExpressDeliveryPossible: asItIs,
      isParcelPickupStationPossible: asItIs,
    },
    ['isExpressPickupPossible', 'isExpressDeliveryPossible', 'isParcelPickupStationPossible'],
  );

/**
 * A flag that the service leaves out stays absent instead of becoming false. For
 * `storeAvailabilityFeaturesDisabled`, the product page's hints treat that as not disabled.
 */
export const [
  CheckAvailabilityFeatureResultFromJSON,
  CheckAvailabilityFeatureResultFromJSONTyped,
  CheckAvailabilityFeatureResultToJSON,
  instanceOfCheckAvailabilityFeatureResult,
] = defineModel<CheckAvailabilityFeatureResult>({
  expressPickupActive: asItIs,
  expressDeliveryActive: asItIs,
  storeAvailabilityFeaturesDisabled: asItIs,
});
