import type { CheckAvailabilityFeatureResult } from '@qv/integration';
import type { ExpressDeliveryStatus } from '../inputs/inputs';
import type { AvailabilityHintModel } from './hint';

export const offersPickup = (flags: CheckAvailabilityFeatureResult) =>
  Boolean(flags.expressPickupActive && !flags.storeAvailabilityFeaturesDisabled);

/** The country has express delivery, and a store serves the customer's address. */
export const offersDelivery = (
  deliveryStatus: ExpressDeliveryStatus | undefined,
  flags: CheckAvailabilityFeatureResult,
): deliveryStatus is ExpressDeliveryStatus =>
  Boolean(flags.expressDeliveryActive && !flags.storeAvailabilityFeaturesDisabled && deliveryStatus?.storeId);

/** One way of getting it is enough. */
export const isAnyPurchasable = (...hints: (AvailabilityHintModel | undefined)[]) =>
  hints.some(hint => hint?.isPurchasable);
