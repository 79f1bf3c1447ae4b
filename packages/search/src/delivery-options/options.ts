import {
  ExpressDeliveryServiceIcon,
  ExpressPickupServiceIcon,
  QvStoreServiceIcon,
  ShippingAndDeliveryServiceIcon,
} from '@qv/design-system';
import type { AvailabilityFeatureFlags } from '@qv/integration';
import { withoutKeys } from '../filters/working-query';
import type { QueryData, QueryParams } from '../query/query-data';

interface Offer extends AvailabilityFeatureFlags {
  /** The status of the store that would deliver to the customer. */
  expressDeliveryStatus?: string;
}

const inStore = {
  needsStore: true,
  notAvailableStatus: 'NO_RESULTS_OFFLINE',
  getQueryParams: (storeIdsWithAvailability: string): QueryParams => ({ storeIdsWithAvailability }),
} as const;

/** The ways to get a product, in the order in which they are listed. */
export const DeliveryOptions = {
  'in-store': {
    ...inStore,
    Icon: QvStoreServiceIcon,
    isOffered: (offer: Offer) => offer.storeAvailabilityFeaturesActive,
  },
  'parcel-delivery': {
    needsStore: false,
    notAvailableStatus: 'NO_RESULTS_ONLINE',
    getQueryParams: (): QueryParams => ({ purchasable: true }),
    Icon: ShippingAndDeliveryServiceIcon,
    isOffered: () => true,
  },
  'pick-up': {
    ...inStore,
    Icon: ExpressPickupServiceIcon,
    isOffered: (offer: Offer) => offer.expressPickupActive && offer.storeAvailabilityFeaturesActive,
  },
  'express-delivery': {
    needsStore: false,
    notAvailableStatus: 'NO_RESULTS_EXPRESS_DELIVERY',
    getQueryParams: (storeIdsWithAvailability: string): QueryParams => ({
      storeIdsWithAvailability,
      deliveryOptions: 'express-delivery',
    }),
    Icon: ExpressDeliveryServiceIcon,
    isOffered: ({ expressDeliveryActive, expressDeliveryStatus }: Offer) =>
      expressDeliveryActive && expressDeliveryStatus && expressDeliveryStatus !== 'ERROR',
  },
} as const;

export type DeliveryOptionKey = keyof typeof DeliveryOptions;

const getOptions = () => Object.keys(DeliveryOptions) as DeliveryOptionKey[];

export const toDeliveryOption = (stored: unknown) => getOptions().find(option => option === stored);

export const getAvailableDeliveryOptions = (offer: Offer) =>
  getOptions().filter(option => DeliveryOptions[option].isOffered(offer));

/** Why an option would find nothing; `options` are those in which the query has results. */
export const getPredictionNotAvailableStatus = (options: readonly string[], option: DeliveryOptionKey) =>
  options.includes(option) ? undefined : DeliveryOptions[option].notAvailableStatus;

export const getOptionKeys = (option: DeliveryOptionKey) => Object.keys(DeliveryOptions[option].getQueryParams(''));

export const getDeliveryOptionsQueryParamKeys = () => [...new Set(getOptions().flatMap(getOptionKeys))];

export const withoutDeliveryOptions = (queryData: QueryData) =>
  withoutKeys(queryData, getDeliveryOptionsQueryParamKeys());

export const holdsOption = (queryData: QueryData, option: DeliveryOptionKey) =>
  getOptionKeys(option).every(key => queryData[key] !== undefined);

/** The store that delivers tells where a customer lives, so this one filter leaves with them. */
export const withoutExpressDelivery = (queryData: QueryData) =>
  holdsOption(queryData, 'express-delivery') ? withoutKeys(queryData, getOptionKeys('express-delivery')) : queryData;

/** A link writes its values as lists of texts. */
export const holdsParams = (queryData: QueryData, params: QueryParams) =>
  Object.entries(params).every(([key, value]) => String(queryData[key]) === String(value));
