/*
 * Builds the hints of a product tile, taking their texts from the basic group. Online and delivery
 * hints pass straight to the general builders, while the pickup hint is put together here from the
 * store's pickup status and the article's availability.
 */
import type { CheckAvailabilityFeatureResult } from '@qv/integration';
import {
  buildGeneralDeliveryHint,
  buildGeneralOnlineHint,
  countPieces,
  getMessageKey,
  getPickupCode,
  isInStock,
} from '../hints/article-hints';
import { type AvailabilityHintModel, toKey } from '../hints/hint';
import type { ExpressDeliveryStatus, PickupStoreState } from '../inputs/inputs';
import type { OvzAvailability, StoreAvailability } from '../service/records';

const PICKUP = 'basic.hints.storeAvailability';

export const buildOnlineHint = (online: OvzAvailability | undefined) => buildGeneralOnlineHint(online, 'basic');

export const buildDeliveryHint = (
  availability: StoreAvailability | undefined,
  deliveryStatus: ExpressDeliveryStatus | undefined,
  flags: CheckAvailabilityFeatureResult = {},
) => buildGeneralDeliveryHint(availability, deliveryStatus, flags, 'basic');

export function buildPickupHint(
  availability: StoreAvailability | undefined,
  { status }: PickupStoreState,
  flags: CheckAvailabilityFeatureResult = {},
): AvailabilityHintModel {
  // Comes first, so that no piece count is added while the features are off.
  if (flags.storeAvailabilityFeaturesDisabled)
    return { code: 'ERROR', hintText: toKey(PICKUP, 'ERROR'), isPurchasable: false };
  const code = getPickupCode(status, availability?.status?.code);
  // Text and purchase are decided apart: an article can show its stock in a store without pickup
  // and still not be purchasable there.
  return {
    code,
    hintText: toKey(PICKUP, getMessageKey(status, availability)),
    ...countPieces(availability),
    isPurchasable: code === 'OK' && isInStock(availability) && status === 'IS_ALLOWED',
  };
}
