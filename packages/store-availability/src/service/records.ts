import type { CheckAvailabilityFeatureResult } from '@qv/integration';

// What the availability service answers. Nothing in an answer is checked, so even what it promises may be absent.

export type { CheckAvailabilityFeatureResult };

type ValueOf<Table> = Table[keyof Table];
type ByWob<Value> = Readonly<Record<string, Value>>;
type ByStoreId<Value> = Readonly<Record<string, Value>>;

export const StatusCodeEnum = { Error: 'ERROR', Warn: 'WARN', Ok: 'OK' } as const;
export type StatusCodeEnum = ValueOf<typeof StatusCodeEnum>;

export const StatusDetailsEnum = {
  StoreClosed4Ever: 'STORE_CLOSED_4EVER',
  ExpressPickupNotAllowed: 'EXPRESS_PICKUP_NOT_ALLOWED',
  OnlineOnly: 'ONLINE_ONLY',
  NoStoreAvailability: 'NO_STORE_AVAILABILITY',
  NoExpressPickup: 'NO_EXPRESS_PICKUP',
  NoExpressDelivery: 'NO_EXPRESS_DELIVERY',
  ListingCheckFailed: 'LISTING_CHECK_FAILED',
  StockLevelCheckFailed: 'STOCK_LEVEL_CHECK_FAILED',
  QuantityCheckFailed: 'QUANTITY_CHECK_FAILED',
  CheckFailed: 'CHECK_FAILED',
  PredictionCheckFailed: 'PREDICTION_CHECK_FAILED',
  CheckSuccessful: 'CHECK_SUCCESSFUL',
} as const;
export type StatusDetailsEnum = ValueOf<typeof StatusDetailsEnum>;

export const StatusSubDetailsEnum = {
  IsAllowed: 'IS_ALLOWED',
  ConstantlyNotAllowed: 'CONSTANTLY_NOT_ALLOWED',
} as const;
export type StatusSubDetailsEnum = ValueOf<typeof StatusSubDetailsEnum>;

/** "Ovz" is the service's word for the online shop's warehouse. */
export const OvzStatusCodeEnum = StatusCodeEnum;
export type OvzStatusCodeEnum = StatusCodeEnum;

export const OvzStatusDetailsEnum = {
  Purchasable: 'PURCHASABLE',
  QuantityCheckFailed: 'QUANTITY_CHECK_FAILED',
  NotPurchasable: 'NOT_PURCHASABLE',
  NoLongerPurchasable: 'NO_LONGER_PURCHASABLE',
  CheckSuccessful: 'CHECK_SUCCESSFUL',
  CheckFailed: 'CHECK_FAILED',
} as const;
export type OvzStatusDetailsEnum = ValueOf<typeof OvzStatusDetailsEnum>;

export interface Status {
  code?: StatusCodeEnum;
  /** Values of `StatusDetailsEnum`, and any that the service has learnt since. */
  details?: readonly string[];
  subDetails?: readonly string[];
}

/** The outcome of a store's check over all articles. */
export interface CheckSummary {
  status?: Status;
  errorCount?: number;
}

/** One article in one store. */
export interface StoreAvailability {
  storeId?: string;
  wob?: number;
  status?: Status;
  stockLevel?: number;
}

export interface OvzStatus {
  code?: OvzStatusCodeEnum;
  /** Values of `OvzStatusDetailsEnum`, and any that the service has learnt since. */
  details?: readonly string[];
}

export interface OvzCheckSummary {
  status?: OvzStatus;
  errorCount?: number;
}

/** One article in the online shop. */
export interface OvzAvailability {
  wob?: number;
  status?: OvzStatus;
  /** The pieces that can be ordered. */
  availability?: number;
}

/** For the cart and for tiles. */
export interface ManyWobsOneStoreResult {
  ovzAvailabilitiesByWob?: ByWob<OvzAvailability>;
  ovzCheckSummary?: OvzCheckSummary;
  pickupStoreAvailabilitiesByWob?: ByWob<StoreAvailability>;
  pickupCheckSummary?: CheckSummary;
  deliveryStoreAvailabilitiesByWob?: ByWob<StoreAvailability>;
  deliveryCheckSummary?: CheckSummary;
  quantitySelectionsByWob?: ByWob<readonly number[]>;
  showWarningBanner?: boolean;
}

/** For the product page. */
export interface OneWobOneStoreResult {
  ovzAvailability?: OvzAvailability;
  pickupStoreAvailability?: StoreAvailability;
  deliveryStoreAvailability?: StoreAvailability;
  quantitySelection?: readonly number[];
  showWarningBanner?: boolean;
}

export interface ManyWobsManyStoresResult {
  checkSummariesByStoreId?: ByStoreId<CheckSummary>;
}

export interface OneWobManyStoresResult {
  storeAvailabilitiesByStoreId?: ByStoreId<StoreAvailability>;
}

export interface CheckoutResult {
  isOvzDeliveryPossible?: boolean;
  isExpressPickupPossible?: boolean;
  isExpressDeliveryPossible?: boolean;
  isParcelPickupStationPossible?: boolean;
}
